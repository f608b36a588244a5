using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Any number of sprites, each at its own place from the middle and turned its own way.</summary>
public class CustomDraw : Control
{
    private readonly List<DrawCell> drawInfo = [];
    private readonly Dictionary<Sprite, Sprite> tinted = [];

    /// <summary>What the cells may show.</summary>
    public Sprite[] sprites { get; set; } = [];

    /// <summary>Multiplies the colours of all cells.</summary>
    public Color Color
    {
        get;
        set
        {
            field = value;
            tinted.Clear();
            InvalidateVisual();
        }
    } = Colors.White;

    public IReadOnlyList<DrawCell> Cells => drawInfo;

    public int IndexOfDrawCell(int uid) => drawInfo.FindLastIndex(cell => cell.uid == uid);

    /// <summary>Replaces the cell of that key where it stands, or adds one. False when there is no such sprite.</summary>
    public bool AddOrUpdateDrawCell(int uid, int spriteIndex, Vector off, double rotation)
    {
        if ((uint)spriteIndex >= (uint)sprites.Length)
        {
            return false;
        }

        var cell = new DrawCell(uid, spriteIndex, off, rotation);
        var index = IndexOfDrawCell(uid);
        if (index < 0)
        {
            drawInfo.Add(cell);
        }
        else
        {
            drawInfo[index] = cell;
        }

        InvalidateVisual();
        return true;
    }

    public bool RemoveDrawCellByUid(int uid)
    {
        var index = IndexOfDrawCell(uid);
        if (index >= 0)
        {
            drawInfo.RemoveAt(index);
            InvalidateVisual();
        }

        return index >= 0;
    }

    public void ClearAllDrawCells()
    {
        drawInfo.Clear();
        InvalidateVisual();
    }

    /// <summary>The first cell lies above all others.</summary>
    public override void Render(DrawingContext context)
    {
        var density = Density.Of(this);
        var middle = new Rect(Bounds.Size).Center;
        foreach (var cell in Enumerable.Reverse(drawInfo).Where(cell => cell.spriteIndex < sprites.Length))
        {
            var sprite = InColor(sprites[cell.spriteIndex]);
            var place = Matrix.CreateRotation(-Matrix.ToRadians(cell.rotation)) * Matrix.CreateTranslation(middle.X + cell.offset.X, middle.Y - cell.offset.Y);
            using (context.PushTransform(place))
            {
                sprite.Draw(context, new Rect(sprite.Size).Translate(new Vector(-sprite.Size.Width, -sprite.Size.Height) / 2), density);
            }
        }
    }

    private Sprite InColor(Sprite sprite) =>
        Color == Colors.White ? sprite : tinted.GetValueOrDefault(sprite) ?? (tinted[sprite] = sprite.Tint(Color));

    /// <summary>Offset: y upwards. Rotation: degrees, counter-clockwise.</summary>
    public readonly record struct DrawCell(int uid, int spriteIndex, Vector offset, double rotation);
}
