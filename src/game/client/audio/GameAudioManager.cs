using Cangming.Engine.Bundles;

namespace Cangming.Game.Client;

/// <summary>Plays the short sounds. A clip is loaded when it is first asked for, and kept.</summary>
public sealed class GameAudioManager
{
    private const double Silent = 0.01;

    private readonly Dictionary<string, AudioClip> audioClips = [];
    private readonly AudioSource uiAudioSource = new();

    public static GameAudioManager Instance { get; } = new();

    private static double Volume => PlayerSetting.Instance.audioEffectVolume * 0.01;

    public AudioClip? GetAudioClip(string audioName) => audioClips.GetValueOrDefault(audioName);

    public void PlayUIAudio(string? audioName)
    {
        if (string.IsNullOrEmpty(audioName) || Volume < Silent || !ABManager.HadInstance)
        {
            return;
        }

        if (GetAudioClip(audioName) is { } clip)
        {
            uiAudioSource.PlayOneShot(clip, Volume);
            return;
        }

        ABManager.Instance.Load("audio/" + audioName.ToLowerInvariant(), audioName, ABLoadType.AudioClip, (request, _) =>
        {
            if (request?.asset is AudioClip loaded)
            {
                audioClips[loaded.Name] = loaded;
                if (Volume >= Silent)
                {
                    uiAudioSource.PlayOneShot(loaded, Volume);
                }
            }
        });
    }
}
