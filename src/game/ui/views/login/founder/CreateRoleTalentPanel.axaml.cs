/*
 * Keeps what the player has chosen for a new family, talents and gifts alike, and weighs its price
 * against the merits. OnEnable loads the merits and both lists once. The talent items and gift
 * rows then ask OnAddSelectTalent or OnAddSelectNode, which either add the choice and return null
 * or return the reason for refusing. Each change of the choice ends in RefreshMeritsInfo, so the
 * totals on the screen follow the lists. Too high a price is only marked here; it is OnNextClicked
 * that stops it.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What the founder can do and brings along, paid with merits.</summary>
public sealed partial class CreateRoleTalentPanel : LiveControl
{
    private const int TalentPlaces = 12;
    private const int MostTalents = 5;
    private const int LeastMerits = 5;

    private readonly List<RoleTalent> talentData = [];
    private readonly List<RoleTalent> selectedTalent = [];
    private readonly List<FamilyStart> selectedNode = [];
    private readonly HashSet<int> freeTalents = []; // paid by an advert
    private readonly CreateRoleTalentItem[] talentItems;
    /// <summary>
    /// The real balance, which may lie below LeastMerits. Compare prices with GetMerits, but charge
    /// against this.
    /// </summary>
    private int bringInMerits;
    private bool isStarted;

    public CreateRoleTalentPanel()
    {
        InitializeComponent();
        talentItems = [.. Enumerable.Range(0, TalentPlaces).Select(_ => new CreateRoleTalentItem())];
        talentList.Children.AddRange(talentItems);
        // Has to be set before OnEnable hands over the rows, which are filled through it.
        selectContent.itemBinding = BindingSelectNodeInfo;
        backBtn.Click += (_, _) => Host.ShowDifficultyPanel();
        nextBtn.Click += (_, _) => OnNextClicked();
        advertBtn.Click += (_, _) => OnPlayAdVideoClicked();
    }

    private CreateRolePanel Host => this.FindAncestorOfType<CreateRolePanel>()!;

    /// <summary>Nobody begins with less than a few.</summary>
    public int GetMerits() => Math.Max(bringInMerits, LeastMerits);

    /// <summary>
    /// A talent freed by an advert stays in selectedTalent and still counts towards MostTalents;
    /// only its price drops out.
    /// </summary>
    public int GetSelectedTalentNeedMerits() => selectedTalent.Where(it => !freeTalents.Contains(it.id)).Sum(it => it.costMerit);

    /// <summary>Null, or why it can't be chosen.</summary>
    public string? OnAddSelectTalent(RoleTalent talent)
    {
        if (selectedTalent.Contains(talent))
        {
            return "选择重复!";
        }

        if (selectedTalent.Count >= MostTalents)
        {
            return "最多可以选取5条天赋";
        }

        // An exclusiveId of 0 excludes nothing. Otherwise two talents with the same id can't be
        // chosen together: with one of id 3 selected, another of id 3 is refused and named against
        // the first.
        if (talent.exclusiveId != 0 && selectedTalent.FindLast(it => it.exclusiveId == talent.exclusiveId) is { } other)
        {
            return $"与{other.name}天赋冲突，不可选择";
        }

        selectedTalent.Add(talent);
        RefreshMeritsInfo();
        return null;
    }

    public void OnRemoveSelectTalent(RoleTalent talent)
    {
        // Removing a talent that isn't in the list does nothing, so a toggle turned back after a
        // refusal for number or conflict leaves the choice as it was.
        selectedTalent.Remove(talent);
        RefreshMeritsInfo();
    }

    /// <inheritdoc cref="OnAddSelectTalent"/>
    public string? OnAddSelectNode(FamilyStart node)
    {
        if (selectedNode.Contains(node))
        {
            return "选择重复!";
        }

        if (node.exclusiveId != 0 && selectedNode.Exists(it => it.exclusiveId == node.exclusiveId))
        {
            return StringConfig.GetValue("Tip_17") ?? "";
        }

        selectedNode.Add(node);
        RefreshMeritsInfo();
        return null;
    }

    public void OnRemoveSelectNode(FamilyStart node)
    {
        selectedNode.Remove(node);
        RefreshMeritsInfo();
    }

    /// <summary>False when it was free before.</summary>
    public bool MakeFree(RoleTalent talent)
    {
        // The id is kept whether or not the talent is selected now, so an advert may be watched
        // before choosing.
        var isNew = freeTalents.Add(talent.id);
        RefreshMeritsInfo();
        return isNew;
    }

    public void RefreshMeritsInfo()
    {
        meritsInfo.Text = $"{Need}/{GetMerits()}";
        // With 3 saved the text says that 3 count as 5; from 5 upwards it gives just the balance.
        savedMerits.Text = bringInMerits < LeastMerits ? $"已积{bringInMerits}点，不足{LeastMerits}点按{LeastMerits}点算" : $"已积{bringInMerits}点";
        meritsInfo.Classes.Set("warning", Need > GetMerits());
    }

    public void ShowTalentDesc(RoleTalent talent) => talentDesc.Text = talent.describe;

    /// <summary>
    /// The state comes from selectedNode and not from the row, so a row that is given other data
    /// shows the right choice.
    /// </summary>
    public void BindingSelectNodeInfo(Control item, int index, object data) =>
        ((CreateRoleSelectNode)item).SetData((FamilyStart)data, selectedNode.Contains(data));

    protected override void OnEnable()
    {
        // Enabling the panel again, as after a step back to the difficulty, must not draw new
        // talents or lose the choice.
        if (!isStarted)
        {
            isStarted = true;
            bringInMerits = MeritsManager.Instance.merits;
            InitTalentItems();
            selectContent.SetItems(FamilyStart.configs.Values);
            RefreshMeritsInfo();
        }
    }

    /// <summary>
    /// Talents of 3 and 4 with a gift of 2 need 9; once an advert has freed the talent of 3, they
    /// need 6.
    /// </summary>
    private int Need => GetSelectedTalentNeedMerits() + selectedNode.Sum(it => it.costMerit);

    private void InitTalentItems()
    {
        RoleTalentSelectHelper.SelectCreateRoleTalentData(talentItems.Length, talentData);
        // Zip ends with the shorter list, so places without a talent keep the null data of their
        // constructor and ignore clicks.
        foreach (var (item, talent) in talentItems.Zip(talentData))
        {
            item.SetData(talent);
        }
    }
}
