namespace Cangming.Sim;

/// <summary>How the family gets on: its purse, its stores, its merits, and when it did each quest.</summary>
sealed class Progress
{
    private const int FirstYears = 10;
    private const int Largest = 4;

    private static readonly int[] milestones = [FirstYears, 30, 50, 60, 100, 150, 200];

    private readonly List<string> standings = [];
    private readonly List<string> quests = [];
    private readonly SortedDictionary<int, int> ascents = [];   // the year in which the family first had somebody of that stage
    private int fewestStones = int.MaxValue;

    /// <summary>Once a year.</summary>
    public void Look(GSWorld world)
    {
        var family = world.playerForce!;
        var year = world.nowWorldTimeYear;
        quests.AddRange(family.completeQuest.Skip(quests.Count).Select(id => $"{QuestTmpl.Find(id)?.name} {year}").ToArray());
        foreach (var actor in family.actors)
        {
            ascents.TryAdd(Stage.Of(actor.realm), year);
        }

        if (year <= FirstYears)
        {
            fewestStones = Math.Min(fewestStones, family.money);
        }

        if (milestones.Contains(year) && family.GetHomeCenterIsland() is { } home)
        {
            var merits = family.islands.Sum(static it => it.freeMortalsNum) / GAMECFG.Instance.mortalMeritsConvert[world.difficulty];
            standings.Add($"by year {year}: {family.money} stones{(year == FirstYears ? $" (fewest {fewestStones})" : "")} for {Wishes(family)}, "
                + $"{family.actors.Count} people ({Free(family)} free to marry), {family.islands.Count} islands, {merits} merits, "
                + $"reiki {home.reiki}/{home.reikiMax} +{home.reikiRecover} -{home.reikiCost}; {Stocks(family)}");
        }
    }

    public string Lines() => string.Join('\n', [.. standings, Ascents(), $"quests by year: {string.Join(", ", quests)}"]);

    private string Ascents() => "first of the family: " + string.Join(", ", ascents.Where(static it => it.Key > 1).Select(static it => $"{Stage.Names[it.Key]} {it.Value}"));

    /// <summary>What the next level of all its buildings would cost, and of those whose goods are in store.</summary>
    private static string Wishes(GSForce family)
    {
        BuildingInfo[] levels = [.. family.islands.SelectMany(static it => it.buildMgr.buildMap.Values)
            .Where(static it => BuildingInfo.Find(it.typeId) is { isUpgrade: > 0 })
            .Select(static it => BuildingInfo.Find(it.typeId + 1)).OfType<BuildingInfo>()];
        var atHand = levels.Where(it => it.Needs().All(need => family.itemMgr.IsHaveItem(need.Item, need.Num)));
        return $"{levels.Sum(static it => (long)it.upgradeMoney)} of next levels, {atHand.Sum(static it => (long)it.upgradeMoney)} at hand";
    }

    private static int Free(GSForce family) =>
        family.actors.Count(static it => it is { spouse: 0, age: >= GSForce.MarriageAge, IsDead: false } && it.IsRole());

    private static string Stocks(GSForce family) => string.Join(", ", family.itemMgr.mapBag.Values
        .GroupBy(static it => it.proto.name, static (name, items) => (Name: name, Count: items.Sum(static it => it.Units)))
        .OrderByDescending(static it => it.Count).Take(Largest).Select(static it => $"{it.Name} {it.Count}"));
}
