namespace vrel.game;

/// <summary>A fight report is gone.</summary>
[Record]
public sealed partial class S2C_DeleteFightMail
{
    public partial int id { get; set; }    // fight id; 0 all reports
}
