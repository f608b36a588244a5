using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The family's current quest: leads the player to its task, and claims its reward.</summary>
public sealed partial class QuestView : GameView, DataCache.IQuestListener, DataCache.IForceDataListener, DataPool.IItemListener
{
    private QuestData? quest;

    public QuestView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        BtnGoto.Click += (_, _) => OnGotoClicked();
        BtnComplete.Click += (_, _) => OnCompleteClicked();
    }

    /// <summary>Takes the cache's own record: the next quest shows in the same view.</summary>
    public override bool OnBeforeOpen(object? param)
    {
        quest = param as QuestData;
        return quest is not null;
    }

    public override void OnOpend() => UpdateInfo();

    void DataCache.IQuestListener.OnUpdated(QuestData updateData) => RedrawSoon();

    void DataCache.IQuestListener.OnRemoved(short id) => Close();

    void DataCache.IQuestListener.OnShow()
    {
    }

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_WARESIZE));

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    protected override void Redraw() => UpdateInfo();

    private static bool LeadsSomewhere(QuestTmpl row) =>
        row.constraintGuide.Length + row.guide.Length + row.openTheUi.Length > 0;

    private static void OpenTheUi(QuestTmpl row)
    {
        if (row.openTheUi == nameof(IslandDetailView))
        {
            GameUI.Open<IslandDetailView>(DataPool.Instance.TryGetIslandData(DataCache.Instance.playerForceData.homeCenterIslandId));
        }
        else if (!string.IsNullOrWhiteSpace(row.openTheUi))
        {
            GameUI.OpenView(row.openTheUi + TabOf(row));
        }
    }

    /// <summary>Left to themselves, these views show what was looked at last.</summary>
    private static string TabOf(QuestTmpl row) => row.openTheUi switch
    {
        nameof(WarehouseView) when row.type == GSQuest.QET_UseItem => $":{ItemTmpl.Find(row.parameter)?.type}",
        nameof(WarehouseView) when row.type == GSQuest.QET_EquipItem => $":{GSConstants.IT_Equip}",
        nameof(WarehouseView) or nameof(ShopView) => ":0",
        _ => "",
    };

    private void UpdateInfo()
    {
        if (quest is not null && QuestTmpl.Find(quest.id) is { } row)
        {
            titleText.Text = row.GetTitle(quest.num);
            descText.Text = row.describe;
            progressBar.Value = row.number > 0 ? (double)quest.num / row.number : 1;
            rewardText.Text = RewardText.Describe(row.rewardId);
            reward.IsVisible = rewardText.Text.Length > 0;
            BtnComplete.IsVisible = quest.num >= row.number;
            BtnGoto.IsVisible = !BtnComplete.IsVisible && LeadsSomewhere(row);

            // Later quests count on the seeds and materials that earlier ones pay.
            fullText.IsVisible = BtnComplete.IsVisible && !RewardRoom.IsEnoughFor(row.rewardId);
        }
    }

    private void OnCompleteClicked() => GameApp.Instance.Send(new C2S_CompleteQuest { id = quest!.id });

    private void OnGotoClicked()
    {
        if (quest is null || QuestTmpl.Find(quest.id) is not { } row || GameUI.Instance is not { } root)
        {
            return;
        }

        if (row.constraintGuide.Length > 0)
        {
            root.forceGuidancePanel.StartGuidance(row.constraintGuide);
        }

        if (row.guide.Length > 0)
        {
            root.optionalGuidancePanel.StartGuidance(row.guide);
        }
        else if (row.constraintGuide.Length == 0)
        {
            OpenTheUi(row);
        }
    }
}
