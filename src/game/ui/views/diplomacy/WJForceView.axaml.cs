using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The forces around, from the world's answer to each opening.</summary>
public sealed partial class WJForceView : GameView, DataPool.INamesListener
{
    public WJForceView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
    }

    public override bool OnBeforeOpen(object? param)
    {
        GameApp.Instance.RequestForceFriendShipData();
        return true;
    }

    public override void OnOpend() => actorList.SetScrollPosition(0, 1);

    public void SetData(ForceFriendShip data)
    {
        actorList.SetItems(data.data);
        emptyTxt.IsVisible = data.data.Count == 0;
    }

    void DataPool.INamesListener.OnNamesArrived() => actorList.RebindItemsControl();
}
