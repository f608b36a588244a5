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
            if (!SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO) || (device = Open()) == 0)
            {
                Log.Warning($"There is no sound: {SDL_GetError()}");
                new Thread(OpenLate) { IsBackground = true }.Start();
            }

            feeder = new Timer(_ => Feed(), null, 100, 100);

            // Without it SDL keeps to a headset that is gone, and stays silent when it comes back.
            FrameClock.Update += SDL_PumpEvents;
        }

        return feeder is not null;
    }

    private static SDL_AudioDeviceID Open() => SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);

    /// <summary>ALSA names a device even where there is none, and complains on the terminal when that is opened.</summary>
    private static bool IsPlugged()
    {
        using var devices = SDL_GetAudioPlaybackDevices();
        return devices?.Count > (SDL_GetCurrentAudioDriver() == "alsa" ? 1 : 0);
    }

    /// <summary>A headset may be plugged in late. One that is refused is tried again, every half minute in the end.</summary>
    private static void OpenLate()
    {
        SDL_AudioDeviceID opened = 0;
        for (var seconds = 1; opened == 0;)
        {
            Thread.Sleep(TimeSpan.FromSeconds(seconds));
            if (IsPlugged())
            {
                opened = Open();
                seconds = Math.Min(2 * seconds, 30);
            }
        }

        lock (gate)
        {
            device = opened;
            InTime(() => voices.ForEach(voice => voice.Bind(device)));
        }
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
