/*
 * Fills in the details of the selected piece. ShowPiece writes what both tabs have in common, then
 * UpdateSpiritInfo or UpdateUpgradeInfo fills the tab in front. Those two share nameBtn and
 * stateText, so each sets their visibility anew instead of relying on what the other left. The
 * texts come from template rows, and a missing row for the next step means that the piece can go
 * no further.
 */
using System.Globalization;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What is told of the selected piece. Without one, nothing of the last may stay.</summary>
partial class EquipView
{
    private const string NoPiece = "没有可炼养的法器。";

    /// <summary>
    /// The placeholders in describe take the stock of the cost items in the order of costItem: {0}
    /// is the first one's number. Without cost items the text is returned unformatted.
    /// </summary>
    private static string WithStock(string describe, int[] costItem) => costItem.Length == 0 ? describe
        : string.Format(CultureInfo.InvariantCulture, describe, [.. costItem.Select(it => (object)DataPool.Instance.GetForceItemNum(it))]);

    private IEnumerable<string> NeedsOf(EquipPromoteTmpl row)
    {
        if (EquipSpiritualTmpl.Find(row.equipLv) is { } spirit)
        {
            yield return $"器灵要到「{spirit.name}」";
        }

        // Without an Owner the list is the warehouse's, so the text speaks of giving the piece
        // away first.
        if (LifeProfessionInfo.Find(row.needLifeLv) is { } craft)
        {
            yield return Owner is null ? $"先赏给有{craft.name}技艺的人，才能进阶" : $"持有者要有{craft.name}的技艺";
        }
    }

    private void ShowPiece(ItemData? item, ItemTmpl? proto)
    {
        icon.IsVisible = proto is not null;
        nameText.Text = string.IsNullOrEmpty(item?.name) ? proto?.name : item.name;
        propText.Text = proto is null ? null : ItemPopupTextBuilder.BuildPropDesc(item, proto);
        if (proto is not null)
        {
            icon.SetIconId(proto.iconId);
            nameText.Foreground = ItemQuality.Of(proto);
        }
    }

    private void UpdateSpiritInfo(ItemData? item)
    {
        var hasSpirit = item?.spriteLv > 0;
        // A piece without a spirit has spriteLv 0 and so finds row 1, the level that waking it
        // would bring.
        var next = item is null ? null : EquipSpiritualTmpl.Find(item.spriteLv + 1);
        exp.IsVisible = nameBtn.IsVisible = stateText.IsVisible = developToggle.IsVisible = hasSpirit;
        no.IsVisible = item is not null && !hasSpirit;
        spiritBtn.IsVisible = !hasSpirit;
        spiritBtn.IsEnabled = next is not null;
        spiritText.Text = item is null ? NoPiece
            : next is null ? "器灵已到最高一级，再无可进。"
            : $"下一级「{next.name}」\n{WithStock(next.describe, next.costItem)}";
        developToggle.IsChecked = item?.spriteDevelop == true;
        if (item is not null && EquipSpiritualTmpl.Find(item.spriteLv) is { } level)
        {
            // The holder's gain is shared among the worn pieces being developed. The count is
            // above 0 only for a worn list, which has an Owner, so this test guards both the
            // division and the dereference.
            var bonus = item.spriteDevelop && spriteDevelopNum > 0 ? Owner!.attr.ElementAtOrDefault(AttrShowType.attr_sprite_exp) / spriteDevelopNum : 0;
            stateText.Text = level.name;
            expText.Text = $"{item.spriteExp}/{level.exp} +{bonus}";
            (expBar.Maximum, expBar.Value) = (level.exp, item.spriteExp);
        }
    }

    private void UpdateUpgradeInfo(ItemTmpl? proto)
    {
        var row = proto is null ? null : EquipPromoteTmpl.Find(proto.nextEquipId);
        nameBtn.IsVisible = false;
        stateText.IsVisible = proto is not null;
        stateText.Text = $"{proto?.colorLv}阶";
        upgradeText.Text = proto is null ? NoPiece : row is null ? "这件法器已到顶，不能再进阶。" : WithStock(row.describe1, row.costItem);
        nextText.Text = row?.describe2;
        needText.Text = row is null ? null : string.Join("；", NeedsOf(row));
        upgradeBtn.IsEnabled = row is not null;
    }
}
