using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.Display;

/// <summary>A fighter's life and name at its feet, as large on a crowded stage as on an empty one.</summary>
public sealed class BattleActorPlate : Node
{
    /// <summary>How far it hangs below the feet, in units of the window.</summary>
    public const double Depth = 42;

    private const double Top = 9;
    private const double LeastWidth = 76;

    private static readonly IBrush ground = new ImmutableSolidColorBrush(0xD8143230);
    private static readonly IBrush groove = new ImmutableSolidColorBrush(0xFF071A1A);
    private static readonly IBrush ink = new ImmutableSolidColorBrush(0xFFF3EAD2);

    private static readonly IBrush litGround = new ImmutableSolidColorBrush(0xFFF7DC80);
    private static readonly IBrush litInk = new ImmutableSolidColorBrush(0xFF2B2016);

    private RichTextLayout? name;

    public static IBrush AttackersBrush { get; } = new ImmutableSolidColorBrush(0xFF5CC4F0);

    public static IBrush DefendersBrush { get; } = new ImmutableSolidColorBrush(0xFFF5A04A);

    public string Text
    {
        get;
        set
        {
            name = null;
            Change(ref field, value);
        }
    } = "";

    public int Camp
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The share of its life that is left. The plate of the fallen steps back.</summary>
    public double Fill
    {
        get;
        set
        {
            Opacity = value > 0 ? 1 : 0.7;
            Change(ref field, value);
        }
    }

    public BattleRole Role
    {
        get;
        set
        {
            name = null;
            Change(ref field, value);
        }
    }

    public override Rect Extent { get; } = new(-LeastWidth, 0, 2 * LeastWidth, Depth);

    public override void Draw(NodeCanvas canvas)
    {
        var isLit = Role == BattleRole.Acting;
        name ??= new RichTextLayout(RichText.Escape(Text), 15, isLit ? litInk : ink);
        var context = canvas.Context;
        var width = Math.Max(LeastWidth, name.Size.Width + 12);
        var bar = new Rect(-LeastWidth / 2 + 4, Top + 4, LeastWidth - 8, 7);
        var rim = Role == BattleRole.None ? null : BattleActorRing.LineOf(Role);
        using var unzoomed = context.PushTransform(Matrix.CreateScale(1 / canvas.Zoom, 1 / canvas.Zoom));
        context.DrawRectangle(isLit ? litGround : ground, rim, new Rect(-width / 2, Top, width, Depth - Top), 5, 5);
        context.FillRectangle(groove, bar.Inflate(1));
        if (Fill > 0)
        {
            // The last breath must still be seen.
            context.FillRectangle(Camp == 0 ? AttackersBrush : DefendersBrush, bar.WithWidth(Math.Max(2, bar.Width * Fill)));
        }

        name.Draw(context, new Point(-name.Size.Width / 2, (bar.Bottom + Depth - name.Size.Height) / 2));
    }
}
