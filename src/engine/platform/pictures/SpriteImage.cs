using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Rendering;

namespace Cangming.Engine.Platform;

/// <summary>Shows a sprite, or nothing.</summary>
public class SpriteImage : Control, ICustomHitTest
{
    public static readonly StyledProperty<Sprite?> SpriteProperty = AvaloniaProperty.Register<SpriteImage, Sprite?>(nameof(Sprite));

    public static readonly StyledProperty<Stretch> StretchProperty =
        AvaloniaProperty.Register<SpriteImage, Stretch>(nameof(Stretch), Stretch.Uniform);

    public static readonly StyledProperty<Color> ColorProperty =
        AvaloniaProperty.Register<SpriteImage, Color>(nameof(Color), Colors.White);

    private Sprite? shown;

    static SpriteImage()
    {
        AffectsRender<SpriteImage>(SpriteProperty, StretchProperty, ColorProperty);
        AffectsMeasure<SpriteImage>(SpriteProperty, StretchProperty);
    }

    public Sprite? Sprite
    {
        get => GetValue(SpriteProperty);
        set => SetValue(SpriteProperty, value);
    }

    /// <summary>Fill stretches a sprite that has borders as a frame.</summary>
    public Stretch Stretch
    {
        get => GetValue(StretchProperty);
        set => SetValue(StretchProperty, value);
    }

    /// <summary>Multiplies the sprite's colours.</summary>
    public Color Color
    {
        get => GetValue(ColorProperty);
        set => SetValue(ColorProperty, value);
    }

    /// <summary>Above 0, the pointer passes through what is more transparent than this.</summary>
    public double alphaHitTestMinimumThreshold { get; set; }

    /// <summary>The sprite in its colour.</summary>
    protected Sprite? Shown => shown ??= Color == Colors.White ? Sprite : Sprite?.Tint(Color);

    public virtual bool HitTest(Point point)
    {
        if (Sprite is not { } sprite || !new Rect(Bounds.Size).Contains(point))
        {
            return false;
        }

        var place = PlaceOf(sprite);
        var onSprite = new Point((point.X - place.X) / place.Width * sprite.Size.Width, (point.Y - place.Y) / place.Height * sprite.Size.Height);
        return place.Contains(point) && (alphaHitTestMinimumThreshold <= 0 || sprite.IsOpaqueAt(onSprite, alphaHitTestMinimumThreshold));
    }

    public override void Render(DrawingContext context)
    {
        if (Shown is not { } sprite || Bounds.Width <= 0 || Bounds.Height <= 0)
        {
            return;
        }

        var density = Density.Of(this);
        if (Stretch == Stretch.Fill && sprite.Border != default)
        {
            sprite.DrawFrame(context, new Rect(Bounds.Size), density);
            return;
        }

        using (context.PushClip(new Rect(Bounds.Size)))
        {
            sprite.Draw(context, PlaceOf(sprite), density);
        }
    }

    /// <summary>A frame takes the size of what it surrounds.</summary>
    protected override Size MeasureOverride(Size availableSize) =>
        Sprite is { } sprite && sprite.Border == default ? Stretch.CalculateSize(availableSize, sprite.Size) : default;

    protected override Size ArrangeOverride(Size finalSize) => finalSize;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == SpriteProperty || change.Property == ColorProperty)
        {
            shown = null;
        }
    }

    private Rect PlaceOf(Sprite sprite) => new Rect(Bounds.Size).CenterRect(new Rect(sprite.Size * Stretch.CalculateScaling(Bounds.Size, sprite.Size)));
}
