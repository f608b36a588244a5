using Avalonia;

namespace Cangming.Game.Display;

/// <summary>From how near one looks. At the smallest scale the island still fills the view.</summary>
partial class IslandDetailBuildingPanel
{
    private const float SmallestZoom = 0.1f;
    private const float FirstZoom = 0.72f;

    private float preChangedZoomValue;
    private float zoom = FirstZoom;

    public float maxZoom => 1;

    public float minZoom { get; private set; } = 0.3f;

    private Size ViewPortSize => view.Camera.ViewSize;

    /// <summary>From 0, the whole island, to 1.</summary>
    public void SetZoomValue(float v) => Zoom(minZoom + (maxZoom - minZoom) * Math.Clamp(v, 0, 1));

    public void ChangeZoomValue(float v)
    {
        // The first step back after a zoom is taken for a slip of the finger.
        if (preChangedZoomValue * v >= 0)
        {
            Zoom(zoom + v);
        }

        preChangedZoomValue = v;
    }

    /// <summary>Finds the smallest scale, after the view or the island changed.</summary>
    public void FitZoom()
    {
        if (ViewPortSize.Height > 0 && Size.Width > 0)
        {
            var showsAll = zoom <= minZoom;
            minZoom = (float)Math.Clamp(Math.Max(ViewPortSize.Width / Size.Width, ViewPortSize.Height / Size.Height), SmallestZoom, maxZoom);
            Zoom(showsAll ? minZoom : zoom);
        }
    }

    private void Zoom(float scale)
    {
        zoom = Math.Clamp(scale, minZoom, maxZoom);
        view.Camera.OrthographicSize = ViewPortSize.Height / 2 / zoom;
        view.Move(default);
    }
}
