using Cangming.Engine.Bundles;

namespace Cangming.Game.Client;

/// <summary>One of the themes of a world, which play together.</summary>
public sealed class BackgroundMusic
{
    public enum MusicAudioType
    {
        sceneAudio,
        buildingAudio,
        battleAudio,
    }

    private const double FadeTime = 1.5;
    private const double LeaveTime = 0.5;

    private readonly AudioSource mAudioSource = new() { IsLooping = true, Volume = 0 };
    private double volume;
    private bool isOn;
    private bool isLeft;

    public BackgroundMusic(MusicAudioType audioType, string clip, Action<BackgroundMusic> loaded)
    {
        this.audioType = audioType;
        ABManager.Instance.Load("audio/" + clip, clip, ABLoadType.AudioClip, (request, _) =>
        {
            mAudioSource.Clip = request?.asset as AudioClip;
            loaded(this);
        });
    }

    public MusicAudioType audioType { get; }

    public double Position => mAudioSource.Position;

    /// <summary>From 0 to 100.</summary>
    public void SetVolume(byte volume)
    {
        this.volume = volume * 0.01;
        Fade();
    }

    public void Play(double from)
    {
        if (!isLeft)
        {
            mAudioSource.Play(from);
        }
    }

    /// <summary>Dies away and ends, for good: cut in mid-wave it would click.</summary>
    public void Leave()
    {
        isLeft = true;
        mAudioSource.FadeTo(0, LeaveTime, mAudioSource.Stop);
    }

    /// <summary>Lets it be heard, or not: it plays on in silence, in time with the others.</summary>
    public void Enable(bool isOn)
    {
        this.isOn = isOn;
        Fade();
    }

    private void Fade() => mAudioSource.FadeTo(isOn ? volume : 0, FadeTime);
}
