using Avalonia.LogicalTree;

namespace Cangming.Game.UI.Views;

/// <summary>Points that the player spreads over the founder's attributes. No page leads here.</summary>
public sealed partial class CreateRoleInitAttrPanel : LiveControl
{
    private const int kMaxFreePoints = 50;

    private readonly Dictionary<int, int> attrAllocate = [];
    private readonly Dictionary<int, int> attrTalent = [];
    private readonly CreateRoleInitAttrEntry[] attEntry;

    public CreateRoleInitAttrPanel()
    {
        InitializeComponent();
        attEntry = [.. this.GetLogicalDescendants().OfType<CreateRoleInitAttrEntry>()];
        nextBtn.Click += (_, _) => OnNextClicked();
    }

    private CreateRolePanel Host => this.FindLogicalAncestorOfType<CreateRolePanel>()!;

    public int GetInitAttrValue(int attrType) => attrAllocate.GetValueOrDefault(attrType);

    public int GetTalentAttrValue(int attrType) => attrTalent.GetValueOrDefault(attrType);

    public int GetFreePoints() =>
        kMaxFreePoints + GetTalentAttrValue((int)CreateRoleInitAttrEntry.AttrEntryShowType.role_last_point) - attrAllocate.Values.Sum();

    public bool AddInitAttrPoint(int attrType, int v) => Change(attrType, v, GetFreePoints() >= v);

    public bool ReduceInitAttrPoint(int attrType, int v) => Change(attrType, -v, GetInitAttrValue(attrType) >= v);

    public void RefreshAttrs()
    {
        lastPointsCount.Text = $"{GetFreePoints()}";
        Array.ForEach(attEntry, it => it.Refresh());
    }

    /// <summary>Adds up what the chosen talents bring.</summary>
    public void RefreshTalentAttr()
    {
        attrTalent.Clear();
        foreach (var id in Host.createRoleData.talents)
        {
            if (RoleTalent.Find(id) is { } talent && RoleAttributeUp.Find(talent.attrValueId) is { } group)
            {
                foreach (var (type, value) in group.attributeType.Zip(group.attributeValue))
                {
                    attrTalent[type] = GetTalentAttrValue(type) + value;
                }
            }
        }
    }

    public void OnNextClicked()
    {
        foreach (var (i, entry) in attEntry.Index())
        {
            Host.createRoleData.SetInitAttr(i, GetInitAttrValue((int)entry.attrType));
        }

        Host.OnStartGame();
    }

    protected override void OnEnable()
    {
        RefreshTalentAttr();
        RefreshAttrs();
    }

    private bool Change(int attrType, int by, bool isPossible)
    {
        if (isPossible)
        {
            attrAllocate[attrType] = GetInitAttrValue(attrType) + by;
            RefreshAttrs();
        }

        return isPossible;
    }
}
