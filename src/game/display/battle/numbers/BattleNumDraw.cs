/*
 * Lays out and animates one row of glyph quads. The calls have an order: PushDraw for each glyph
 * from left to right, Init once to centre the row and start its life, then DoUpdate and OnDraw
 * until DoUpdate returns true. Pool lends the objects and clears them on the way out.
 */
using Avalonia;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

/// <summary>One number or hint in the air: a row of glyphs from one sheet.</summary>
public sealed class BattleNumDraw
{
    /// <summary>The ten digits of the largest number, and a sign before them.</summary>
    public const int MAX_DRAW_COUNT = 11;

    private readonly Rect[] mUvs = new Rect[MAX_DRAW_COUNT];
    private readonly Rect[] mPss = new Rect[MAX_DRAW_COUNT];
    private double width;

    public int drawCount { get; private set; }

    public BattleNumMotion? motion { get; private set; }

    public Point position { get; private set; }

    public Vector motionOffset { get; private set; }

    public double mScale { get; private set; } = 1;

    public Color mColor { get; private set; } = Colors.White;

    public double mEndTime { get; private set; }

    /// <summary>Appends a glyph; false when the row is full.</summary>
    public bool PushDraw(Sprite sprite, double fontSpace)
    {
        if (drawCount == MAX_DRAW_COUNT)
        {
            return false;
        }

        // The sheet holds a glyph without its empty edges, and counts downwards.
        var left = drawCount == 0 ? 0 : width + fontSpace;
        var (area, sheet) = (sprite.Area.ToRect(1), sprite.Texture.Size);
        var ink = new PixelRect(sprite.Offset, sprite.Area.Size).ToRect(sprite.PixelsPerUnit);
        // Turns the glyph's downward box into an upward one around the middle: in a sprite 40 high
        // with ink from 5 to 35, y becomes 20 - 35 = -15, and the quad reaches up to 15.
        mPss[drawCount] = new Rect(left + ink.X, sprite.Size.Height / 2 - ink.Bottom, ink.Width, ink.Height);
        mUvs[drawCount] = new Rect(area.X / sheet.Width, 1 - area.Bottom / sheet.Height, area.Width / sheet.Width, area.Height / sheet.Height);
        // The advance counts the sprite's full width, empty edges included: two glyphs 20 wide
        // with a space of -3 give 17 + 20 = 37.
        width = left + sprite.Size.Width;
        drawCount++;
        return true;
    }

    public void Init(Point position, BattleNumMotion motion)
    {
        // Needs the final width, so it must come after the last PushDraw, and once, as each call
        // would shift the row again.
        for (var i = 0; i < drawCount; i++)
        {
            mPss[i] = mPss[i].Translate(new Vector(-width / 2, 0));
        }

        this.motion = motion;
        this.position = position + motion.RandomOffset();
        (mScale, mColor, motionOffset) = (motion.fromScale, motion.UpdateColor(0), default);
        mEndTime = FrameClock.Now + motion.lifeTime;
    }

    /// <summary>True when it is spent.</summary>
    public bool DoUpdate(double curTime)
    {
        var left = mEndTime - curTime;
        if (left <= 0 || motion is null)
        {
            return true;
        }

        // With a life of 0.95 s and 0.19 s left, t is 1 - 0.2 = 0.8. The lower bound holds t at 0
        // if curTime lies before the start.
        var t = Math.Max(0, 1 - left * motion.lifeTimePer);
        (motionOffset, mScale, mColor) = (motion.UpdatePosition(t), motion.UpdateScale(t), motion.UpdateColor(t));
        return false;
    }

    public void OnDraw(VertexList vh, Point origin)
    {
        var place = position + motionOffset;
        for (var i = 0; i < drawCount; i++)
        {
            VertexTools.AddQuad(vh, mPss[i].TopLeft * mScale + place, mPss[i].BottomRight * mScale + place, mColor, mUvs[i].TopLeft, mUvs[i].BottomRight);
        }
    }

    public void Clear() => (motion, drawCount, width) = (null, 0, 0);

    public static class Pool
    {
        private static readonly Stack<BattleNumDraw> spent = [];

        public static BattleNumDraw Aquire()
        {
            var draw = spent.TryPop(out var last) ? last : new BattleNumDraw();
            draw.Clear();
            return draw;
        }

        /// <summary>
        /// The caller must drop its reference, since a later Aquire hands out the same object.
        /// </summary>
        public static void Recycle(BattleNumDraw draw) => spent.Push(draw);
    }
}
