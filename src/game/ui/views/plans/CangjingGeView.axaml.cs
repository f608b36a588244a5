/*
 * Lets the player decide which skills each group of members learns, under four conditions per
 * group. The plan comes from the family's data in DataCache and is shown by the groups control. A
 * changed condition is sent as a request of its own, chosen by the condition's place, while
 * CangjingGeNode sends what is added or removed. Updates from the cache redraw only the skills.
 * OnOpend must show the conditions first.
 */
using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The scripture pavilion: which skills the members take up by themselves.</summary>
public sealed partial class CangjingGeView : GameView, DataCache.IForceDataListener
{
    private static readonly GroupCondition tier = new("境界", "只给这个大境界的人", [GroupCondition.Any, "炼气", "筑基", "金丹", "元婴", "化神以上"]);
    private static readonly GroupCondition lineage = new("出身", "只给排得上字辈的本家人，或只给客座弟子", [GroupCondition.Any, "本家血脉", "客座弟子"]);

    public CangjingGeView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        (groups.Capacity, groups.MakeSlot, groups.SlotBinding) = (GSConstants.MaxSkillLearn, () => new CangjingGeNode(), BindingInfo);
        // The order must be that of the conditions in UpdateLimitInfo, as the place is used as the
        // index: place 2 is the roots and calls SelectRootLimit.
        Action<int, int>[] requests = [SelectLevelLimit, SelectStatusLimit, SelectRootLimit, UpdateSendSelectPositionLimit];
        groups.Changed += (group, place, value) => requests[place](group, value);
    }

    private static List<SkillLearnData> Plan => DataCache.Instance.playerForceData.skillLearnData;

    public static void SelectLevelLimit(int group, int index) => Send(group, new C2S_SetSkillLearnLvLimit { group = group, lv = index });

    public static void SelectStatusLimit(int group, int index) => Send(group, new C2S_SetSkillLearnStatusLimit { group = group, status = (byte)index });

    public static void SelectRootLimit(int group, int index) => Send(group, new C2S_SetSkillLearnRootLimit { group = group, root = (byte)index });

    public static void UpdateSendSelectPositionLimit(int group, int index) =>
        Send(group, new C2S_SetSkillLearnPositionLimit { group = group, position = (byte)index });

    public static void BindingInfo(Control control, int index, object item)
    {
        // The item is the pair that ConditionGroups passes for each slot; a skill id of 0 makes it
        // the slot that adds.
        if (item is (int group, int skillTypeId))
        {
            ((CangjingGeNode)control).SetData(group, skillTypeId);
        }
    }

    public override void OnOpend()
    {
        // ShowEntries cuts the groups to the number of condition values, so without this first
        // nothing would appear on the first opening.
        UpdateLimitInfo();
        UpdateSkillInfo();
    }

    public void UpdateSkillInfo()
    {
        groups.ShowEntries(Plan.Select(it => it.skills));
    }

    public void UpdateLimitInfo() => groups.ShowConditions(
        [tier, lineage, GroupCondition.Roots, GroupCondition.Office],
        Plan.Select(it => new[] { it.lvLimit, it.statusLimit, it.rootLimit, it.positionLimit }));

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    /// <summary>
    /// The flag tells whether the learning plan is among what changed; other changes of the family
    /// don't concern this view.
    /// </summary>
    void DataCache.IForceDataListener.OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_SKILLLEARNDATA));

    /// <summary>
    /// The conditions stay as the player set them, because the cache may not have the last choice
    /// yet.
    /// </summary>
    protected override void Redraw() => UpdateSkillInfo();

    private static void Send(int group, DataObject request)
    {
        // Handlers with fixed group numbers may name a group beyond the plan; such a request is
        // dropped silently.
        if (group >= 0 && group < Plan.Count)
        {
            GameApp.Instance.Send(request);
        }
    }
}
