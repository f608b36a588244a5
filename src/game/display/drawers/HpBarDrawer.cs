using System.Numerics;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

/// <summary>The mesh for life bars, and the corners of a bar that faces the camera.</summary>
public sealed class HpBarDrawer : MeshNode
{
    public const string kDefaultShader = "Sprites/Default";
    public const byte kShowTypeNone = 0;
    public const byte kShowTypeEnemy = 1;
    public const byte kShowTypeFriend = 2;
    public const byte kShowTypeNeutral = 3;

    private readonly VertexList vh = new();

    public HpBarDrawer()
    {
        Layer = MapLayer.Labels;
        Current = this;
    }

    /// <summary>The one made last.</summary>
    public static HpBarDrawer? Current { get; private set; }

    /// <summary>One for each kind of bar, all on one sheet.</summary>
    public Sprite?[] sprites { get; init; } = [.. Enumerable.Range(kShowTypeNone, kShowTypeNeutral + 1).Select(kind => Frame.Find($"bar-{kind}"))];

    public Vector2 hpBarSize { get; set; } = new(1.1f, 0.12f);

    public Color color { get; set; } = Colors.White;

    /// <summary>The lower left corner, from the bar's middle; the others follow clockwise.</summary>
    public Vector3 v_p1 { get; private set; }

    public Vector3 v_p2 { get; private set; }

    public Vector3 v_p3 { get; private set; }

    public Vector3 v_p4 { get; private set; }

    protected override Texture? MainTexture => sprites.FirstOrDefault()?.Texture;

    public void BegainDraw(Quaternion cameraRoration)
    {
        vh.Clear();
        (v_p1, v_p2, v_p3, v_p4) = (Corner(-1, -1), Corner(-1, 1), Corner(1, 1), Corner(1, -1));

        Vector3 Corner(int x, int y) => Vector3.Transform(new Vector3(new Vector2(x, y) * hpBarSize / 2, 0), cameraRoration);
    }

    public void EndDraw() => FillMesh(vh);

    public void ClearDraw()
    {
        vh.Clear();
        FillMesh(vh);
    }

    protected override void OnDestroyed() => Current = Current == this ? null : Current;
}
