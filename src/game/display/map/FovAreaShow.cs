/*
 * Lays a veil over the map from a mask with one byte for each cell, 255 for clear and 0 for dark.
 * UpdateMaskTex fills the mask from the scene, blurs it, lets FogBlocks judge it and paints it
 * into the bitmap, in that order, since each step reads the result of the one before. Draw then
 * takes the pieces in sight from FogBlocks, fills dark ones with a brush and cuts fading ones out
 * of the stretched bitmap.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Media.Immutable;
using Avalonia.Platform;

namespace Cangming.Game.Display;

/// <summary>Darkens what the player doesn't see: a pixel for each cell of the map.</summary>
public sealed class FovAreaShow : Node
{
    /// <summary>
    /// Caps each side, so mask and scratch hold at most 1024 * 1024 bytes each; Extent ends where
    /// the mask does.
    /// </summary>
    private const int MostCells = 1024;
    private const double Darkness = 0.75;

    /// <summary>
    /// Shares Darkness with Paint, so that flat pieces match the bitmap's darkest pixels beside
    /// them.
    /// </summary>
    private static readonly IBrush dark = new ImmutableSolidColorBrush(Colors.Black, Darkness);

    private readonly GameScene scene;
    private readonly int cols;
    private readonly int rows;
    private readonly byte[] mask;
    /// <summary>
    /// A blur pass reads neighbours that it would already have overwritten in place, so it needs a
    /// second array of the same size.
    /// </summary>
    private readonly byte[] scratch;
    private readonly FogBlocks blocks;
    private WriteableBitmap picture;

    private FovAreaShow(GameScene scene)
    {
        this.scene = scene;
        cols = Math.Min(scene.sceneTmpl.width, MostCells);
        rows = Math.Min(scene.sceneTmpl.height, MostCells);
        Name = "fov";
        Layer = MapLayer.Fog;
        mask = new byte[cols * rows];
        scratch = new byte[mask.Length];
        blocks = new FogBlocks(cols, rows);
        // Comes after cols and rows are set, as they size the bitmap.
        InitCommponent();
    }

    public override Rect Extent => new(0, -rows * GameScene.CellSize, cols * GameScene.CellSize, rows * GameScene.CellSize);

    public static FovAreaShow Create(GameScene scene) => scene.View.Root.Add(new FovAreaShow(scene));

    /// <summary>
    /// A further call keeps the bitmap that is there.
    /// </summary>
    [MemberNotNull(nameof(picture))]
    public void InitCommponent() => picture ??= new WriteableBitmap(new PixelSize(cols, rows), new Vector(96, 96), PixelFormat.Bgra8888, AlphaFormat.Premul);

    /// <summary>Looks anew, from every island.</summary>
    public void UpdateMaskTex()
    {
        Array.Clear(mask);
        scene.FillFovMask(mask, cols, rows);
        // Each round makes two passes, there and back, so the result ends in mask; a setting of 0
        // leaves the edges sharp.
        for (var i = 0; i < GAMECFG.Instance.enableWarFogGaussianBlur; i++)
        {
            GaussianBlur(mask, cols, rows, scratch);
            GaussianBlur(scratch, cols, rows, mask);
        }

        // Judged after the blur, which can carry fading into blocks that were all dark or all
        // clear.
        blocks.Update(mask);
        Paint();
        Redraw();
    }

    /// <summary>One pass of a blur over three by three cells; beyond the edge lies what lies at it.</summary>
    public static void GaussianBlur(byte[] input, int width, int height, byte[] output)
    {
        for (var row = 0; row < height; row++)
        {
            var (below, above) = (Math.Max(row - 1, 0) * width, Math.Min(row + 1, height - 1) * width);
            for (var col = 0; col < width; col++)
            {
                var (left, right, here) = (Math.Max(col - 1, 0), Math.Min(col + 1, width - 1), row * width);
                // The weights add up to 204 + 4 * 124 + 4 * 75 = 1000, so an even area keeps its
                // value and the sum fits a byte again. A lone 255 among zeros becomes 52, and the
                // cells beside it 31.
                var sum = 204 * input[here + col]
                    + 124 * (input[here + left] + input[here + right] + input[below + col] + input[above + col])
                    + 75 * (input[below + left] + input[below + right] + input[above + left] + input[above + right]);
                output[here + col] = (byte)(sum / 1000);
            }
        }
    }

    /// <summary>Only where sight fades the picture itself is drawn: a stretched one is dear.</summary>
    public override void Draw(NodeCanvas canvas)
    {
        foreach (var (place, isDark) in blocks.Find(canvas.Sight))
        {
            // To whole pixels of the screen, or a line would show between neighbours.
            var area = new Rect(canvas.Snap(place.TopLeft), canvas.Snap(place.BottomRight));
            if (isDark)
            {
                canvas.Context.FillRectangle(dark, area);
                continue;
            }

            // The image is stretched over the whole map each time, and the clip keeps only this
            // piece of it.
            using (canvas.Context.PushClip(area))
            {
                canvas.Context.DrawImage(picture, Extent);
            }
        }
    }

    protected override void OnDestroyed() => picture.Dispose();

    private void Paint()
    {
        using var pixels = picture.Lock();
        var line = new int[cols];
        for (var row = 0; row < rows; row++)
        {
            for (var col = 0; col < cols; col++)
            {
                // Only alpha is set, as premultiplied black has zero in its colours. Mask 255
                // gives alpha 0, and mask 0 gives 191, which is 255 * 0.75 cut to a whole number.
                line[col] = (int)((byte.MaxValue - mask[row * cols + col]) * Darkness) << 24;
            }

            // The map's first row is the picture's last.
            Marshal.Copy(line, 0, pixels.Address + (rows - 1 - row) * pixels.RowBytes, cols);
        }
    }
}
