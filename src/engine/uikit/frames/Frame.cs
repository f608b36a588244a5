using Avalonia;
using Avalonia.Controls;
using Cangming.Engine.Bundles;

namespace Cangming.Engine.UIKit;

/// <summary>Surrounds what it holds with a painted frame of the interface. Until that is loaded, its styles draw a plain one.</summary>
public class Frame : ContentControl
{
    public static readonly StyledProperty<string?> KindProperty = AvaloniaProperty.Register<Frame, string?>(nameof(Kind));

    public static readonly StyledProperty<Sprite?> SpriteProperty = SpriteImage.SpriteProperty.AddOwner<Frame>();

    private const string Atlas = "ui";

    private static readonly HashSet<string> missing = [];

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
