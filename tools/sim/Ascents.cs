namespace Cangming.Sim;

/// <summary>Watches people rise from one stage of cultivation to the next.</summary>
sealed class Ascents
{
    private readonly Dictionary<int, int> stages = [];
    private readonly (int Count, int FirstYear)[] reached = new (int, int)[Stage.Names.Length];

    public int FewestPeople { get; private set; } = int.MaxValue;
    public int MostPeople { get; private set; }

    public void Look(GSWorld world)
    {
        FewestPeople = Math.Min(FewestPeople, world.actors.Count);
        MostPeople = Math.Max(MostPeople, world.actors.Count);
        foreach (var actor in world.actors)
        {
            var stage = Stage.Of(actor.realm);
            for (var i = stages.GetValueOrDefault(actor.id, stage) + 1; i <= stage; i++)
            {
                reached[i] = (reached[i].Count + 1, reached[i].Count == 0 ? world.nowWorldTimeYear : reached[i].FirstYear);
            }

            stages[actor.id] = stage;
        }
    }

    public int CountOf(int stage) => reached[stage].Count;

    public string Line() => $"risen: {string.Join(", ", Stage.Names.Select((name, i) => (name, it: reached[i]))
        .Where(static it => it.it.Count > 0)
        .Select(static it => $"{it.name} {it.it.Count} (first in year {it.it.FirstYear})"))}; people {FewestPeople} to {MostPeople}";
}
