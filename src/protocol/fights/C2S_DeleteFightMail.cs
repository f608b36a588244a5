namespace vrel.game;

/// <summary>Deletes a fight report.</summary>
[Record]
public sealed partial class C2S_DeleteFightMail
{
    public partial int id { get; set; }    // fight id; 0 all reports
}
