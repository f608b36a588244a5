using Avalonia.Controls;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The pill that a person carries for the next break-through, and how much it will add to the chances.</summary>
public sealed class ActorPillLabel : TextBlock, ActorDataAttrEntry
{
    private const int Certain = 10000;

    protected override Type StyleKeyOverride => typeof(TextBlock);

    public long GetListenDataFieldsMask() => 1L << ActorData._FLAG_ATTR | 1L << ActorData._FLAG_REALM;

    public void Show(ActorData? data) => Text = data is null ? "" : Describe(data);

    // As the world chooses it: the first that is meant for the occasion and suits the realm.
    private static string Describe(ActorData actor)
    {
        var missing = Certain - actor.attr.ElementAtOrDefault(AttrShowType.attr_level_prob);
        foreach (var item in actor.items)
        {
            if (ItemTmpl.Find(item.itemTmplId) is { autoUesType: GSActor.kAutoUseTypeBreakBefore, state: [var lowest, var highest, ..] } pill
                && actor.realm >= lowest && actor.realm <= highest)
            {
                var gain = Math.Min(GetGain(pill) * Math.Min(pill.autoUesItemNum, item.num), missing);
                return gain > 0 ? $"{pill.name} +{gain / 100}%" : "";
            }
        }

        return "";
    }

    private static int GetGain(ItemTmpl pill) =>
        RoleAttributeUp.Find(BuffInfo.Find(pill.buffId)?.continuousAttribute ?? 0) is { } row
            ? row.attributeType.Zip(row.attributeValue).Where(it => it.First == AttrShowType.attr_level_prob).Sum(it => it.Second)
            : 0;
}
