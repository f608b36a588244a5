namespace Cangming.Engine.Platform;

/// <summary>Plays a clip, over and over if it shall, and any number of short sounds beside it.</summary>
public sealed class AudioSource
{
    private AudioVoice? voice;
    private double target;
    private double perSecond;
    private Action? faded;

    public AudioClip? Clip { get; set; }

    public bool IsLooping { get; init; }

    /// <summary>From 0 to 1.</summary>
    public double Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            AudioDevice.With(voice, playing =>
            {
                playing.SetVolume(field);
                return true;
            });
        }
    } = 1;

    public bool IsPlaying => AudioDevice.With(voice, _ => true);

    /// <summary>Seconds into the clip.</summary>
    public double Position => AudioDevice.With(voice, playing => playing.Position);

    /// <summary>All that plays stands still meanwhile: a source that starts from another's position stays in time with it.</summary>
    public static void InTime(Action begin) => AudioDevice.InTime(begin);

    public void Play(double from = 0)
    {
        Stop();
        if (Clip is not null)
        {
            voice = AudioDevice.Play(Clip, IsLooping, Volume, from);
        }
    }

    public void Stop()
    {
        if (voice is not null)
        {
            AudioDevice.Stop(voice);
            voice = null;
        }
    }

    public void PlayOneShot(AudioClip clip, double volume) => AudioDevice.Play(clip, false, volume, 0);

    /// <summary>Brings the volume there over so many seconds. At 0 the clip goes on in silence.</summary>
    /// <param name="faded">Called when it is there, unless another change of volume came between.</param>
    public void FadeTo(double volume, double seconds, Action? faded = null)
    {
        this.faded = faded;
        target = Math.Clamp(volume, 0, 1);
        perSecond = Math.Abs(target - Volume) / Math.Max(seconds, 1e-3);
        FrameClock.Update -= Fade;
        FrameClock.Update += Fade;
    }

    private void Fade()
    {
        var step = perSecond * FrameClock.RealDelta;
        Volume = Volume < target ? Math.Min(target, Volume + step) : Math.Max(target, Volume - step);
        if (Volume == target)
        {
            FrameClock.Update -= Fade;
            faded?.Invoke();
        }
    }
}
