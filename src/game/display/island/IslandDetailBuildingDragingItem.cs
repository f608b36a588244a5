using Avalonia;
using Avalonia.Controls;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>The building that is being placed: it snaps to cells, can be dragged on, and waits for a yes or a no.</summary>
public sealed partial class IslandDetailBuildingDragingItem : Node
{
    /// <summary>The step of the guidance that a building dropped on free ground ends.</summary>
    public const string GuidanceStep = "build-2";

    private static readonly Size defaultSize = new(100, 100);

    private readonly IslandDetailBuildingPanel mBuildingPanel;
    private readonly PictureNode showImage;
    private readonly IslandDetailBuildingDragingItemExtend extend;
    private Point extendOffset;
    private Point beginDragPosition;

    public IslandDetailBuildingDragingItem(IslandDetailBuildingPanel panel)
    {
        mBuildingPanel = panel;
        IsTouchable = true;
        showImage = Add(new PictureNode());
        extend = Add(new IslandDetailBuildingDragingItemExtend(this) { IsTouchable = true });
    }

    /// <summary>Its price, and what it covers, have changed.</summary>
    public event Action? Changed;

    /// <summary>Holds the buttons for yes and no.</summary>
    public Control? btnPanel { get; set; }

    public BuildingInfo? buildingData { get; private set; }

    public bool IsBlocked => Grid.IsAreaExistBlock(Position, buildingData!.width, buildingData.height);

    /// <summary>Its area is being made larger or smaller.</summary>
    public bool IsPulled => extend.IsPulled;

    public override Rect Extent => showImage.Extent;

    private StaggeredBlockData Grid => mBuildingPanel.blockData!;

    private GridCell Bottom => Grid.GetLeftBottomGrid(Position, buildingData!.width, buildingData.height);

    private GridCell Top => Grid.LocateGrid(Position + extendOffset);

    /// <summary>Takes a building from the list. Points are those of the view over the panel.</summary>
    public void OnShow(BuildingInfo buildingInfo, Sprite? sprite, Point screenPoint)
    {
        buildingData = buildingInfo;
        IsActive = true;
        SetShowImage(sprite, sprite?.Size ?? defaultSize);
        extendOffset = default;
        extend.ResetToInitPosition();
        SetPosition(mBuildingPanel.ToPanel(screenPoint));
        HideButtonPanel();
    }

    public void OnMove(Point screenPoint) => SetPosition(mBuildingPanel.ToPanel(screenPoint));

    public void OnStop(Point screenPoint)
    {
        SetPosition(mBuildingPanel.ToPanel(screenPoint));
        if (IsActive && GameUI.Instance?.forceGuidancePanel is { CurrentStepKey: GuidanceStep } guidance)
        {
            if (IsBlocked)
            {
                MessageBox.Show(NoRoom);
                Hide();
                return;
            }

            guidance.TryFinishCurrentStep(GuidanceStep);
        }

        ShowButtonPanel();
    }

    public override void OnBeginDrag(PointerEventData data)
    {
        beginDragPosition = Position;
        HideButtonPanel();
    }

    public override void OnDrag(PointerEventData data) =>
        SetPosition(beginDragPosition + mBuildingPanel.ToPanel(data.Position) - mBuildingPanel.ToPanel(data.PressPosition));

    public override void OnEndDrag(PointerEventData data) => ShowButtonPanel();

    public void SetPosition(Point p)
    {
        Position = Grid.GetGridCenterPosition(p, buildingData!.width, buildingData.height);

        // The cells that are in the way lie below the picture.
        showImage.Opacity = IsBlocked ? 0.35 : 0.85;
        RefreshShowBlock();
    }

    public void SetExtendOffset(Point v)
    {
        if (v != extendOffset)
        {
            extendOffset = v;
            RefreshShowBlock();
        }
    }

    /// <summary>Fields are laid out over an area.</summary>
    public bool IsNeedShowExtend() => buildingData is { width: 1, height: 1, id: >= 7000 and < 7100 };

    public void Hide()
    {
        IsActive = false;
        HideButtonPanel();
        mBuildingPanel.blockDraw.ClearShowBlockData();
    }

    public void OnCancelClicked() => Hide();

    internal Point ToPanel(Point viewPoint) => mBuildingPanel.ToPanel(viewPoint);

    private void SetShowImage(Sprite? sprite, Size spriteSize) => (showImage.Sprite, showImage.Size) = (sprite, spriteSize);

    private void RefreshShowBlock()
    {
        // A drag goes on after Escape has put the building away.
        if (!IsActive)
        {
            return;
        }

        if (IsNeedShowExtend())
        {
            mBuildingPanel.blockDraw.ShowBlockData(Bottom, Top);
        }
        else
        {
            mBuildingPanel.blockDraw.ShowBlockData(Position, buildingData!.width, buildingData.height);
        }

        Changed?.Invoke();
    }

    private void ShowButtonPanel()
    {
        btnPanel?.IsVisible = IsActive;
        extend.IsActive = IsNeedShowExtend();
    }

    private void HideButtonPanel()
    {
        btnPanel?.IsVisible = false;
        extend.IsActive = false;
    }
}
