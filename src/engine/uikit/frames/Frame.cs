using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Rendering;
using Cangming.Engine.Bundles;

namespace Cangming.Engine.UIKit;

/// <summary>Surrounds what it holds with a painted frame of the interface. Until that is loaded, its styles draw a plain one.</summary>
public class Frame : ContentControl, ICustomHitTest
{
    public static readonly StyledProperty<string?> KindProperty = AvaloniaProperty.Register<Frame, string?>(nameof(Kind));

    public static readonly StyledProperty<Sprite?> SpriteProperty = SpriteImage.SpriteProperty.AddOwner<Frame>();

    public static readonly StyledProperty<BoxShadow> ShadowProperty = AvaloniaProperty.Register<Frame, BoxShadow>(nameof(Shadow));

    private const string Atlas = "ui";

    private static readonly HashSet<string> missing = [];

    static Frame() => AffectsRender<Frame>(ShadowProperty);

    /// <summary>panel, title, note, slot, portrait or warning.</summary>
    public string? Kind
    {
        get => GetValue(KindProperty);
        set => SetValue(KindProperty, value);
    }

    public Sprite? Sprite
    {
        get => GetValue(SpriteProperty);
        private set => SetValue(SpriteProperty, value);
    }

    /// <summary>Thrown around it; never an inset one.</summary>
    public BoxShadow Shadow
    {
        get => GetValue(ShadowProperty);
        set => SetValue(ShadowProperty, value);
    }

    /// <summary>A picture of the interface by its name, or null.</summary>
    public static Sprite? Find(string? kind)
    {
        if (kind is null || !ABManager.HadInstance || !ABManager.Instance.ExistAB(Atlas))
        {
            return null;
        }

        var sprite = SpriteAtlasMgr.InitInstance().LoadSpriteAtlas(Atlas).atlas?.GetSprite(kind);
        if (sprite is null && missing.Add(kind))
        {
            Log.Error($"The interface has no picture \"{kind}\".");
        }

        return sprite;
    }

    public override void Render(DrawingContext context)
    {
        if (Shadow != default)
        {
            SoftShadow.Draw(context, new Rect(Bounds.Size), Shadow);
        }
    }

    /// <summary>The shadow takes no clicks.</summary>
    bool ICustomHitTest.HitTest(Point point) => false;

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ShowFrame();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == KindProperty)
        {
            ShowFrame();
        }
    }

    private void ShowFrame()
    {
        Sprite = Find(Kind);
        PseudoClasses.Set(":painted", Sprite is not null);
    }
}
