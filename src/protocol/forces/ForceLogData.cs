namespace vrel.game;

/// <summary>The family's chronicle, kept in the save. World to client on "GS.ForceLogData".</summary>
[Record]
public sealed partial class ForceLogData
{
    public partial List<string> logsData { get; } // rich text, oldest first
}
