using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Cangming.Game.Client;

/// <summary>With how many points the game is drawn, and how well. Both are remembered.</summary>
public static class QualitySettingHelper
{
    private const string ResolutionSetting = "ResolutionLevel";
    private const string QualitySetting = "QualityLevel";

    /// <summary>How pictures are smoothed, by level. Anything finer costs most of the frames.</summary>
    private static readonly BitmapInterpolationMode[] qualities = [BitmapInterpolationMode.None, BitmapInterpolationMode.LowQuality];

    private static int qualityLevel = qualities.Length - 1;

    /// <summary>Level 0 is the screen's own size.</summary>
    public static IReadOnlyList<(int Width, int Height)> ScreenResolutionSettings { get; } = [(-1, -1), (960, 640), (1280, 720), (1920, 1080)];

    /// <summary>-1 until it is set or asked for.</summary>
    public static int CurrentResolutionLevel { get; internal set; } = -1;

    // Under X11 no screen need be the primary one.
    private static PixelSize ScreenSize => GameWindow.Current?.Screens is { } screens && (screens.Primary ?? screens.All.FirstOrDefault()) is { } screen
        ? screen.Bounds.Size
        : new PixelSize((int)DesignScale.Width, (int)DesignScale.Height);

    /// <summary>False when it was that level already.</summary>
    public static bool SetResolutionLevel(int lev, bool apply)
    {
        lev = Math.Clamp(lev, 0, ScreenResolutionSettings.Count - 1);
        if (lev == CurrentResolutionLevel)
        {
            return false;
        }

        CurrentResolutionLevel = lev;
        StoredSettings.Instance.SetInt(ResolutionSetting, lev);
        if (apply)
        {
            AdjustScreenResolution(ScreenResolutionSettings[lev].Width, ScreenResolutionSettings[lev].Height);
        }

        return true;
    }

    /// <summary>Without a choice, the level nearest to the screen; the later of two.</summary>
    public static int GetResolutionLevel()
    {
        if (CurrentResolutionLevel == -1)
        {
            var screen = ScreenSize;
            CurrentResolutionLevel = ScreenResolutionSettings.Index().Reverse()
                .MinBy(it => Math.Pow(it.Item.Width - screen.Width, 2) + Math.Pow(it.Item.Height - screen.Height, 2)).Index;
        }

        return CurrentResolutionLevel;
    }

    public static bool TryLoadResolutionSetting() => TryLoad(ResolutionSetting, SetResolutionLevel);

    /// <summary>False when it is that level already.</summary>
    public static bool SetQualityLevel(int lev, bool apply)
    {
        lev = Math.Clamp(lev, 0, qualities.Length - 1);
        if (lev == qualityLevel)
        {
            return false;
        }

        StoredSettings.Instance.SetInt(QualitySetting, lev);
        if (apply)
        {
            qualityLevel = lev;
            if (GameWindow.Current is { } window)
            {
                RenderOptions.SetBitmapInterpolationMode(window, qualities[lev]);
            }
        }

        return true;
    }

    public static int GetQualityLevel() => qualityLevel;

    public static bool TryLoadQualitySetting() => TryLoad(QualitySetting, SetQualityLevel);

    /// <summary>A window gets that size; the full screen is drawn in it and stretched. A negative length is the screen's.</summary>
    public static void AdjustScreenResolution(int designWidth, int designHeight)
    {
        if (GameWindow.Current is not { Content: DesignScale stage } window)
        {
            return;
        }

        var screen = ScreenSize;
        var (width, height) = CalculatePerfectScreenSize(
            designWidth < 0 ? screen.Width : designWidth, designHeight < 0 ? screen.Height : designHeight, screen.Width, screen.Height);
        var size = new PixelSize((int)width, (int)height);
        stage.MostLines = size == screen ? null : size.Height;
        if (size != screen && window.WindowState != WindowState.FullScreen)
        {
            (window.Width, window.Height) = size.ToSize(window.RenderScaling);
            window.FitScreen();
        }
    }

    /// <summary>The size in the screen's proportions, and never more than the screen has.</summary>
    public static (float Width, float Height) CalculatePerfectScreenSize(float designWidth, float designHeight, float scr_w, float scr_h)
    {
        var ratio = scr_w / scr_h;
        if (designWidth / designHeight < ratio)
        {
            designWidth = MathF.Floor(ratio * designHeight);
        }
        else if (designWidth / designHeight > ratio)
        {
            designHeight = MathF.Floor(designWidth / ratio);
        }

        return designWidth / scr_w < 1 ? (designWidth, designHeight) : (scr_w, scr_h);
    }

    private static bool TryLoad(string setting, Func<int, bool, bool> set)
    {
        var level = StoredSettings.Instance.GetInt(setting, -1);
        if (level >= 0)
        {
            set(level, true);
        }

        return level >= 0;
    }
}
