using Avalonia.Media;
using Cangming.Game.Display;

namespace Cangming.BenchWindow;

/// <summary>The whole sea with 120 islands, their names and their masters' names, under a camera that wanders and zooms.</summary>
sealed class Sea : Scene
{
    private const int Columns = 15;
    private const int Rows = 8;
    private const double Width = 288 * 0.48;
    private const double Height = 180 * 0.48;

    private readonly NodeView view = new();
    private readonly double nearest;
    private readonly double farthest;

    public Sea(double nearest, double farthest) : base($"sea, {nearest * 2:0} to {farthest * 2:0} units high")
    {
        (this.nearest, this.farthest) = (nearest, farthest);
        var manager = SpriteAtlasMgr.InitInstance();
        var water = manager.GetSprite("sea", "sea") ?? throw new InvalidOperationException("Nothing is packed: run ./play first.");
        view.Root.Add(new GroundNode(water, new Size(Width * 1.5, Height * 1.5)) { Position = new Point(-Width * 0.75, -Height * 0.75) });
        var random = new Random(1);
        for (var i = 0; i < Columns * Rows; i++)
        {
            var sprite = manager.GetSprite("map", 1 + i % 15)!;
            var place = new Point(
                (i % Columns + 0.2 + 0.6 * random.NextDouble()) / Columns * Width - Width / 2,
                (i / Columns + 0.2 + 0.6 * random.NextDouble()) / Rows * Height - Height / 2);
            var island = view.Root.Add(new PictureNode(sprite) { Position = place, Size = sprite.Size / 100, IsTouchable = true });
            island.Add(new TextNode { Text = $"碧波岛{i}", Position = new Point(0, -3), Layer = 2 });
            island.Add(new TextNode { Text = "<color=yellow>青云宗</color>", FontSize = 15, Position = new Point(0, -4.2), Layer = 2 });
            view.Root.Add(new LineNode { Position = place, To = new Point(random.Next(-9, 9), random.Next(-9, 9)), Color = Colors.Gray, Layer = 1 });
        }
    }

    public override Control View => view;

    public override void Move(double time)
    {
        view.Camera.OrthographicSize = nearest + (farthest - nearest) * (0.5 - Math.Cos(time) / 2);
        view.Camera.Position = new Point(Math.Sin(time * 0.7) * Width / 4, Math.Cos(time * 0.9) * Height / 4);
    }
}
