using Avalonia;
using Avalonia.Media;

namespace Cangming.Game.Display;

/// <summary>The name over an island or a creature. It belongs to the map and grows with it.</summary>
public sealed class HeadText : TextNode
{
    /// <summary>How much of the world one point of the font covers.</summary>
    private const double PointSize = 0.02;

    /// <summary>Units of the window for one point of the font.</summary>
    private const double NearZoom = 0.55;

    public HeadText()
    {
        GrowsWithZoom = true;
        SmallestFontSize = 14;
        Scale = new Vector(PointSize, PointSize);
        Layer = MapLayer.Labels;
        FontSize = GAMECFG.Instance.headTextSizeLoot;
        Color = Colors.White;
    }

    /// <summary>For names that come in crowds: from afar they would only cover each other.</summary>
    public bool IsForNearOnly { get; init; }

    /// <summary>What it covered of the map when it was last drawn. Its owner must lie directly on the map.</summary>
    public Rect Area
    {
        get
        {
            var (place, ink) = (Position + (Parent?.Position ?? default), Extent * new Vector(PointSize, PointSize));
            return ink.WithY(-ink.Bottom).Translate(place);
        }
    }

    public override void Draw(NodeCanvas canvas)
    {
        if (!IsForNearOnly || canvas.Zoom >= NearZoom)
        {
            base.Draw(canvas);
        }
    }

    /// <summary>Hangs the label on its owner, upright however that is turned.</summary>
    public void InitPosition(Node parent, Point offset)
    {
        parent.Add(this);
        Position = offset;
        UpdateRotation(0);
    }

    public void InitShow(string? nameStr, Color color, double fontSize)
    {
        SetNameTextFontColorSize(color, fontSize);
        SetNameText(nameStr);
    }

    public void SetNameTextFontColorSize(Color color, double fontSize) => (Color, FontSize) = (color, fontSize);

    public void SetNameText(string? nameStr) => Text = nameStr ?? "";

    public void Hide() => SetNameText(null);

    /// <summary>Degrees clockwise, counted on the map and not from the owner.</summary>
    public void UpdateRotation(double rotation)
    {
        for (var above = Parent; above is not null; above = above.Parent)
        {
            rotation -= above.Turn;
        }

        Turn = rotation;
    }
}
