using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Media.TextFormatting;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>
/// An item as it lies in a bag, a shop or a hand: picture, number and name in the colour of its grade. It draws all of
/// it itself: a warehouse shows many at once.
/// </summary>
public class ItemShow : Control
{
    private const double SlotSize = 64;
    private const double IconGap = 5;
    private const double SpiritSize = 20;
    private const double NameSize = 14;
    private const double LeastNameSize = 13;
    private const double NameLine = 15;
    private const double NumberSize = 13;
    private const double NameGap = 3;

    private static readonly IBrush plate = new ImmutableSolidColorBrush(0xB0143836);
    private static readonly IBrush light = new ImmutableSolidColorBrush(0xFFF3EAD2);
    private static readonly Typeface typeface = new(FontFamily.Default);

    private Sprite? icon;
    private Sprite? spirit;
    private TextLayout? number;
    private (string Text, IBrush Brush) name = ("", light);

    internal TextLayout? NameLayout { get; private set; }

    public static Point NamePlace => new(0, SlotSize + NameGap);

    /// <summary>Shows an item or a stack; an empty place for null.</summary>
    public void Show(ItemData? item) => Show(item, ItemTmpl.Find(item?.itemTmplId ?? 0), item is { num: > 1 } ? item.num : 0);

    /// <summary>Shows so many of a kind; without a number when there is 0.</summary>
    public void Show(ItemTmpl? proto, int num) => Show(null, proto, num);

    public override void Render(DrawingContext context)
    {
        context.FillRectangle(Brushes.Transparent, new Rect(Bounds.Size));
        var density = Density.Of(this);
        var slot = new Rect((Bounds.Width - SlotSize) / 2, 0, SlotSize, SlotSize);
        Frame.Find("slot")?.DrawFrame(context, slot, density);
        icon?.Draw(context, slot.Deflate(IconGap), density);
        spirit?.Draw(context, new Rect(slot.Right - SpiritSize - 3, 3, SpiritSize, SpiritSize), density);
        if (number is not null)
        {
            var place = new Rect(slot.Right - number.Width - 12, slot.Bottom - number.Height - 4, number.Width + 8, number.Height);
            context.DrawRectangle(plate, null, place, 3, 3);
            number.Draw(context, place.Position + new Point(4, 0));
        }

        NameLayout?.Draw(context, NamePlace);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        var width = double.IsFinite(availableSize.Width) ? availableSize.Width : SlotSize + 24;
        return new Size(width, NamePlace.Y + (FitsOneLine(width) ? NameSize * 1.4 : NameLine * 2));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        // Long names are written a little smaller, and their grade in a line of its own.
        var size = name.Text.Length * NameSize < finalSize.Width ? NameSize : LeastNameSize;
        NameLayout = name.Text.Length == 0 ? null : new TextLayout(
            FitsOneLine(finalSize.Width) ? name.Text : BreakBeforeGrade(name.Text), typeface, size, name.Brush,
            TextAlignment.Center, TextWrapping.Wrap, maxWidth: Math.Max(finalSize.Width, 1), lineHeight: NameLine);
        return finalSize;
    }

    private static string BreakBeforeGrade(string text) => text.LastIndexOf('·') is > 0 and var dot ? $"{text[..dot]}\n{text[(dot + 1)..]}" : text;

    // A character is as wide as it is high.
    private bool FitsOneLine(double width) => name.Text.Length * LeastNameSize <= width;

    private void Show(ItemData? item, ItemTmpl? proto, int num)
    {
        icon = proto is null ? null : Find("item", proto.iconId);
        spirit = EquipSpiritualTmpl.Find(item?.spriteLv ?? 0) is { } row ? Find("spirit", row.spiritualState) : null;
        number = num > 0 ? new TextLayout($"{num}", typeface, NumberSize, light) : null;
        name = proto is null ? ("", light) : (ItemPopupTextBuilder.GetName(item, proto), ItemQuality.Of(proto));
        InvalidateMeasure();
        InvalidateVisual();
    }

    private static Sprite? Find(string iconType, int id) => SpriteAtlasMgr.InitInstance().GetSprite(IconImage.AtlasName(iconType), id);
}
