namespace vrel.game;

/// <summary>Claims the reward of a watched advert.</summary>
[Record]
public sealed partial class C2S_AdvertReward
{
    public partial int id { get; set; }      // AdvertisingTmpl
    public partial int actorId { get; set; } // who gets its boost, 0 nobody
}
