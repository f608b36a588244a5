using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Journeys;

/// <summary>Quests of later years, done by whoever follows the one finger in sight.</summary>
public class LaterQuestsTests
{
    [AvaloniaTheory]
    [InlineData(23, "home build page-1 kind-9 built-9 workers produce")]
    [InlineData(95, "home build page-3 kind-14 built-14 workers")]
    [InlineData(108, "home build page-2 kind-22 built-22 workers")]
    [InlineData(139, "home build page-3 kind-24 built-24 workers")]
    public async Task One_finger_after_the_other_leads_to_the_end(short id, string expected)
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        Estate.Change((family, _) =>
        {
            family.curQuest.Clear();
            family.AcceptQuest(id);
        });
        await window.Until(() => DataCache.Instance.quest!.id == id);
        GameUI.Instance!.OnQuestClicked();
        await window.Until(() => window.Find<QuestView>() is not null);
        window.Click("前往");

        foreach (var key in expected.Split(' '))
        {
            await window.Until(() => Fingers() == key);
            window.Click(OptionalGuidancePanel.FindGuidanceItem(key)!);
            if (key.StartsWith("kind-"))
            {
                Frames.Pass();
                window.Click("建造");
            }
        }

        var row = QuestTmpl.Find(id)!;
        if (expected.EndsWith("produce"))
        {
            await estate.Pick<MakingItemInfo>(it => it.id == row.parameter);
            window.Click("就做这个");
        }

        await window.Until(() => DataCache.Instance.quest!.num >= row.number && Fingers() == "");

        string Fingers() => string.Join(' ', window.GetVisualDescendants().OfType<OptionalGuidanceItem>()
            .Where(static it => it.GetVisualDescendants().OfType<GuidanceFinger>().Any(static finger => finger.IsEffectivelyVisible))
            .Select(static it => it.guidanceStepKey));
    }
}
