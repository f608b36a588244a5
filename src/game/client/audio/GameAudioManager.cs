/*
 * Plays one-shot sounds for the interface and the map, and starts and stops two loops. One-shots
 * pass through Play, which uses a kept clip or loads it first, so a sound may start well after it
 * was asked for. For that reason volume, position and the opening and closing times are looked at
 * again when the clip is there. The loops keep their own clips in LoopedSound and share only Load
 * and the volume.
 */
using Avalonia;
using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;
using Cangming.Game.Display;

namespace Cangming.Game.Client;

/// <summary>Plays the short sounds. A clip is loaded when it is first asked for, and kept.</summary>
public sealed class GameAudioManager
{
    /// <summary>
    /// The lowest volume that still counts as sound: a setting of 1 gives 0.01 and is played, 0 is
    /// not.
    /// </summary>
    private const double Silent = 0.01;
    private const string Opening = "view_open";
    private const string Closing = "view_close";

    /// <summary>Seconds in which equal sounds would only add up to a loud one.</summary>
    private const double Moment = 0.08;

    private readonly Dictionary<string, AudioClip> audioClips = [];
    /// <summary>
    /// The latest place asked for, by sound name.
    /// </summary>
    private readonly Dictionary<string, Point> gameAudioPosCache = [];
    /// <summary>
    /// When each interface sound was last let through, by name, even if it was then too quiet to
    /// play.
    /// </summary>
    private readonly Dictionary<string, double> begun = [];
    private readonly AudioSource uiAudioSource = new();
    /// <summary>
    /// Closing has a source of its own, so that it can be stopped without cutting the sounds that
    /// share uiAudioSource.
    /// </summary>
    private AudioSource? closingAudioSource;

    public static GameAudioManager Instance { get; } = new();

    internal LoopedSound moveAudioSource { get; } = new("scene_move");

    internal LoopedSound lowHpAudioSource { get; } = new("scene_lowhp");

    private static double Volume => PlayerSetting.Instance.audioEffectVolume * 0.01;

    /// <summary>
    /// Null until the clip has been loaded by Play; asking here does not load it.
    /// </summary>
    public AudioClip? GetAudioClip(string audioName) => audioClips.GetValueOrDefault(audioName);

    /// <summary>Once in a moment, and where a view opens, none is heard closing.</summary>
    public void PlayUIAudio(string? audioName)
    {
        // A dropped repeat does not renew the time: of requests at 0, 0.05 and 0.09 seconds the
        // first and third pass.
        if (string.IsNullOrEmpty(audioName) || HasJustBegun(audioName))
        {
            return;
        }

        begun[audioName] = FrameClock.Now;
        // Covers a closing that came first: asked at 0 and already heard, it is cut by an opening
        // at 0.05. The check inside the callback below covers an opening that came first, or one
        // that arrived while the closing clip was loading.
        if (audioName == Opening && HasJustBegun(Closing))
        {
            closingAudioSource?.Stop();
        }

        Play(audioName, clip =>
        {
            if (audioName != Closing)
            {
                uiAudioSource.PlayOneShot(clip, Volume);
            }
            else if (!HasJustBegun(Opening))
            {
                closingAudioSource = new AudioSource { Clip = clip, Volume = Volume };
                closingAudioSource.Play();
            }
        });
    }

    /// <summary>A sound at a place of the map.</summary>
    public void PlayGameAudio(string? audioName, Point position)
    {
        if (!string.IsNullOrEmpty(audioName))
        {
            gameAudioPosCache[audioName] = position;
            // The place is read when the sound starts, so requests that waited for the same clip
            // are all heard from the newest place. With a camera size of 5, a sound 10 away plays
            // at half volume and one 2.5 away at full; without a scene or camera it is full.
            Play(audioName, clip => uiAudioSource.PlayOneShot(clip, Volume * Nearness(gameAudioPosCache[audioName])));
        }
    }

    public void StartMoveAudio() => SetLoop(moveAudioSource, true);

    public void StopMoveAudio() => SetLoop(moveAudioSource, false);

    public void PlayLowHpAudio(bool isPlay) => SetLoop(lowHpAudioSource, isPlay);

    /// <summary>
    /// The bundle path is in lower case while the asset keeps its name as given. When no clip
    /// comes, the callback is not called, so nothing is kept and a later request tries again.
    /// </summary>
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

    /// <summary>
    /// Stopping works at any volume. A start while muted is dropped, so turning the volume up later
    /// does not bring the loop back until it is asked for again. Starting a loop that already
    /// sounds only changes its volume.
    /// </summary>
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

    private bool HasJustBegun(string audioName) => begun.TryGetValue(audioName, out var time) && FrameClock.Now - time < Moment;

    private void Play(string audioName, Action<AudioClip> sound)
    {
        // Applies to kept clips too, and spares loading a clip that nobody would hear.
        if (Volume < Silent || !ABManager.HadInstance)
        {
            return;
        }

        if (GetAudioClip(audioName) is { } known)
        {
            sound(known);
            return;
        }

        Load(audioName, clip =>
        {
            // Kept under the clip's own name, so GetAudioClip finds it only if that equals the
            // name asked for.
            audioClips[clip.Name] = clip;
            // The player may have muted the sound while the clip was loading.
            if (Volume >= Silent)
            {
                sound(clip);
            }
        });
    }
}
