using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the player sets for good, how fast the world runs, and the ways out of it.</summary>
public sealed partial class SetView : GameView
{
    private const int AccelerationAdvert = 3;

    private readonly ChoiceButton[] autoSaveRecordTimeOptions;

    public SetView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        autoSaveRecordTimeOptions = [.. autoSaveRecordTime.Children.OfType<ChoiceButton>().Where(it => it != neverSave)];

        // Clicks alone: what is shown when the view opens changes nothing.
        musicSwitch.Click += (_, _) => OnMusicSwitchChanged(musicSwitch.IsChecked == true);
        audioSwitch.Click += (_, _) => OnAudioSwitchChanged(audioSwitch.IsChecked == true);
        foreach (var option in autoSaveRecordTimeOptions.Append(neverSave))
        {
            option.Click += (_, _) => GameApp.Instance.SetAutoSaveRecordTimeIndex(Array.IndexOf(autoSaveRecordTimeOptions, option));
        }

        questSwitch.Click += (_, _) => OnQuestSwitchChanged(questSwitch.IsChecked == true);
        equipSwitch.Click += (_, _) => OnEquipSwitchChanged(equipSwitch.IsChecked == true);
        screenSwitch.Click += (_, _) => FullScreen.Toggle();
        foreach (var item in AccelerationItems)
        {
            item.Click += (_, _) => item.OnSelectChanged(true);
        }

        addAccelerationBtn.Click += (_, _) => OnAddSuperAccelerationClicked();
        saveBtn.Click += (_, _) => OnSaveRecordClicked();
        loginBtn.Click += (_, _) => OnGotoLogin();
        restartBtn.Click += (_, _) => OnRestartGameClicked();
        NeedsFrames = true;
    }

    private IEnumerable<SetViewAccelerationItem> AccelerationItems => accelerationSelect.Children.OfType<SetViewAccelerationItem>();

    public override void OnOpend()
    {
        var setting = PlayerSetting.Instance;
        musicSwitch.IsChecked = setting.musicEffectVolume != 0;
        audioSwitch.IsChecked = setting.audioEffectVolume != 0;
        questSwitch.IsChecked = setting.showQuest;
        equipSwitch.IsChecked = DataCache.Instance.playerForceData.autoEquip;
        SetAutoSaveRecordTimeSelect(GameApp.Instance.GetAutoSaveRecordTimeIndex());
        SetSelectAcceleration(GameApp.Instance.GetCurrentCustomGSWorldAccelerationSpeed());
    }

    public static void OnMusicSwitchChanged(bool isOn) => PlayerSetting.Instance.ChangeMusicEffectVolume(Volume(isOn));

    public static void OnAudioSwitchChanged(bool isOn) => PlayerSetting.Instance.ChangeAudioEffectVolume(Volume(isOn));

    public static void OnQuestSwitchChanged(bool isOn)
    {
        PlayerSetting.Instance.ChangeShowQuest(isOn);
        DataCache.Instance.ShowQuest();
        GameUI.Instance?.ShowQuest();
    }

    public static void OnEquipSwitchChanged(bool isOn) => GameApp.Instance.Send(new C2S_ActorChangeAutoEquip { actorId = 0, auto = isOn });

    /// <summary>-1 for no automatic saves.</summary>
    public int GetAutoSaveRecordTimeSelect() => Array.FindIndex(autoSaveRecordTimeOptions, it => it.IsChecked == true);

    public void SetAutoSaveRecordTimeSelect(int index) =>
        (autoSaveRecordTimeOptions.ElementAtOrDefault(index) ?? neverSave).IsChecked = true;

    /// <summary>0 when no speed is pressed.</summary>
    public float GetSelectAcceleration() => AccelerationItems.FirstOrDefault(it => it.IsChecked == true)?.AccelerationValue ?? 0;

    public void SetSelectAcceleration(float value)
    {
        foreach (var item in AccelerationItems)
        {
            item.ShowSpeed(value);
        }
    }

    public static void OnAccelerationSelectChanged(SetViewAccelerationItem item)
    {
        const int Little = 600;
        GameApp.Instance.SetCurrentCustomGSWorldAccelerationSpeed(item.AccelerationValue);
        if (item.AccelerationValue > GAMECFG.Instance.normalAccelerationMultiple
            && GameApp.Instance.GetCurrentCustomGSWorldSuperAccelerationLastTime() < Little)
        {
            MessageBox.Show("你的超级加速时间已不足,是否观看广告获得一小时加速时间", "确定", "取消", (answer, _) =>
            {
                if (answer == MessageBox.Confirmed)
                {
                    OnAddSuperAccelerationClicked();
                }
            });
        }
    }

    public static void OnAddSuperAccelerationClicked() => GameApp.Instance.PlayAdVideo(AccelerationAdvert, null, 0);

    protected override void OnFrame()
    {
        // F11 and the system change it too.
        screenSwitch.IsChecked = FullScreen.IsOn;
        var left = SuperAccelerationTimeLabel.GetShowTimeText(GameApp.Instance.GetCurrentCustomGSWorldSuperAccelerationLastTime());
        accelerationText.Text = left.Length > 0 ? $"十倍还能用{left}，重新开始便作废" : "只有十倍要耗加速时间";
    }

    private static byte Volume(bool isOn) => isOn ? (byte)100 : (byte)0;
}
