namespace Cangming.World.Tests;

/// <summary>A family saved with any version of the files comes back whole, whatever they have come to hold since.</summary>
public sealed class KeptSaveTests
{
    private const string People = "people.txt";

    private static readonly string saves = Path.Combine(TestWorld.ContentFolder, "../tests/world/saves");

    [Fact]
    public void Families_of_every_version_have_what_they_had()
    {
        TestWorld.LoadTables();
        var folders = Directory.GetDirectories(saves);
        Assert.Contains($"{GSWorld.RECORD_DATA_VERSION}", folders.Select(Path.GetFileName));
        foreach (var folder in folders)
        {
            List<string> errors = [];
            var usual = Logger.OnError;
            Logger.SetErrorHandler(errors.Add);
            var family = GSWorld.Load(folder, 0)!.playerForce!;
            Logger.SetErrorHandler(usual);

            Assert.Empty(errors);
            Assert.Null(family.world.DescribeLosses());
            Assert.Equal(File.ReadAllLines(Path.Combine(folder, People)), family.actors.OrderBy(static it => it.id).Select(Describe));
        }
    }

    /// <summary>Keeps a save of this version. It runs only when it is asked for, once for each version.</summary>
    [Fact(Explicit = true)]
    public void Keep_a_family_of_this_version()
    {
        var world = TestWorld.Create();
        world.PlayYears(30);
        var family = world.playerForce!;

        // The rest of the world would only take up room.
        world.actors.RemoveAll(it => it.force != family);
        world.entities.Clear();
        foreach (var actor in family.actors)
        {
            // So little that no change of the tables makes it more than they can have.
            actor.attValue[AttrShowType.attr_hp] = 10 + actor.id % 10;
        }

        var folder = Path.Combine(saves, $"{GSWorld.RECORD_DATA_VERSION}");
        Assert.True(world.Save(folder));
        File.WriteAllLines(Path.Combine(folder, People), family.actors.OrderBy(static it => it.id).Select(Describe));
    }

    private static string Describe(GSActor it) => string.Join(' ',
        it.name,
        $"age={it.age} life={it.attValue[AttrShowType.attr_hp]} loyalty={it.loyalty}",
        $"skills={string.Join(',', it.mapSkill.Keys.Concat(it.mapFightSkill.Keys).Order())}",
        $"goods={string.Join(',', it.itemMgr.mapBag.Values.Concat(it.itemMgr.mapEquip.Values).Select(static item => $"{item.itemTmplId}*{item.num}").Order())}");
}
