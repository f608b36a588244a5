using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The servers of one zone.</summary>
public sealed partial class ServerListView : LiveControl
{
    private string? InitSelectAreaName;
    private bool isStarted;

    public ServerListView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => CloseView();
    }

    public string? SelectAreaName { get; private set; }

    public void InitView()
    {
        if (CustomServerlistData.Instance is { } servers)
        {
            var names = servers.GetShowZoneNameList();
            InitSelectAreaName = names.LastOrDefault();
            areaList.SetItems(names);
        }
    }

    public void SetSelectArea(string? areaName)
    {
        SelectAreaName = areaName;
        areaList.RebindItemsControl();
        RefreshServList();
    }

    public void RefreshServList()
    {
        if (CustomServerlistData.Instance?.GetZone(SelectAreaName) is { } zone)
        {
            servList.SetItems(zone.servs);
        }
    }

    public void CloseView() => IsVisible = false;

    protected override void OnEnable()
    {
        if (!isStarted)
        {
            isStarted = true;
            if (SelectAreaName is null && InitSelectAreaName is not null)
            {
                SetSelectArea(InitSelectAreaName);
            }

            servList.SetScrollPosition(0, 0);
        }
    }
}
