using Avalonia.Controls;
using Avalonia.LogicalTree;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>
/// Shows one person. Buttons named lvProbBtn (what a break-through lacks), talentBtn (hidden talents), nameBtn (a pet's
/// name) and advertBtn are found within it, as are labels of talents and characters.
/// </summary>
public partial class ActorDataPanel : DataPanel<ActorData>, DataPool.IActorDataListener, DataPool.IBuildDataListener, DataCache.IActorListDataListener
{
    private const int ShownTalents = 5;

    private ActorDataTalentLabel[] talentLabel = [];
    private ActorDataCharacterLabel[] characterLabel = [];
    private Button? lvProbBtn;
    private Button? talentBtn;
    private Button? nameBtn;
    private bool hasInited;

    public int mActorDataId { get; private set; }

    /// <summary>All others are only looked at: strangers, candidates, and whoever has died or left since.</summary>
    private bool IsOwn => Household.Has(mActorDataId);

    public void SetData(int actorId)
    {
        mActorDataId = actorId;
        base.SetData(DataPool.Instance.TryGetActorData(actorId));
    }

    public new void SetData(ActorData? data)
    {
        if (data != Data || data is null)
        {
            mActorDataId = data?.id ?? 0;
            base.SetData(data);
        }
    }

    public override void RefreshUI()
    {
        InitComponent();
        base.RefreshUI();
        if (Data is { } actor)
        {
            for (var i = 0; i < talentLabel.Length; i++)
            {
                talentLabel[i].SetData(actor.talent.ElementAtOrDefault(i));
            }

            for (var i = 0; i < characterLabel.Length; i++)
            {
                characterLabel[i].SetData(actor.characters.ElementAtOrDefault(i));
            }
        }

        ShowOrders();
        Show(talentBtn, Data?.talent.Count > ShownTalents);
    }

    void DataCache.IActorListDataListener.OnAdded(int id) => ShowOrders(id);

    void DataCache.IActorListDataListener.OnRemoved(int id)
    {
        ShowOrders(id);
        if (id == Data?.spouse)
        {
            Redraw(1L << ActorData._FLAG_SPOUSE);
        }
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
        if (updateData.CheckMaskFlag(ActorData._FLAG_ISLANDID))
        {
            ShowOrders(updateData.id);
        }
    }

    void DataPool.IActorDataListener.OnUpdated(ActorData updateData)
    {
        if (updateData.id != mActorDataId || mActorDataId == 0)
        {
            return;
        }

        if (Data is null)
        {
            SetData(mActorDataId);
            return;
        }

        Redraw(updateData);
        if (updateData.CheckMaskFlag(ActorData._FLAG_ATTR) || updateData.CheckMaskFlag(ActorData._FLAG_REALM))
        {
            UpdateShowLvProbBtn();
        }
    }

    // A room that was missing can be put up, or pulled down.
    void DataPool.IBuildDataListener.OnUpdated(BuildData data)
    {
        if (data.CheckMaskFlag(BuildData._FLAG_TYPEID))
        {
            UpdateShowLvProbBtn();
        }
    }

    void DataPool.IBuildDataListener.OnRemoved(BuildData data) => UpdateShowLvProbBtn();

    private static void Show(Button? button, bool isShown)
    {
        if (button is not null)
        {
            button.IsVisible = isShown;
        }
    }

    private void InitComponent()
    {
        if (hasInited)
        {
            return;
        }

        hasInited = true;
        talentLabel = [.. this.GetLogicalDescendants().OfType<ActorDataTalentLabel>()];
        characterLabel = [.. this.GetLogicalDescendants().OfType<ActorDataCharacterLabel>()];
        lvProbBtn = Find(nameof(lvProbBtn), OnLvProbClicked);
        talentBtn = Find(nameof(talentBtn), OnTalentClicked);
        nameBtn = Find(nameof(nameBtn), OnChangeNameClicked);
        Find("advertBtn", OnPlayAdVideoClicked);
    }

    private Button? Find(string name, Action clicked)
    {
        var button = this.GetLogicalDescendants().OfType<Button>().FirstOrDefault(it => it.Name == name);
        if (button is not null)
        {
            button.Click += (_, _) => clicked();
        }

        return button;
    }

    private void ShowOrders(int id)
    {
        if (id == mActorDataId && Data is not null)
        {
            ShowOrders();
        }
    }

    private void ShowOrders()
    {
        UpdateShowLvProbBtn();
        Show(nameBtn, IsOwn && Data?.type == GSConstants.EAT_Pet);
    }

    private void UpdateShowLvProbBtn()
    {
        if (lvProbBtn is not null)
        {
            var missing = IsOwn && Data is { } actor ? DescribeMissing(actor) : "";
            lvProbBtn.IsVisible = missing.Length > 0;
            ToolTip.SetTip(lvProbBtn, missing);
        }
    }
}
