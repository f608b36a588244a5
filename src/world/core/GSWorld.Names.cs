namespace Cangming.World;

/// <summary>Ids and names of everything in the world. Names of the dead stay known.</summary>
partial class GSWorld
{
    private const int NameTries = 10;

    private readonly OrderedDictionary<int, string> islandName = [];
    private readonly OrderedDictionary<int, string> forceName = [];
    private readonly Dictionary<string, int> forceName2Id = [];
    private readonly OrderedDictionary<int, string> actorName = [];
    private readonly Dictionary<string, int> actorName2Id = [];
    private int actorIdGen;
    private int entityIdGen;

    public int GenIslandId() => islands.Count + 1;
    public int GenForceId() => forces.Count + 1;
    public int GenActorId() => ++actorIdGen;
    public int GenEntityId() => ++entityIdGen;

    public string GenIslandName(int id)
    {
        var name = DrawFreeName(() => Draw(IslandName.configs)?.name, it => TryGetIslandId(it) > 0);
        name ??= "无名岛屿-" + id;
        SetIslandName(id, name);
        return name;
    }

    public int TryGetIslandId(string name)
    {
        foreach (var (id, it) in islandName)
        {
            if (it == name)
            {
                return id;
            }
        }

        return 0;
    }

    public string? GetIslandName(int id) => islandName.GetValueOrDefault(id);

    public void SetIslandName(int id, string na) => islandName.Add(id, na);

    public void ChangeIslandName(int id, string newIslandName)
    {
        islandName[id] = newIslandName;
        playerForce?.PushIslandNameChanged(id, newIslandName);
    }

    public string GenForceName(int id, int forcesType, int camp)
    {
        string name;
        if (forcesType != 0)
        {
            var last = "";
            name = DrawFreeName(() => last = ConfigDataTools.RandomSurname(ran) + "氏家族", forceName2Id.ContainsKey)
                ?? $"{last}-{id}";
        }
        else
        {
            var mark = camp == 2 ? "[邪]" : "";
            name = DrawFreeName(() => Draw(FamilyName.configs)?.name is { Length: > 0 } it ? it + mark : null,
                forceName2Id.ContainsKey) ?? "无名势力-" + id;
        }

        SetForceName(id, name);
        return name;
    }

    public void SetForceName(int id, string na)
    {
        forceName.Add(id, na);
        forceName2Id.Add(na, id);
    }

    public string? GetForceName(GSForce f) => GetForceName(f.id);

    public string? GetForceName(int forceId) => forceName.GetValueOrDefault(forceId);

    /// <summary>A name that nobody need have: surname, generation character where the given name is short, given name.</summary>
    public string GenActorName(int sex, string? generationName, string? surnname)
    {
        surnname ??= ConfigDataTools.RandomSurname(ran);
        var shortName = ConfigDataTools.RandomShortName(ran, sex);
        return shortName.Length > 1 ? surnname + shortName : surnname + generationName + shortName;
    }

    /// <summary>A name for this actor, free if a few draws find one, and registered.</summary>
    public string GenActorName(int id, int sex, string? generationName, string? surnname)
    {
        surnname ??= ConfigDataTools.RandomSurname(ran);
        var last = "";
        var name = DrawFreeName(() => last = GenActorName(sex, generationName, surnname), actorName2Id.ContainsKey) ?? last;
        SetActorName(id, name);
        return name;
    }

    public void SetActorName(int id, string na)
    {
        actorName[id] = na;
        actorName2Id[na] = id;
    }

    public string? GetActorName(GSActor actor) => GetActorName(actor.id);

    public string? GetActorName(int actorId) => actorName.GetValueOrDefault(actorId);

    /// <summary>A full name for the texts of events; nobody bears it.</summary>
    public string RandomRoleName(int s) => ConfigDataTools.RandomFullName(ran, s is 1 or 2 ? s : 0);

    public byte GetSex(UnitCreateTmpl tmpl) => tmpl.sex != 0 ? (byte)tmpl.sex : (byte)(ran.Next(2) + 1);

    /// <summary>One draw and ten more while the name is taken; null when it still is, or there is none.</summary>
    private static string? DrawFreeName(Func<string?> draw, Func<string, bool> isTaken)
    {
        for (var i = 0; i <= NameTries; i++)
        {
            if (draw() is not { Length: > 0 } name)
            {
                return null;
            }

            if (!isTaken(name))
            {
                return name;
            }
        }

        return null;
    }

    private static T? Draw<T>(List<T> rows) where T : class => rows.Count == 0 ? null : rows[ran.Next(rows.Count)];
}
