namespace vrel.game;

/// <summary>A monster or relic on the world map. World to client on "GS.AddOrUpdateEntity" and "GS.RemoveEntity".</summary>
[Record]
public sealed partial class EntityData
{
    public partial int id { get; set; }
    public partial int tmplId { get; set; }    // EntityTmpl id
    public partial int x { get; set; }         // column on the world grid
    public partial int y { get; set; }         // row
}
