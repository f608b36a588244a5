namespace Cangming.Player;

/// <summary>Raids: those of the family, and those against it.</summary>
partial class ScriptedPlayer
{
    private const float Superiority = 2;

    /// <summary>Takes islands that nobody holds, and plunders weak neighbours.</summary>
    private void GoToWar()
    {
        ActorData[] army = [.. Members.Where(static it => it.state <= GSConstants.EAST_BuildWorkEnd).OrderByDescending(Strength).Take(Company)];
        float strength = army.Sum(Strength);
        IslandData? free = copy.Islands.Values.Where(static it => it.hostForce == 0)
            .Where(it => IslandTmpl.Find(it.tmplId) is { } land && strength > land.islandPower * Superiority)
            .MinBy(DistanceFromHome);
        if (free != null)
        {
            SetOut(free, army, true);
            return;
        }

        foreach (IslandData island in copy.Islands.Values.Where(it => it.hostForce > 0 && it.hostForce != family).OrderBy(DistanceFromHome).Take(3).ToArray())
        {
            window.Ask(new C2S_LookIsland { islandId = island.id });
            int guards = copy.Actors.Values.Where(it => it.islandId == island.id).Sum(Strength);
            if (strength > guards * Superiority)
            {
                SetOut(island, army, guards * Superiority * 2 < strength);
                return;
            }
        }
    }

    /// <summary>Whoever is out at sea comes home when an enemy is on the way.</summary>
    private void Defend()
    {
        if (!copy.Teams.Values.Any(it => !it.isBack && it.attackForce != family && copy.Islands.GetValueOrDefault(it.defenseIsland)?.hostForce == family))
        {
            return;
        }

        foreach (FightTeamData team in copy.Teams.Values.Where(it => it.attackForce == family && !it.isBack).ToArray())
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

    private int DistanceFromHome(IslandData island) =>
        Home is { } home ? Math.Abs(home.col - island.col) + Math.Abs(home.row - island.row) : 0;
}
