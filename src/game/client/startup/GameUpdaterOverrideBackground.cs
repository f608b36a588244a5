using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Game.Client;

/// <summary>Covers the first screen's picture with one that whoever hands out the program has laid beside it.</summary>
public sealed class GameUpdaterOverrideBackground : Panel
{
    private const string Picture = "nomla.png";

    public GameUpdaterOverrideBackground() => TryOverrideBackgroundImage();

    public SpriteImage? backgroundImage { get; private set; }

    public void TryOverrideBackgroundImage()
    {
        try
        {
            var sprite = Sprite.Of(Picture, Texture.Load(File.ReadAllBytes(Folders.InProgram(Picture))));
            if (backgroundImage is null)
            {
                Children.Add(backgroundImage = new SpriteImage { Stretch = Stretch.UniformToFill });
            }

            backgroundImage.Sprite = sprite;
        }
        catch (Exception error)
        {
            // Mostly there is none.
            Log.Info(error.Message);
        }
    }
}
