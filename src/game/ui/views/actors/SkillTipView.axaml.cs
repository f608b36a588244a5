using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>One skill of a person: how far it is, how fast it grows, and how it is practised.</summary>
public sealed partial class SkillTipView : PersonView, DataPool.ISkillListener
{
    private static ActorData? actor;
    private static SkillData? skill;

    private readonly RadioButton[] stateToggles;
    private bool isFilling;

    public SkillTipView()
    {
        InitializeComponent();
        stateToggles = [.. ToggleGroup.Children.OfType<RadioButton>()];
        panel.CloseClicked += (_, _) => Close();
        forget.Click += (_, _) => OnForgetClicked();
        lockToggle.IsCheckedChanged += (_, _) => OnChangeLockClicked(lockToggle.IsChecked == true);
        foreach (var (index, toggle) in stateToggles.Index())
        {
            toggle.IsCheckedChanged += (_, _) => SendChangeState(index, toggle.IsChecked == true);
        }
    }

    public static void ShowData(ActorData actor, SkillData skill)
    {
        (SkillTipView.actor, SkillTipView.skill) = (actor, skill);
        GameUI.Open<SkillTipView>();
    }

    public override bool OnBeforeOpen(object? param)
    {
        Owner = actor;
        return true;
    }

    void DataPool.ISkillListener.OnUpdated(SkillData data)
    {
        if (!IsShown(data))
        {
            return;
        }

        UpdateInfo();
        // Practice is told every period: it must not take back a choice that the world has not answered yet.
        if (data.TestMaskValue(1L << SkillData._FLAG_STATE | 1L << SkillData._FLAG_ISLOCK))
        {
            UpdateSettings();
        }
    }

    void DataPool.ISkillListener.OnRemove(SkillData data)
    {
        if (IsShown(data))
        {
            Close();
        }
    }

    protected override void OnEnable()
    {
        UpdateInfo();
        UpdateSettings();
    }

    protected override void Redraw() => UpdateInfo();

    private static bool IsShown(SkillData data) =>
        skill is not null && data.actorId == actor?.id && GSSkill.GetIdFromTypeId(data.typeId) == GSSkill.GetIdFromTypeId(skill.typeId);

    private void UpdateInfo()
    {
        // Whoever is told anew as a whole has new records of their skills.
        skill = actor?.skills.Find(IsShown) ?? skill;
        if (actor is null || skill is null || SkillInfo.Find(skill.typeId) is not { } row)
        {
            return;
        }

        var next = SkillInfo.Find(row.nextSkillId) is { skillExp: > 0 } found ? found : null;
        var percent = next is null ? 100 : (int)(skill.exp * 100L / next.skillExp);
        var gain = SkillGain.Of(actor, skill);
        skillname.Text = row.name;
        lv.Text = $"({row.lvtext}{percent}%)";
        exp.Text = $"{skill.exp}/{next?.skillExp ?? 0}";
        progressBar.Value = percent / 100.0;
        desc.Text = row.skillDescribe;
        addExp.Text = $"+{gain.Points}";
        wuxin.Text = $"{gain.Comprehension}%";
        talent.Text = $"{gain.Talent / 100}%";
        build.Text = $"{gain.Building}%";
        ToggleGroup.IsVisible = next is not null;
        forget.IsVisible = row.isForgotten != 0;
        commands.IsVisible = Household.Has(actor.id);
    }

    private void UpdateSettings()
    {
        isFilling = true;
        stateToggles[Math.Min(skill?.state ?? 0, stateToggles.Length - 1)].IsChecked = true;
        lockToggle.IsChecked = skill?.isLock == true;
        isFilling = false;
    }

    private void SendChangeState(int index, bool isSelect)
    {
        if (isSelect && !isFilling && skill is not null)
        {
            GameApp.Instance.Send(new C2S_SkillChangeState { actorId = actor!.id, skillId = GSSkill.GetIdFromTypeId(skill.typeId), state = (byte)index });
        }
    }

    private void OnChangeLockClicked(bool isSelect)
    {
        if (!isFilling && skill is not null)
        {
            GameApp.Instance.Send(new C2S_SkillChangeLock { actorId = actor!.id, skillId = GSSkill.GetIdFromTypeId(skill.typeId), isLock = isSelect });
        }
    }

    private static void OnForgetClicked() => MessageBox.Show("是否遗忘功法", "确认", "取消", ForgetCallBack);

    private static void ForgetCallBack(byte result, object? param)
    {
        if (result == MessageBox.Confirmed && skill is not null)
        {
            GameApp.Instance.Send(new C2S_RemoveSkill { actorId = actor!.id, skillId = GSSkill.GetIdFromTypeId(skill.typeId) });
        }
    }
}
