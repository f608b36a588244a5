using SDL;
using static SDL.SDL3;

namespace Cangming.Engine.Platform;

/// <summary>The machine's sound. Without a device everything stays silent and goes on.</summary>
internal static unsafe class AudioDevice
{
    private static readonly Lock gate = new();
    private static readonly List<AudioVoice> voices = [];
    private static SDL_AudioDeviceID device;
    private static Timer? feeder;
    private static bool isOpened;

    /// <summary>Photographs and tests make no noise.</summary>
    public static bool IsMuted { get; set; }

    public static AudioVoice? Play(AudioClip clip, bool isLooping, double volume, double from)
    {
        lock (gate)
        {
            if (!Open())
            {
                return null;
            }

            var voice = new AudioVoice(device, clip, isLooping, volume, from);
            voices.Add(voice);
            return voice;
        }
    }

    /// <summary>Does something with a voice unless it has ended; gives the default then.</summary>
    public static T? With<T>(AudioVoice? voice, Func<AudioVoice, T> action)
    {
        lock (gate)
        {
            return voice is not null && voices.Contains(voice) ? action(voice) : default;
        }
    }

    public static void Stop(AudioVoice voice)
    {
        lock (gate)
        {
            if (voices.Remove(voice))
            {
                voice.End();
            }
        }
    }

    private static bool Open()
    {
        if (!isOpened && !IsMuted)
        {
            isOpened = true;
            if (SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
            {
                device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            }

            if (device == 0)
            {
                Log.Warning($"There is no sound: {SDL_GetError()}");
            }
            else
            {
                feeder = new Timer(_ => Feed(), null, 100, 100);
            }
        }

        return device != 0;
    }

    private static void Feed()
    {
        lock (gate)
        {
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                voices[i].Feed();
                if (voices[i].IsOver)
                {
                    voices[i].End();
                    voices.RemoveAt(i);
                }
            }
        }
    }
}
