/*
 * Checks the packed figures and effects that tables name. Check first gathers the distinct action
 * names of all skill actions, then holds each fighter against them and each effect against its end
 * times. Both loops draw their models from Find, which works lazily: it reports missing models and
 * pictures while the loop runs and passes on only assets that have a model.
 */
namespace Cangming.Checker.Assets;

/// <summary>Fighters can do what fights ask of them, and effects end.</summary>
static class ModelRules
{
    private static readonly string[] always = ["act_idle", "act_run", "act_die"];

    public static void Check(Content content, PackedContent packed)
    {
        var blows = content.Rows<SkillActionTmpl>().Select(action => action.action).Distinct().ToList();
        foreach (var (fighter, model) in Find(content, packed, Models.Fighters(content)))
        {
            // Union drops duplicates, so an action that is also in the fixed list is reported
            // once.
            foreach (var animation in always.Union(blows).Where(animation => !model.Animations.ContainsKey(animation)))
            {
                content.Report(fighter, $"the figure {fighter.File} must have the animation {animation}");
            }

            // An animation that is missing was reported above and is passed over here. Lengths of
            // exactly 0.8 and 1.2 are accepted.
            foreach (var blow in blows.Where(blow => model.Animations.TryGetValue(blow, out var length) && length is < 0.8 or > 1.2))
            {
                content.Report(fighter, $"the figure {fighter.File} must take 0.8 to 1.2 seconds for {blow}, not {model.Animations[blow]}");
            }
        }

        foreach (var (effect, model) in Find(content, packed, Models.Effects(content)))
        {
            if (!model.Animations.ContainsKey("act_effect"))
            {
                content.Report(effect, $"the effect {effect.File} must have the animation act_effect");
            }

            // Both times are 0 in a model that was made without them, so leaving them out is
            // reported too.
            if (model.Duration <= 0 || model.BindTargetTime <= 0)
            {
                content.Report(effect, $"the effect {effect.File} must have a duration and a bindTargetTime above 0, or it never ends");
            }
        }
    }

    private static IEnumerable<(Asset, PackedModel)> Find(Content content, PackedContent packed, IEnumerable<Asset> models)
    {
        // Rows often share a model; it is checked once, and reports go to the first row that names
        // it.
        foreach (var asset in models.DistinctBy(model => model.File))
        {
            var bundle = packed.Find(asset.Bundle);
            if (bundle?.Model is not { } model)
            {
                content.Report(asset, $"has no figure in art/{asset.Folder}");
                continue;
            }
            // A missing picture doesn't hold the model back: its animations are still checked.
            foreach (var picture in model.Pictures.Where(picture => !bundle.Pictures.ContainsKey(picture)))
            {
                content.Report(asset, $"{asset.File} has a part that shows {picture}, which is not there");
            }

            yield return (asset, model);
        }
    }
}
