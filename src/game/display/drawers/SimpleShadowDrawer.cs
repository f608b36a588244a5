/*
 * Gathers one textured quad per shadow in a single vertex list and hands the whole list to the
 * mesh at once. A round starts with BegainDraw, which empties the list, goes on with Draw for each
 * figure, and ends with EndDraw, which fills the mesh.
 */
using Avalonia;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

/// <summary>The round shadows below any number of figures, in one mesh.</summary>
public sealed class SimpleShadowDrawer : MeshNode
{
    private const int MostVertices = 8192;

    private readonly VertexList vh = new();

    public SimpleShadowDrawer() => Current = this;

    /// <summary>The one made last.</summary>
    public static SimpleShadowDrawer? Current { get; private set; }

    public Sprite? sprite { get; init; } = Frame.Find("shadow");

    public Color color { get; set; } = Colors.White;

    protected override Texture? MainTexture => sprite?.Texture;

    public void BegainDraw() => vh.Clear();

    public void Draw(Point pos, double r)
    {
        // Tested before the quad is added, so the list may end one quad above the limit; later
        // shadows are silently left out.
        if (vh.VertexCount <= MostVertices)
        {
            var (min, max) = sprite?.InnerPlace() ?? default;
            VertexTools.AddQuad(vh, pos, new Vector(r, r), color, min, max, 0);
        }
    }

    public void EndDraw() => FillMesh(vh);

    protected override void OnDestroyed() => Current = Current == this ? null : Current;
}
