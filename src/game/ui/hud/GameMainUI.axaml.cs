using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>The family and its leader, always in sight.</summary>
public sealed partial class GameMainUI : LiveControl, DataCache.IForceDataListener
{
    public GameMainUI() => InitializeComponent();

    public void RefreshDifficultyShow(int difficulty) => difficultyShow.SetState(difficulty);

    public void OnInited() => RefreshUI();

    public void OnUpdated(ForceData data)
    {
        if (data.CheckMaskFlag(ForceData._FLAG_ACTORLEADERID))
        {
            actorDataPanel.SetData(data.actorLeaderId);
        }
    }

    protected override void OnEnable()
    {
        DataCache.Instance.AddForceDataListener(this);
        RefreshUI();
    }

    protected override void OnDisable() => DataCache.Instance.RemoveForceDataListener(this);

    private void RefreshUI()
    {
        var family = DataCache.Instance.playerForceData;
        actorDataPanel.SetData(family.actorLeaderId);
        forceDataPanel.SetData(family);
    }
}
