namespace vrel.game;

/// <summary>Changes one member of the exploration party.</summary>
[Record]
public sealed partial class C2S_ChangeExploreActor
{
    public partial int id { get; set; }       // the new member; 0 takes out the one at the index
    public partial int index { get; set; }    // place in the party, from 0
}
