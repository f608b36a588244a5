using SDL;
using static SDL.SDL3;

namespace Cangming.Engine.Platform;

/// <summary>The machine's sound. Without a device everything stays silent and goes on, until there is one.</summary>
internal static unsafe class AudioDevice
{
    /// <summary>
    /// Frames that wait at the device, some 90 ms. With SDL's own 1024 a busy machine is late now and then, and it crackles.
    /// Windows keeps to what it has.
    /// </summary>
    private const string FramesAhead = "4096";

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
            // What loops waits for a device. A short sound would come too late.
            if (!Start() || (device == 0 && !isLooping))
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

    /// <summary>The device stands still meanwhile. Opening a clip takes longer than many a device waits.</summary>
    public static void InTime(Action begin)
    {
        lock (gate)
        {
            SDL_PauseAudioDevice(device);
            try
            {
                begin();
            }
            finally
            {
                SDL_ResumeAudioDevice(device);
            }
        }
    }

    private static bool Start()
    {
        if (feeder is null && !IsMuted)
        {
            SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, FramesAhead);
            SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO);
            if (!Open())
            {
                Log.Warning($"There is no sound: {SDL_GetError()}");
            }

            feeder = new Timer(_ => Feed(), null, 100, 100);

            // Without it SDL keeps to a headset that is gone, and stays silent when it comes back.
            FrameClock.Update += SDL_PumpEvents;
        }

        return feeder is not null;
    }

    /// <summary>Opens the device once there is one. True when it has just been opened.</summary>
    private static bool Open()
    {
        SDL_AudioSpec format;
        if (isOpened || !SDL_GetAudioDeviceFormat(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null) || Interlocked.Exchange(ref isOpened, true))
        {
            return false;
        }

        device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        return device != 0;
    }

    private static void Feed()
    {
        // A headset may be plugged in late. Opening it takes a while, so nobody is locked out meanwhile.
        var isNew = Open();
        lock (gate)
        {
            if (isNew)
            {
                // What waited begins together, and so stays in time.
                InTime(() => voices.ForEach(voice => voice.Bind(device)));
            }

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
