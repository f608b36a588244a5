using Cangming.Game.Client;

namespace Cangming.Game.Display;

/// <summary>The sea's theme, and the one that joins it on an island.</summary>
partial class GameScene
{
    private readonly List<BackgroundMusic> backgroundMusic = [];

    public void EnableBackgroundMusic(BackgroundMusic.MusicAudioType type) => Enable(type, true);

    public void DisableBackgroundMusic(BackgroundMusic.MusicAudioType type) => Enable(type, false);

    public void SetBackgroundMusicVolume() => backgroundMusic.ForEach(it => it.SetVolume(PlayerSetting.Instance.musicEffectVolume));

    private void InitMusic()
    {
        backgroundMusic.Add(new BackgroundMusic(BackgroundMusic.MusicAudioType.sceneAudio, "music_sea", PlayTogether));
        backgroundMusic.Add(new BackgroundMusic(BackgroundMusic.MusicAudioType.buildingAudio, "music_island", PlayTogether));
        SetBackgroundMusicVolume();
        EnableBackgroundMusic(BackgroundMusic.MusicAudioType.sceneAudio);
        DetachedFromVisualTree += (_, _) => backgroundMusic.ForEach(it => it.Leave());
    }

    private void PlayTogether(BackgroundMusic music) =>
        AudioSource.InTime(() => music.Play(backgroundMusic.Where(it => it != music).Select(it => it.Position).DefaultIfEmpty().Max()));

    private void Enable(BackgroundMusic.MusicAudioType type, bool isOn) =>
        backgroundMusic.FindAll(it => it.audioType == type).ForEach(it => it.Enable(isOn));
}
