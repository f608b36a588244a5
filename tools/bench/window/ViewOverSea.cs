namespace Cangming.BenchWindow;

/// <summary>A view with a list stands still above the moving sea.</summary>
sealed class ViewOverSea : Scene
{
    private readonly Sea sea = new(7.2, 21.6);

    public ViewOverSea() : base("a view above the moving sea") => View = new Panel { Children = { sea.View, new LongList().View } };

    public override Control View { get; }

    public override void Move(double time) => sea.Move(time);
}
