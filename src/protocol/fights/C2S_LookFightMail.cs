namespace vrel.game;

/// <summary>Asks for the replay of a reported fight.</summary>
[Record]
public sealed partial class C2S_LookFightMail
{
    public partial int id { get; set; }    // fight id
}
