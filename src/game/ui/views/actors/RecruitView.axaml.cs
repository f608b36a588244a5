using Avalonia;
using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Who asks to join the family, and whom it takes in by itself.</summary>
public sealed partial class RecruitView : GameView, DataCache.IActorListDataListener
{
    private const int RecruitAdvert = 2;
    private const float TipTime = 3;

    private List<ActorData> waiting = [];
    private (short Flair, short Wuxin) shown;

    public RecruitView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        allAgree.Click += (_, _) => GameApp.Instance.SendRecruitActor(0, true);
        allRefuse.Click += (_, _) => GameApp.Instance.SendRecruitActor(0, false);
        advert.Click += (_, _) => PlayAdvert();
        Bind(autoToggle, isOn => new C2S_ChangeAutoRecruit { auto = isOn });
        AddNumbers(roots, (i, isOn) => new C2S_ChangeAutoRecruitRoot { index = i, auto = isOn });
        AddNumbers(talents, (i, isOn) => new C2S_ChangeAutoRecruitTalent { index = i, auto = isOn });
        AddNumbers(attentions, (i, isOn) => new C2S_ChangeAutoRecruitAttentionRoot { index = i, auto = isOn });
    }

    private static ForceData Family => DataCache.Instance.playerForceData;

    public override void OnOpend()
    {
        if (!Candidates().Any())
        {
            MessageBox.Show("是否通过观看广告获取新的弟子？", "确定", "取消", (result, _) =>
            {
                if (result == MessageBox.Confirmed)
                {
                    PlayAdvert();
                }
            });
        }
    }

    void DataCache.IActorListDataListener.OnAdded(int id) => UpdateRoleList();

    void DataCache.IActorListDataListener.OnRemoved(int id) => UpdateRoleList();

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
        if (updateData.CheckMaskFlag(ActorData._FLAG_ISLANDID))
        {
            // Whom the family's rules accept is off the list before the player has seen them.
            if (updateData.islandId != 0 && waiting.Find(it => it.id == updateData.id) is { } newcomer)
            {
                Tip.Show($"{RichText.Escape(newcomer.name)}入了门。", TipTime);
            }

            UpdateRoleList();
        }
    }

    protected override void OnEnable()
    {
        DataCache.Instance.AddActorDataListener(this);
        UpdateRoleList();
        ShowSettings();
    }

    protected override void OnDisable()
    {
        DataCache.Instance.RemoveActorDataListener(this);
        SendNumber(flairInputField, shown.Flair, value => new C2S_ChangeAutoRecruitFlair { value = value });
        SendNumber(wuxinInputField, shown.Wuxin, value => new C2S_ChangeAutoRecruitWuxin { value = value });
    }

    private static void PlayAdvert() => GameApp.Instance.PlayAdVideo(RecruitAdvert, null, 0);

    private static IEnumerable<ActorData> Candidates() =>
        DataCache.Instance.GetActorList().Where(it => it.islandId == 0).OrderByDescending(it => it.realm);

    private static void SendNumber(TextBox field, short stored, Func<short, DataObject> request)
    {
        var text = field.Text?.Trim() ?? "";
        if ((text.Length == 0 ? 0 : int.TryParse(text, out var number) ? number : stored) is var value && value != stored)
        {
            GameApp.Instance.Send(request((short)Math.Clamp(value, short.MinValue, short.MaxValue)));
        }
    }

    private void UpdateRoleList() => Show(Candidates());

    private void Show(IEnumerable<ActorData> candidates)
    {
        waiting = [.. candidates];
        roleListView.SetItems(waiting);
        var hasAny = roleListView.ItemCount > 0;
        emptyTxt.IsVisible = !hasAny;
        allAgree.IsEnabled = allRefuse.IsEnabled = hasAny;
    }

    private void ShowSettings()
    {
        autoToggle.IsChecked = Family.autoRecruit;
        Check(roots, Family.autoRecruitRoot);
        Check(talents, Family.autoRecruitTalent);
        Check(attentions, Family.autoRecruitAttentionRoot);
        shown = (Family.autoRecruitFlair, Family.autoRecruitWuxin);
        flairInputField.Text = $"{shown.Flair}";
        wuxinInputField.Text = $"{shown.Wuxin}";
    }

    private static void Check(Panel boxes, List<bool> values)
    {
        foreach (var (box, value) in boxes.Children.OfType<CheckBox>().Zip(values))
        {
            box.IsChecked = value;
        }
    }

    private static void AddNumbers(Panel boxes, Func<int, bool, DataObject> request)
    {
        for (var i = 0; i < 5; i++)
        {
            var (index, box) = (i, new CheckBox { Content = $"{i + 1}", Margin = new Thickness(0, 0, 8, 0) });
            Bind(box, isOn => request(index, isOn));
            boxes.Children.Add(box);
        }
    }

    // Every click is sent: the record may not know of the last one yet.
    private static void Bind(CheckBox box, Func<bool, DataObject> request) =>
        box.Click += (_, _) => GameApp.Instance.Send(request(box.IsChecked == true));
}
