using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>What the player can ask of the person shown.</summary>
partial class ActorDataPanel
{
    private const int LongestName = 7;
    private const int ExperienceAdvert = 5;

    /// <summary>There is no realm above theirs.</summary>
    internal static bool IsAtSummit(ActorData actor) => RoleState.Find(actor.realm + 1) is null;

    /// <summary>What a person still lacks for the next break-through; empty when nothing.</summary>
    internal static string DescribeMissing(ActorData actor)
    {
        if (RoleState.Find(actor.realm) is not { } row)
        {
            return "";
        }

        var text = "";
        if (row.needBuildingId > 0 && !DataPool.IshaveHighBuild(actor.islandId, row.needBuildingId) && BuildingInfo.Find(row.needBuildingId) is { } building)
        {
            text = $"(缺少{building.name})";
        }

        return row.needSkillId > 0 && !DataPool.IsHaveQualitySkill(actor, row.needSkillId) ? $"{text}(缺少{row.needSkillId}阶功法)" : text;
    }

    private void OnLvProbClicked()
    {
        if (Data is { } actor)
        {
            DescView.Show(DescribeMissing(actor));
        }
    }

    private void OnTalentClicked() => DescView.Show($"拥有{Data!.talent.Count - ShownTalents}个隐藏天赋");

    private void OnChangeNameClicked() => MessageInputBox.Show($"请输入要修改的名字，上限{LongestName}个字", "确定", "取消", OnChangeNameCallback, Data);

    private static void OnChangeNameCallback(byte result, string text, object? param)
    {
        if (result != MessageBox.Cancelled && param is ActorData actor && PlayerText.Check(text, LongestName) is { } name)
        {
            GameApp.Instance.Send(new C2S_ChangeName { actorId = actor.id, name = name });
        }
    }

    private void OnPlayAdVideoClicked()
    {
        if (Data is not { } actor || RoleState.Find(actor.realm) is not { } row)
        {
            return;
        }

        if (actor.adVideoBuffNum >= row.advertisingNum)
        {
            Tip.Show(IsAtSummit(actor) ? "修炼助益已经用完，往上也再没有境界了。" : "此境界的修炼助益已经用完，突破之后再来。");
        }
        else
        {
            MessageBox.Show(StringConfig.GetFormatValue("Tip_15", row.advertisingNum, actor.adVideoBuffNum), "确定", "取消", (result, _) =>
            {
                if (result == MessageBox.Confirmed)
                {
                    GameApp.Instance.PlayAdVideo(ExperienceAdvert, null, actor.id);
                }
            });
        }
    }
}
