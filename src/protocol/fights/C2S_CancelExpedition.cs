namespace vrel.game;

/// <summary>Calls a marching team home.</summary>
[Record]
public sealed partial class C2S_CancelExpedition
{
    public partial int id { get; set; }    // fight team
}
