namespace Cangming.Player;

/// <summary>
/// A plain player who looks after the family: knows what the window knows, and asks for what the window can ask for.
/// A thrifty one makes and sells all there is, and buys nothing but books and what a quest asks for.
/// A careful one leads the head as far as the family's means go.
/// </summary>
public sealed partial class ScriptedPlayer(Window window, bool isThrifty = false, bool isCareful = false)
{
    private const int Season = GSWorld.PeriodsOfYear / 4;
    private const int Cushion = 200;

    private readonly ClientCopy copy = window.Copy;

    private int family => copy.Force.id;

    private int Money => copy.Force.money;

    /// <summary>What is not put aside for the quest or for reiki.</summary>
    private int Spare => Math.Max(Money - savings - Cushion, 0);

    /// <summary>Who belongs to the family; candidates have no island yet.</summary>
    private IEnumerable<ActorData> Members => copy.Actors.Values.Where(it => it.forceId == family && it.islandId > 0);

    private IEnumerable<ActorData> Idle => Members.Where(it => it.state == GSConstants.EAST_IDLE && !IsSpared(it));

    /// <summary>Idle or at work, but not abroad.</summary>
    private IEnumerable<ActorData> AtHand => Members.Where(it => it.state <= GSConstants.EAST_BuildWorkEnd && !IsSpared(it));

    private IEnumerable<IslandData> OwnIslands => copy.Islands.Values.Where(it => it.hostForce == family);

    private IEnumerable<BuildData> OwnBuilds => copy.Builds.Values.Where(it => copy.Islands.GetValueOrDefault(it.islandId)?.hostForce == family);

    private IslandData? Home => copy.Islands.GetValueOrDefault(copy.Force.homeCenterIslandId);

    /// <summary>What the player does between two periods.</summary>
    public void Play()
    {
        copy.Merge();
        if (copy.IsOver)
        {
            return;
        }

        var time = GSWorld.NowWorldTime;
        FollowQuest();
        TendHead();
        AnswerCandidates();
        Defend();
        if (time % Season == 0)
        {
            RunWorkshops();
            Equip();
            GivePills();
            SendExplorers();
        }

        switch (time % GSWorld.PeriodsOfYear)
        {
            case 4:
                Trade();
                Build();
                break;
            case 13:
                Teach();
                MakeRoomForMethods();
                Appoint();
                Marry();
                break;
            case 22:
                SearchRelics();
                JoinContests();
                SendGifts();
                break;
            case 31:
                Settle();
                GoToWar();
                break;
        }
    }

    private bool IsSpared(ActorData actor) => isCareful && actor.id == copy.Force.actorLeaderId;

    private static int Attribute(ActorData actor, int type) => type >= 0 && type < actor.attr.Count ? actor.attr[type] : 0;

    private static int Strength(ActorData actor) => RoleState.GetRealm(actor.realm)?.forcesIntegral ?? 0;
}
