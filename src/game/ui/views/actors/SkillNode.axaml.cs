using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>A place for a skill: one that is known, one under study, or none yet, which a click fills from a book.</summary>
public sealed partial class SkillNode : LiveControl
{
    private ActorData? actor;
    private SkillData? skill;
    private int skillTypeId;

    public SkillNode()
    {
        InitializeComponent();
        open.Click += (_, _) => OnClicked();
        removeBtn.Click += (_, e) =>
        {
            e.Handled = true;
            OnRemoveClicked();
        };
    }

    private bool IsOwn => Household.Has(actor?.id ?? 0);

    /// <summary>Shows a skill that the person knows, or the one under study by its number, or neither.</summary>
    public void SetData(ActorData? actor, SkillData? skill, int id)
    {
        (this.actor, this.skill, skillTypeId) = (actor, skill, id);
        removeBtn.IsVisible = id > 0 && IsOwn;
        skillName.Text = SkillInfo.Find(skill?.typeId ?? id)?.name ?? "研习功法";
        skillName.Classes.Set("faint", skill is null && id <= 0);
        ToolTip.SetTip(open, skill is not null ? "练到了第几重，和往下一重的进度。点开看它的用处，定主修、兼修。"
            : id > 0 ? "每旬按悟性添进度，满了便学会。" : "从库里挑一本书来学。");
        stateText.Text = Describe();
        stateText.IsVisible = stateText.Text.Length > 0;
    }

    /// <summary>A place that is not the next to be filled stays blank.</summary>
    public void ShowSpare(bool isSpare)
    {
        (skillName.IsVisible, Opacity) = (!isSpare, isSpare ? 0.4 : 1);
        IsHitTestVisible = IsOwn || !isSpare;
    }

    /// <summary>The books in the family's warehouse from which a person may learn.</summary>
    public static List<ItemData> CheckItemList(ActorData? actor)
    {
        if (actor is null)
        {
            return [];
        }

        var pupil = new ActorPupil(actor);
        return [.. DataCache.Instance.playerForceData.items
            .Where(it => ItemTmpl.Find(it.itemTmplId) is { type: GSConstants.IT_Gongfu } book
                && SkillLearning.Check(book.skillId, pupil, actor.learnSkillTypeId > 0) == 0)
            .OrderByDescending(it => it.itemTmplId)];
    }

    private static int Percent(int exp, SkillInfo? goal) => goal is { skillExp: > 0 } ? (int)(exp * 100L / goal.skillExp) : 0;

    private string Describe()
    {
        if (skill is not null && SkillInfo.Find(skill.typeId) is { } row)
        {
            return SkillInfo.Find(row.nextSkillId) is { } next ? $"{row.lvtext}{Percent(skill.exp, next)}%" : row.lvtext;
        }

        return SkillInfo.Find(skillTypeId) is { } studied ? $"领悟中：{Percent(actor!.learnExp, studied)}%" : "";
    }

    private void OnClicked()
    {
        if (skill is not null)
        {
            SkillTipView.ShowData(actor!, skill);
        }
        else if (IsOwn && actor!.learnSkillTypeId > 0)
        {
            Tip.Show(StringConfig.GetValue("Skill_3"));
        }
        else if (IsOwn)
        {
            SelectItemView.SetData(CheckItemList(actor), OnSelectItemCallBack, actor);
            SelectItemView.SetTitle($"{actor!.name}研习哪一部");
            GameUI.Open<SelectItemView>();
        }
    }

    private static void OnSelectItemCallBack(byte result, object? context)
    {
        if (SelectItemView.selectItem is { } book && context is ActorData pupil)
        {
            GameApp.Instance.Send(new C2S_LearnSkill { actorId = pupil.id, itemId = book.id });
        }
    }

    private void OnRemoveClicked()
    {
        if (SkillInfo.Find(skillTypeId) is { } row)
        {
            MessageBox.Show($"是否确认遗忘{row.name}", "确认", "取消", OnRemoveCallback, row.id);
        }
    }

    private void OnRemoveCallback(byte result, object? param)
    {
        if (result == MessageBox.Confirmed && param is int skillId)
        {
            GameApp.Instance.Send(new C2S_RemoveSkill { actorId = actor!.id, skillId = skillId });
        }
    }
}
