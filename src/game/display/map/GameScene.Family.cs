using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.Display;

/// <summary>What the map knows of the player's own islands.</summary>
partial class GameScene
{
    public int GetTotalPlayerIslandMortalsCount() => CountMortals(GSWorld.kCustomPlayerForceId);

    public int GetTotalPlayerForceMortalNum() =>
        DataCache.Instance.playerForceData.id is not 0 and var id ? CountMortals(id) : 0;

    /// <summary>The merits that this run would bring if it ended now.</summary>
    public int GetCurrentGameWorldCanAquireMerits() => nowWorldTime < GSWorld.PeriodsOfYear
        ? 0
        : GetTotalPlayerForceMortalNum() / GAMECFG.Instance.mortalMeritsConvert[difficulty];

    private int CountMortals(int force) => islands.Values.Where(it => it.hostForce == force).Sum(it => it.freeMortalsNum);
}
