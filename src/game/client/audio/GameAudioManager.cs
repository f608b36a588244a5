using Avalonia;
using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;
using Cangming.Game.Display;

namespace Cangming.Game.Client;

/// <summary>Plays the short sounds. A clip is loaded when it is first asked for, and kept.</summary>
public sealed class GameAudioManager
{
    private const double Silent = 0.01;

    private readonly Dictionary<string, AudioClip> audioClips = [];
    private readonly Dictionary<string, Point> gameAudioPosCache = [];
    private readonly AudioSource uiAudioSource = new();

    public static GameAudioManager Instance { get; } = new();

    internal LoopedSound moveAudioSource { get; } = new("scene_move");

    internal LoopedSound lowHpAudioSource { get; } = new("scene_lowhp");

    private static double Volume => PlayerSetting.Instance.audioEffectVolume * 0.01;

    public AudioClip? GetAudioClip(string audioName) => audioClips.GetValueOrDefault(audioName);

    public void PlayUIAudio(string? audioName) => Play(audioName, _ => Volume);

    /// <summary>A sound at a place of the map.</summary>
    public void PlayGameAudio(string? audioName, Point position)
    {
        if (!string.IsNullOrEmpty(audioName))
        {
            gameAudioPosCache[audioName] = position;
            Play(audioName, name => Volume * Nearness(gameAudioPosCache[name]));
        }
    }

    public void StartMoveAudio() => SetLoop(moveAudioSource, true);

    public void StopMoveAudio() => SetLoop(moveAudioSource, false);

    public void PlayLowHpAudio(bool isPlay) => SetLoop(lowHpAudioSource, isPlay);

    internal static void Load(string audioName, Action<AudioClip> loaded) =>
        ABManager.Instance.Load("audio/" + audioName.ToLowerInvariant(), audioName, ABLoadType.AudioClip, (request, _) =>
        {
            if (request?.asset is AudioClip clip)
            {
                loaded(clip);
            }
        });

    /// <summary>Whole within half the height of what is in sight, then falling with the distance.</summary>
    private static double Nearness(Point position) => SceneManager.Current is { } scene && CTools.FindSceneMainCamera(scene) is { } camera
        ? Math.Min(1, camera.OrthographicSize / Point.Distance(position, camera.Position))
        : 1;

    private static void SetLoop(LoopedSound loop, bool isPlay)
    {
        if (!isPlay)
        {
            loop.Stop();
        }
        else if (Volume >= Silent)
        {
            loop.Start(Volume);
        }
    }

    private void Play(string? audioName, Func<string, double> volumeOf)
    {
        if (string.IsNullOrEmpty(audioName) || Volume < Silent || !ABManager.HadInstance)
        {
            return;
        }

        if (GetAudioClip(audioName) is { } known)
        {
            uiAudioSource.PlayOneShot(known, volumeOf(audioName));
            return;
        }

        Load(audioName, clip =>
        {
            audioClips[clip.Name] = clip;
            if (Volume >= Silent)
            {
                uiAudioSource.PlayOneShot(clip, volumeOf(audioName));
            }
        });
    }
}
