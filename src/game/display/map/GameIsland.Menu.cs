using Avalonia;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Game.Display;

/// <summary>What the player can do with an island.</summary>
partial class GameIsland
{
    private const string Look = "查看";
    private const string Dispatch = "调遣";
    private const string Enter = "进入";
    private const string Appoint = "委任";
    private const string Attack = "进攻";

    public static IReadOnlyList<string> SelfMenuNames { get; } = [Look, Dispatch, Enter, Appoint];

    public static IReadOnlyList<string> OtherMenuNames { get; } = [Look, Attack];

    /// <summary>The periods in which people move from one island to another, all at the same speed.</summary>
    public static int GetMovingTime(GameIsland from, GameIsland to)
    {
        var way = new Vector((from.col_min + from.col_max >> 1) - (to.col_min + to.col_max >> 1), (from.row_min + from.row_max >> 1) - (to.row_min + to.row_max >> 1));
        return MoveToDestination.GetDuration(way.Length, MoveToDestination.UsualSpeed);
    }

    /// <summary>Opens the menu at a point of the window's units.</summary>
    public void OnPointerClick(Point point) => GameUI.Instance?.menuPopup.Show(IsPlayers ? SelfMenuNames : OtherMenuNames, OnMenuClicked, this, point);

    /// <summary>Asks the world for what is known of a foreign island.</summary>
    public static void LookIslandInfo(int id)
    {
        DataPool.Instance.RemoveIslandActor(id);
        GameApp.Instance.Send(new C2S_LookIsland { islandId = id });
    }

    public static void OnMenuClicked(int menuIndex, string? menuName, object? context)
    {
        var island = (GameIsland)context!;
        var data = DataPool.Instance.TryGetIslandData(island.id);
        switch (menuName)
        {
            case Look when !island.IsPlayers:
                LookIslandInfo(island.id);
                break;
            case Look:
                GameUI.Open<IslandView>(data);
                break;
            case Dispatch when island.IsPlayers:
                GameUI.Open<ActorListView>(new ShowDipatchActorList(island));
                break;
            case Enter when island.IsPlayers:
                GameUI.Open<IslandDetailView>(data);
                break;
            case Appoint when island.IsPlayers:
                GameUI.Open<WeirenView>(data);
                break;
            case Attack when !island.IsPlayers:
                GameUI.Open<AttackView>(island);
                break;
            case not (Dispatch or Enter or Appoint or Attack):
                MessageBox.Show($"{menuName}未实现");
                break;
        }
    }

    /// <summary>Lets the player choose who moves to the island: the idle of other islands.</summary>
    public sealed class ShowDipatchActorList(GameIsland building) : ActorListView.ICallBack
    {
        public string Title => $"调遣：选别处的闲人，迁往{DataPool.Instance.TryGetIslandName(building.id) ?? "这座岛"}";

        public string WhyNobody => "眼下别的岛上没有闲人可调。";

        public string? GetNote(ActorData data) =>
            GameScene.Current?.FindIsland(data.islandId) is { } home ? $"航程{GetMovingTime(home, building)}旬" : null;

        public void GetShowActorList(List<ActorData> toList)
        {
            toList.Clear();
            toList.AddRange(DataCache.Instance.GetActorList()
                .Where(it => it.islandId != 0 && it.islandId != building.id && it.state == 0)
                .OrderByDescending(static it => it.realm));
        }

        public void OnClicked(ActorData data)
        {
        }

        public int MaxSupportSelectCount() => 10000;

        public void OnSelectFinishClicked(ActorListView alv)
        {
            if (!building.IsPlayers)
            {
                Tip.Show("这座岛已不属于家族。");
            }
            else
            {
                List<ActorData> chosen = [.. alv.selectedActors.Select(DataCache.Instance.TryGetActor).OfType<ActorData>()];
                foreach (var actor in chosen)
                {
                    GameApp.Instance.RequestDispatchActorToIsland(actor.id, building.id);
                }

                // The world leaves them where they are without a word.
                if (chosen.Count(it => it.state != GSConstants.EAST_IDLE) is > 0 and var busy)
                {
                    Tip.Show($"{busy}人刚有了别的差事，没有动身。");
                }
            }

            GameUI.CloseView("ActorListView");
        }
    }
}
