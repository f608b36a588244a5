/*
 * Lets the player set up groups of items that are handed out automatically, each with five
 * conditions. The groups control shows them and keeps the chosen values, while the entries come
 * from DataCache. A changed condition goes through UpdateSendSelectLimit to the server, and items
 * are added or removed by the AutoRewardNode slots. When the cache reports an update, only the
 * entries are drawn again. OnOpend must show the conditions before the entries.
 */
using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What the family hands out by itself, to whom and when.</summary>
public sealed partial class AutoRewardView : GameView, DataCache.IItemAwardListener
{
    // The places of the conditions.
    private const int Realm = 0;
    /// <summary>
    /// These places must match the order of both lists in UpdateLimitInfo, since
    /// UpdateSendSelectLimit reads the values back by them.
    /// </summary>
    private const int Roots = 1;
    private const int Office = 2;
    private const int Time = 3;
    private const int Kind = 4;

    /// <summary>
    /// The first time is replaced by a text of its own, so an option's place stays its index in
    /// autoItemAwardTime. A time of 1 reads 每年, one of 10 reads 每10年.
    /// </summary>
    private static readonly GroupCondition time = new(
        "何时", "每次突破：升一层，发一回。按年：选了每十年，便在第十年、第二十年发", ["每次突破", .. GSForce.autoItemAwardTime.Skip(1).Select(it => it == 1 ? "每年" : $"每{it}年")]);

    private static readonly GroupCondition kind = new("物品种类", "添东西时只列出这一类", [GroupCondition.Any, .. ItemShelf.Types.Skip(1)]);

    public AutoRewardView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        groups.Capacity = GSConstants.MaxItemAwardNum;
        // The kind is looked up when the slot asks for it, so the list of items follows the latest
        // choice.
        groups.MakeSlot = () => new AutoRewardNode(group => groups.ValuesOf(group)[Kind]);
        groups.SlotBinding = BindingInfo;
        groups.Changed += (group, _, _) => UpdateSendSelectLimit(group);
    }

    private static List<ItemAwardData> Awards => DataCache.Instance.itemAwardList;

    /// <summary>
    /// A level without a row gets an empty name instead of being left out, so that the option's
    /// place remains the level itself.
    /// </summary>
    private static GroupCondition Realms =>
        new("境界", "只给正在这一层的人", [GroupCondition.Any, .. Enumerable.Range(1, RoleState.configs.Keys.Max()).Select(it => RoleState.Find(it)?.stateName ?? "")]);

    public override void OnOpend()
    {
        // ShowEntries shows no more groups than there are condition values, so the other order
        // would show none on the first opening.
        UpdateLimitInfo();
        UpdateItemInfo();
    }

    public void UpdateItemInfo() => groups.ShowEntries(Awards.Select(it => it.items));

    public void UpdateLimitInfo() => groups.ShowConditions(
        [Realms, GroupCondition.Roots, GroupCondition.Office, time, kind],
        Awards.Select(it => new int[] { it.lvLimit, it.rootLimit, it.positionLimit, it.timeLimit, it.itemType }));

    /// <summary>Sends all conditions of a group as they stand on the screen.</summary>
    public void UpdateSendSelectLimit(int group)
    {
        // The control stores a new value before it raises Changed, so this already holds the
        // latest choice.
        var values = groups.ValuesOf(group);
        GameApp.Instance.Send(new C2S_ChangeItemAwardLimit
        {
            group = (byte)group,
            lvLimit = (byte)values[Realm],
            rootLimit = (byte)values[Roots],
            positionLimit = (byte)values[Office],
            timeLimit = (byte)values[Time],
            itemType = (byte)values[Kind],
        });
    }

    void DataCache.IItemAwardListener.OnUpdated(ItemAwardData updateData) => RedrawSoon();

    /// <summary>
    /// Leaves the conditions alone, as the cache may still lack the player's last choice and would
    /// set it back.
    /// </summary>
    protected override void Redraw() => UpdateItemInfo();

    private static void BindingInfo(Control control, int index, object item)
    {
        if (item is (int group, int itemTypeId))
        {
            ((AutoRewardNode)control).SetData(group, itemTypeId);
        }
    }
}
