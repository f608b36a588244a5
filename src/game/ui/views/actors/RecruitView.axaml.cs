using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Who asks to join the family, and whom it takes in by itself.</summary>
public sealed partial class RecruitView : GameView, DataCache.IActorListDataListener
{
    private const int RecruitAdvert = 2;

    public RecruitView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        allAgree.Click += (_, _) => OnAllAgreeClicked();
        allRefuse.Click += (_, _) => OnAllRefuseClicked();
        advert.Click += (_, _) => OnShowAdVideoClicked();
        autoToggle.Click += (_, _) => OnAutoRecruitChange(autoToggle.IsChecked == true);
        roots.FillNumbers();
        talents.FillNumbers();
        attentions.FillNumbers();
        roots.Switched += SendChangeRoot;
        talents.Switched += SendChangeTalent;
        attentions.Switched += SendChangeAttention;
        flairInputField.Changed += CheckSendChangeFlair;
        wuxinInputField.Changed += CheckSendChangeWuxin;
    }

    /// <summary>Who is listed, in that order.</summary>
    internal List<ActorData> waiting { get; private set; } = [];

    private static ForceData Family => DataCache.Instance.playerForceData;

    public override void OnOpend()
    {
        if (!Candidates().Any())
        {
            MessageBox.Show("是否通过观看广告获取新的弟子？", "确定", "取消", (result, _) =>
            {
                if (result == MessageBox.Confirmed)
                {
                    OnShowAdVideoClicked();
                }
            });
        }
    }

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
        waiting.AddRange(Candidates().Where(it => it.id == id));
        RedrawSoon();
    }

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon();

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
        if (updateData.CheckMaskFlag(ActorData._FLAG_ISLANDID))
        {
            // Whom the family's rules accept is off the list before the player has seen them.
            if (updateData.islandId != 0 && waiting.Find(it => it.id == updateData.id) is { } newcomer)
            {
                waiting.Remove(newcomer);
                Tip.Show($"{RichText.Escape(newcomer.name)}入了门。");
            }

            RedrawSoon();
        }
    }

    protected override void OnEnable()
    {
        UpdateRoleList();
        UpdateAutoRecruit();
    }

    // Refusing the wrong one can't be taken back.
    protected override void Redraw() => Show(roleListView.IsPointerOver ? OpenList.Keep(Candidates(), waiting, it => it.id) : Candidates());

    private static void OnShowAdVideoClicked() => GameApp.Instance.PlayAdVideo(RecruitAdvert, null, 0);

    private static void OnAllAgreeClicked() => GameApp.Instance.SendRecruitActor(0, true);

    private void OnAllRefuseClicked()
    {
        // Whoever lands while the player thinks was not asked about.
        var asked = waiting.ConvertAll(it => it.id);
        MessageBox.Show($"码头上的{asked.Count}人，一个也不留吗？走了便不再来。", "确定", "取消", (result, _) =>
        {
            if (result == MessageBox.Confirmed)
            {
                asked.ForEach(id => GameApp.Instance.SendRecruitActor(id, false));
            }
        });
    }

    // Every click is sent: the record may not know of the last one yet.
    private static void OnAutoRecruitChange(bool isSelect) => GameApp.Instance.Send(new C2S_ChangeAutoRecruit { auto = isSelect });

    private static void SendChangeRoot(int index, bool isSelect) =>
        GameApp.Instance.Send(new C2S_ChangeAutoRecruitRoot { index = index, auto = isSelect });

    private static void SendChangeTalent(int index, bool isSelect) =>
        GameApp.Instance.Send(new C2S_ChangeAutoRecruitTalent { index = index, auto = isSelect });

    private static void SendChangeAttention(int index, bool isSelect) =>
        GameApp.Instance.Send(new C2S_ChangeAutoRecruitAttentionRoot { index = index, auto = isSelect });

    private static void CheckSendChangeFlair(int value) => GameApp.Instance.Send(new C2S_ChangeAutoRecruitFlair { value = (short)value });

    private static void CheckSendChangeWuxin(int value) => GameApp.Instance.Send(new C2S_ChangeAutoRecruitWuxin { value = (short)value });

    private static IEnumerable<ActorData> Candidates() =>
        DataCache.Instance.GetActorList().Where(it => it.islandId == 0).OrderByDescending(it => it.realm);

    private void UpdateRoleList() => Show(Candidates());

    private void Show(IEnumerable<ActorData> candidates)
    {
        waiting = [.. candidates];
        roleListView.SetItems(waiting);
        var hasAny = roleListView.ItemCount > 0;
        emptyTxt.IsVisible = !hasAny;
        allAgree.IsEnabled = allRefuse.IsEnabled = hasAny;
    }

    private void UpdateAutoRecruit()
    {
        autoToggle.IsChecked = Family.autoRecruit;
        roots.Show(Family.autoRecruitRoot);
        talents.Show(Family.autoRecruitTalent);
        attentions.Show(Family.autoRecruitAttentionRoot);
        flairInputField.Value = Family.autoRecruitFlair;
        wuxinInputField.Value = Family.autoRecruitWuxin;
    }
}
