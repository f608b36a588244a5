namespace vrel.game;

/// <summary>Sets how often idle disciples are put to work by themselves.</summary>
[Record]
public sealed partial class C2S_ChangeAutoProduceTime
{
    public partial byte index { get; set; }    // 0 never; 1 often to 3 seldom
}
