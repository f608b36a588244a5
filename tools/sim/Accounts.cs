namespace Cangming.Sim;

/// <summary>What the family earned and spent, by what the window was told beside the new sum.</summary>
sealed class Accounts
{
    private Window window = null!;
    private readonly SortedDictionary<string, (long Earned, long Spent)> books = new(StringComparer.Ordinal);
    private int money;
    private int unexplained;

    public void Watch(Window window)
    {
        this.window = window;
        window.Copy.Merging += Read;
    }

    public string Line() => "stones: " + string.Join(", ", books.Select(static it =>
        $"{it.Key}{(it.Value.Earned > 0 ? $" +{it.Value.Earned}" : "")}{(it.Value.Spent > 0 ? $" -{it.Value.Spent}" : "")}"));

    private void Read(string route, DataObject? record)
    {
        if (record is ForceData force && force.CheckMaskFlag(ForceData._FLAG_MONEY))
        {
            var change = force.money - money;
            money = force.money;
            if (window.Asked is { } request)
            {
                Book(NameOf(request), change);
            }
            else
            {
                unexplained += change;
            }
        }
        else if (unexplained != 0 && Explain(route, record) is { } reason)
        {
            Book(reason, unexplained);
            unexplained = 0;
        }
    }

    private void Book(string kind, int change)
    {
        (var earned, var spent) = books.GetValueOrDefault(kind);
        books[kind] = (earned + Math.Max(change, 0), spent + Math.Max(-change, 0));
    }

    private static string NameOf(string request) => request switch
    {
        "GS.CreateIslandBuild" or "C2S_BuildLevelUp" or "C2S_BuildRepair" or "C2S_RemoveBuild" => "buildings",
        "C2S_BuyShopItem" => "purchases",
        "C2S_SellItem" or "C2S_SaleShopItem" => "sales",
        "C2S_CompleteQuest" => "quests",
        "GS.AssignMarriage" or "C2S_ForeignMarry" => "weddings",
        "C2S_ForeignGift" => "gifts",
        "C2S_ChangeBuildTeamProduce" or "C2S_ChangeBuildTeamActor" => "work",
        _ => "other",
    };

    private static string? Explain(string route, DataObject? record) => (route, record) switch
    {
        ("GS.InitForceData", _) => "start",
        ("S2C_BuildTeamProduceResult" or "S2C_SyncProduceTeamData", _) => "work",
        (_, S2C_ShowMessage { type: GSConstants.SMT_Produce }) => "markets",
        ("S2C_ExploreResult", _) => "explorations",
        ("GS.AddFightMail", _) => "fights",
        (_, IslandData island) when island.CheckMaskFlag(IslandData._FLAG_REIKI) => "reiki",
        ("GS.ShowActorEvent" or "GS.ShowForceEvent" or "GS.ShowIslandEvent", _) => "events",
        (_, ActorData { dead: > 0 }) => "legacies",
        _ => null,
    };
}
