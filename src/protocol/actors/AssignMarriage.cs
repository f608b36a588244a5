namespace vrel.game;

/// <summary>Marries two members of the family. Client to world on "GS.AssignMarriage".</summary>
[Record]
public sealed partial class AssignMarriage
{
    public partial int man { get; set; } // actor ids
    public partial int women { get; set; }
}
