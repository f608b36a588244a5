using Cangming.Player;
using Cangming.World;

namespace Cangming.Gallery;

/// <summary>A family that the scripted player has led for some years.</summary>
public sealed record PlayedFamily(string Name, int Years)
{
    private const string BeastName = "踏雪寻梅小麒麟";

    public static readonly PlayedFamily Young = new("young", 8);
    public static readonly PlayedFamily Great = new("great", 150);

    /// <summary>Whatever the player can name has the longest name that can be typed, and many stand at the highest realm, with its long numbers.</summary>
    public static readonly PlayedFamily Long = new("long", 150) { HasLongNames = true };

    private bool HasLongNames { get; init; }

    public static void PassPeriod(GSWorld world, ScriptedPlayer player)
    {
        world.PassPeriodWithEvents();
        player.Play();
    }

    /// <summary>Plays its years, and saves it into the first slot of a folder.</summary>
    public void Save(string folder)
    {
        Roll.Seed(5);
        var face = FaceDataHelper.RandomFaceValue(90, 2);
        Roll.Seed(7);
        var founder = Founder.Make();
        founder.faceValue = face;
        founder.surname = HasLongNames ? "欧阳" : founder.surname;
        var world = GSWorld.Create(SceneTmpl.Find(1)!, 0, founder);
        var player = new ScriptedPlayer(new Player.Window(world.playerForce!));
        for (var i = 0; i < Years * GSWorld.PeriodsOfYear; i++)
        {
            PassPeriod(world, player);
        }

        // A leader who has just fallen is followed in the next period.
        if (world.playerForce!.ActorLeader is null)
        {
            PassPeriod(world, player);
        }

        if (HasLongNames)
        {
            GiveLongNames(world);
            RaiseToSummit(world.playerForce!);
        }

        GSWorld.ClearSaveData(folder, 0);
        if (!world.Save(folder))
        {
            throw new IOException($"The {Name} family could not be saved.");
        }

        world.Destory();
    }

    private static void RaiseToSummit(GSForce family)
    {
        foreach (var actor in family.actors.Where((actor, i) => i % 3 == 1 || actor == family.ActorLeader))
        {
            actor.ChangeRealmEffect(RoleState.kMaxRealm - actor.realm);
            actor.exp = RoleState.Find(actor.realm)!.exp - 1;
            actor.age = actor.GetAttValue(AttrShowType.attr_life) - 1;
            actor.loyalty = 12500;
        }
    }

    private static void GiveLongNames(GSWorld world)
    {
        var family = world.playerForce!;
        var beast = UnitCreateTmpl.configs.Values.First(it => it.eventType == GSConstants.EAT_Pet);
        world.AddNewActor(beast, family);
        for (var office = 0; office < family.positionProduces.Count; office++)
        {
            family.ChangePositionName(office, "传功大长老");
        }

        foreach (var (i, actor) in family.actors.Index())
        {
            // Only beasts can be renamed, but a beast may stand in any list and place: so some people take its name too.
            if (actor.IsPet() || (i % 3 == 1 && actor != family.ActorLeader))
            {
                typeof(GSActor).GetProperty(nameof(GSActor.name))!.SetValue(actor, BeastName);
                world.SetActorName(actor.id, BeastName);
            }

            actor.island?.ChangeName("蓬莱第一洲");
            foreach (var piece in actor.itemMgr.mapEquip.Values)
            {
                piece.name = "九天十地斩龙锋";
            }
        }
    }
}
