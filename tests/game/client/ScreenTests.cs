using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Cangming.Engine.Platform;
using Cangming.Game.Client;

namespace Cangming.Game.Tests.Client;

public class ScreenTests
{
    [Theory]
    [InlineData(1920, 1080, 2340, 1080, 2340, 1080)]
    [InlineData(1280, 720, 2340, 1080, 1560, 720)]
    [InlineData(1280, 720, 1600, 1200, 1280, 960)]
    [InlineData(1920, 1080, 1366, 768, 1366, 768)]
    public void A_resolution_takes_the_screens_proportions_and_never_exceeds_it(
        int width, int height, int screenWidth, int screenHeight, float fitWidth, float fitHeight) =>
        Assert.Equal((fitWidth, fitHeight), QualitySettingHelper.CalculatePerfectScreenSize(width, height, screenWidth, screenHeight));

    [AvaloniaFact]
    public void A_stored_level_is_clamped_and_applied_once()
    {
        var window = WindowTesting.Open(new Panel());
        Assert.False(QualitySettingHelper.TryLoadResolutionSetting());
        StoredSettings.Instance.SetInt("ResolutionLevel", 1);
        Assert.True(QualitySettingHelper.TryLoadResolutionSetting());
        Assert.Equal(640, window.Height);
        Assert.False(QualitySettingHelper.SetResolutionLevel(1, true));
        Assert.True(QualitySettingHelper.SetResolutionLevel(9, false));
        Assert.Equal((3, 640), (StoredSettings.Instance.GetInt("ResolutionLevel"), window.Height));

        Assert.False(QualitySettingHelper.SetQualityLevel(7, true));
        Assert.True(QualitySettingHelper.SetQualityLevel(0, true));
        Assert.Equal(0, QualitySettingHelper.GetQualityLevel());
        QualitySettingHelper.SetQualityLevel(1, true);
        window.Close();
    }

    [AvaloniaFact]
    public void With_fewer_lines_the_stage_still_fills_the_window()
    {
        var view = new Panel { Background = Brushes.Red };
        var window = WindowTesting.Open(view, 2560, 1440);
        ((DesignScale)window.Content!).MostLines = 720;

        Assert.Equal(Colors.Red, window.ColourAt(new Point(2550, 1430)));
        Assert.Equal(1, Density.Of(view), 0.001);
        window.Close();
    }

    [Theory]
    [InlineData(60, 40, 400)]
    [InlineData(60, 60, 600)]
    [InlineData(144, 40, 400)]
    [InlineData(60, 1, 10)]
    [InlineData(60, 0, 600)]
    [InlineData(30, 40, 300)]
    public void No_more_frames_are_run_than_are_wanted(int screenRate, int rate, int inTenSeconds)
    {
        var (pace, jitter, frames) = (new FramePace(), new Random(1), 0);
        for (var now = 100.0; now < 110; frames++)
        {
            // The window offers the next frame when the screen has shown this one.
            now += pace.Wait(now, rate);
            now = (Math.Floor(now * screenRate) + 1.01 + jitter.NextDouble() * 0.1) / screenRate;
        }

        Assert.InRange(frames, inTenSeconds - 1, inTenSeconds + 2);
    }

    [AvaloniaFact]
    public async Task A_loop_that_was_stopped_before_its_clip_came_stays_silent()
    {
        Photo.UseShippedBundles();
        PlayerSetting.Instance.ChangeAudioEffectVolume(100);
        var audio = GameAudioManager.Instance;
        audio.StartMoveAudio();
        audio.StopMoveAudio();
        audio.PlayLowHpAudio(true);
        await Frames.Until(() => audio.lowHpAudioSource.IsSounding && !Engine.Bundles.ABManager.Instance.IsLoading);

        Assert.False(audio.moveAudioSource.IsSounding);
        audio.PlayLowHpAudio(false);
        Assert.False(audio.lowHpAudioSource.IsSounding);
    }
}
