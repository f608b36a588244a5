using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.Display;

/// <summary>The ground below a fighter, which lights up while it acts or is aimed at.</summary>
public sealed class BattleActorRing : Node
{
    private static readonly (IBrush Glow, IPen Line)[] looks = [Look(0), Look(0xFFFFF0A0), Look(0xFFD8452A), Look(0xFF5FD08A)];

    public BattleRole Role
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Half its width.</summary>
    public double Radius
    {
        get;
        set => Change(ref field, value);
    }

    public override Rect Extent => Role == BattleRole.None ? default : new Rect(-Radius, -Radius * 0.26, Radius * 2, Radius * 0.52);

    public static IPen LineOf(BattleRole role) => looks[(int)role].Line;

    public override void Draw(NodeCanvas canvas)
    {
        var (glow, line) = looks[(int)Role];
        canvas.Context.DrawEllipse(glow, line, Extent);
        canvas.Context.DrawEllipse(glow, null, default, Extent.Width * 0.38, Extent.Height * 0.38);
    }

    private static (IBrush, IPen) Look(uint colour) => (new ImmutableSolidColorBrush(Color.FromUInt32(colour), 0.5), new ImmutablePen(colour, 3));
}
