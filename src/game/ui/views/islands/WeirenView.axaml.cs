using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The rules by which an island is staffed from the home island.</summary>
public sealed partial class WeirenView : GameView
{
    private IslandData? island;

    public WeirenView()
    {
        InitializeComponent();
        NeedsFrames = true;
        panel.CloseClicked += (_, _) => Close();
        hideBtn.Click += (_, _) => OnHideDispatchClicked();
        dispatchToggle.Click += (_, _) => OnAutoDispatchClicked(dispatchToggle.IsChecked == true);
        rootNode.FillNumbers(unit: "种");
        rootNode.Switched += SendChangeDispatchRoot;
        lvNumInputs = [.. lvNode.Children.OfType<NumberField>()];
        foreach (var (index, input) in lvNumInputs.Index())
        {
            input.Changed += num => GameApp.Instance.Send(new C2S_ChangeAutoDispatchlvNum { islandId = island!.id, index = index, num = (short)num });
        }
    }

    internal NumberField[] lvNumInputs { get; }

    public override bool OnBeforeOpen(object? param) => (island = param as IslandData) is not null;

    public override void OnOpend() => UpdateInfo();

    public void UpdateInfo()
    {
        islandDataPanel.SetData(island);
        homeTxt.IsVisible = island!.id == DataCache.Instance.playerForceData.homeCenterIslandId;
        dispatchToggle.IsChecked = island.isAutoDispatch;
        rootNode.Show(island.autoDispatchRootLimit);
        foreach (var (index, input) in lvNumInputs.Index())
        {
            input.Value = island.autoDispatchLvNum.ElementAtOrDefault(index);
            input.IsEnabled = index < island.autoDispatchLvNum.Count;
        }
    }

    public void OnAutoDispatchClicked(bool isSelect)
    {
        // The world dispatches at once, so it must know the number that is still being typed.
        SendChangeLvNum();
        GameApp.Instance.Send(new C2S_ChangeAutoDispatch { islandId = island!.id, auto = isSelect });
    }

    public void SendChangeDispatchRoot(int index, bool isSelect) =>
        GameApp.Instance.Send(new C2S_ChangeAutoDispatchRoot { islandId = island!.id, index = index, auto = isSelect });

    /// <summary>Sends the numbers that were changed and not sent yet.</summary>
    public void SendChangeLvNum() => Array.ForEach(lvNumInputs, it => it.Finish());

    public void OnHideDispatchClicked()
    {
        SendChangeLvNum();
        Close();
    }

    protected override void OnFrame()
    {
        if (island?.hostForce != DataCache.Instance.playerForceData.id)
        {
            Close();
        }
    }
}
