/*
 * Decides when the player sends people to other islands and when it calls them back. While the
 * world is not over, Play calls Defend in every period, but Settle and then GoToWar only once a
 * year. Each order goes through window.Ask, which merges the answer into the client copy before
 * the next step reads it.
 */
namespace Cangming.Player;

/// <summary>Raids: those of the family, and those against it.</summary>
partial class ScriptedPlayer
{
    private const float Superiority = 2;
    private const int PeopleOfIsland = 12;

    /// <summary>Takes islands that nobody holds as soon as there are people for them, and plunders weak neighbours.</summary>
    private void GoToWar()
    {
        var task = Quest?.type;
        // With 12 people to an island, 25 members on 2 islands want land (25 > 24), while 24 do
        // not.
        var isLandWanted = Members.Count() > OwnIslands.Count() * PeopleOfIsland || task == GSQuest.QET_IslandNum;
        ActorData[] army = [.. AtHand.OrderByDescending(Strength).Take(Company)];
        float strength = army.Sum(Strength);
        var free = copy.Islands.Values.Where(static it => it.hostForce == 0)
            .Where(it => IslandTmpl.Find(it.tmplId) is { } land && strength > land.islandPower * Superiority)
            .MinBy(DistanceFromHome);
        var isQuest = task == GSQuest.QET_PlunderIsland;
        if (free != null && (isLandWanted || isQuest))
        {
            // For a plunder quest a free island serves too, and isAttack is then false.
            SetOut(free, army, !isQuest);
            return;
        }

        foreach (var island in copy.Islands.Values.Where(it => it.hostForce > 0 && it.hostForce != family).OrderBy(DistanceFromHome).Take(3).ToArray())
        {
            // The look comes first so that the sum below can count the guards in the answer. A sum
            // of 0 is passed over, not taken as an easy win.
            window.Ask(new C2S_LookIsland { islandId = island.id });
            var guards = copy.Actors.Values.Where(it => it.islandId == island.id).Sum(Strength);
            if (guards > 0 && strength > guards * Superiority)
            {
                SetOut(island, army, isLandWanted);
                return;
            }
        }
    }

    /// <summary>People go by themselves where the family has land.</summary>
    private void Settle()
    {
        foreach (var island in OwnIslands.Where(it => !it.isAutoDispatch && it.id != copy.Force.homeCenterIslandId).ToArray())
        {
            window.Ask(new C2S_ChangeAutoDispatch { islandId = island.id, auto = true });
        }
    }

    /// <summary>Whoever is out at sea comes home when an enemy is on the way.</summary>
    private void Defend()
    {
        if (!copy.Teams.Values.Any(it => !it.isBack && it.attackForce != family && copy.Islands.GetValueOrDefault(it.defenseIsland)?.hostForce == family))
        {
            return;
        }

        foreach (var team in copy.Teams.Values.Where(it => it.attackForce == family && !it.isBack).ToArray())
        {
            window.Ask(new C2S_CancelExpedition { id = team.id });
        }
    }

    private void SetOut(IslandData target, ActorData[] army, bool isAttack)
    {
        var request = new C2S_StartExpedition { islandId = target.id, isAttack = isAttack };
        request.actors.AddRange(army.Select(static it => it.id));
        window.Ask(request);
    }

    /// <summary>
    /// Counts steps along columns and rows: from (3,4) to (5,1) it is 2 + 3 = 5. Without a home
    /// every island is 0 away, and sorting keeps the copy's order.
    /// </summary>
    private int DistanceFromHome(IslandData island) =>
        Home is { } home ? Math.Abs(home.col - island.col) + Math.Abs(home.row - island.row) : 0;
}
