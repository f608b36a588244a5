namespace vrel.game;

/// <summary>Chooses where the exploration party goes.</summary>
[Record]
public sealed partial class C2S_ChangeExploreId
{
    public partial int id { get; set; }    // ExpeditionTmpl id
}
