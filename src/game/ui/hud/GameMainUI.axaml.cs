using Avalonia.LogicalTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>The family and its leader. It listens for as long as it is in the window, shown or not.</summary>
public sealed partial class GameMainUI : LiveControl, DataCache.IForceDataListener
{
    public GameMainUI() => InitializeComponent();

    public void RefreshDifficultyShow() => difficultyShow.RefreshStateImage();

    public void RefreshUI()
    {
        var family = DataCache.Instance.playerForceData;
        actorDataPanel.SetData(family.actorLeaderId);
        forceDataPanel.SetData(family);
        RefreshDifficultyShow();
    }

    public void OnInited() => RefreshUI();

    // The force panel listens by itself.
    public void OnUpdated(ForceData data)
    {
        if (data.CheckMaskFlag(ForceData._FLAG_ACTORLEADERID))
        {
            actorDataPanel.SetData(data.actorLeaderId);
        }
    }

    public void AddDataListener() => DataCache.Instance.AddForceDataListener(this);

    public void RemoveDataListener() => DataCache.Instance.RemoveForceDataListener(this);

    protected override void OnEnable() => RefreshUI();

    protected override void OnAttachedToLogicalTree(LogicalTreeAttachmentEventArgs e)
    {
        base.OnAttachedToLogicalTree(e);
        AddDataListener();
    }

    protected override void OnDetachedFromLogicalTree(LogicalTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromLogicalTree(e);
        RemoveDataListener();
    }
}
