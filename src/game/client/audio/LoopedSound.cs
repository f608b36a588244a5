namespace Cangming.Game.Client;

/// <summary>A sound that goes on until it is stopped. Its clip is loaded when it is first wanted.</summary>
internal sealed class LoopedSound(string audioName)
{
    private readonly AudioSource source = new() { IsLooping = true };
    private bool isWanted;

    /// <summary>It is wanted, and its clip is there.</summary>
    public bool IsSounding { get; private set; }

    public void Start(double volume)
    {
        source.Volume = volume;
        isWanted = true;
        if (source.Clip is { } clip)
        {
            Sound(clip);
        }
        else
        {
            GameAudioManager.Load(audioName, Sound);
        }
    }

    public void Stop()
    {
        isWanted = IsSounding = false;
        source.Stop();
    }

    private void Sound(AudioClip clip)
    {
        source.Clip = clip;
        if (isWanted && !IsSounding)
        {
            IsSounding = true;
            source.Play();
        }
    }
}
