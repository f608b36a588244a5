using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>Shows a model on the node's place and plays its animations, at the pace of <see cref="FrameClock.TimeScale"/>.</summary>
public partial class ModelNode(Model model, Func<string, Sprite?> findSprite) : Node
{
    /// <summary>Seconds in which a new animation takes over from the one before.</summary>
    private const double BlendTime = 0.1;

    private readonly Sprite?[] ownSprites = [.. model.Parts.Select(part => part.Picture is null ? null : findSprite(part.Picture))];
    private readonly ModelPose[] before = new ModelPose[model.Parts.Length];
    private readonly ModelPose[] poses = [.. model.Parts.Select(_ => ModelPose.Rest)];
    private readonly Matrix[] places = new Matrix[model.Parts.Length];
    private ModelAnimation? animation;
    private bool isLooping;
    private double time;
    private double blend = 1;

    public Model Model => model;

    /// <summary>The name of the animation that it plays, or has ended in.</summary>
    public string? Playing { get; private set; }

    /// <summary>1 is the pace at which it was made.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>Turns the model to the other side.</summary>
    public bool IsFlipped
    {
        get;
        set => Change(ref field, value);
    }

    // Arms and weapons reach beyond the standing figure; only what is far out of sight is left out.
    public override Rect Extent { get; } = new(-200, -320, 400, 360);

    /// <summary>Begins an animation from its start. Null when the model lacks it: the model then keeps moving as it did.</summary>
    public ModelAnimation? Play(string name, bool loop)
    {
        if (!model.Animations.TryGetValue(name, out var next))
        {
            return null;
        }

        poses.CopyTo(before, 0);
        (blend, time) = (animation is null ? 1 : 0, 0);
        (animation, Playing, isLooping) = (next, name, loop);
        Move(0);
        return next;
    }

    /// <summary>Forgets its animation, so that the next one does not blend in from it.</summary>
    public void Stop() => (animation, Playing) = (null, null);

    /// <summary>What its pictures cover at a share of an animation, y downwards.</summary>
    public Rect Measure(string name, double share)
    {
        var moment = model.Animations.GetValueOrDefault(name);
        ModelPose[] posed = [.. model.Parts.Select(part => PoseOf(part, moment, share * (moment?.Length ?? 0)))];
        Array.Clear(places);
        var covered = default(Rect);
        for (var i = 0; i < posed.Length; i++)
        {
            if (ownSprites[i] is { } sprite && posed[i].Opacity > 0)
            {
                var ink = new PixelRect(sprite.Offset, sprite.Area.Size).ToRect(sprite.PixelsPerUnit);
                covered = covered.Union(ink.Translate(Corner(i)).TransformToAABB(Place(i, posed)));
            }
        }

        return covered;
    }

    protected override void OnShown() => FrameClock.Update += OnFrame;

    protected override void OnHidden() => FrameClock.Update -= OnFrame;

    public override void Draw(NodeCanvas canvas)
    {
        // A part's picture has soft edges of its own; smoothing its turned rectangle too would double the cost.
        using var options = canvas.Context.PushRenderOptions(Sprite.Seamless);
        Array.Clear(places);
        for (var i = 0; i < poses.Length; i++)
        {
            if ((wornSprites[i] ?? ownSprites[i]) is { } sprite && poses[i].Opacity > 0)
            {
                using (canvas.Context.PushTransform(Place(i, poses)))
                using (poses[i].Opacity < 1 ? canvas.Context.PushOpacity(poses[i].Opacity) : default(DrawingContext.PushedState?))
                {
                    sprite.Draw(canvas.Context, new Rect(Corner(i), (ownSprites[i] ?? sprite).Size), canvas.Density);
                }
            }
        }
    }

    private static ModelPose PoseOf(ModelPart part, ModelAnimation? animation, double time) =>
        animation?.Parts?.GetValueOrDefault(part.Name)?.At(time) ?? ModelPose.Rest;

    private Point Corner(int index) => model.Parts[index].Joint is [var x, var y] ? new Point(-x, -y) : default;

    private void OnFrame() => Move(FrameClock.Delta * Speed);

    private void Move(double seconds)
    {
        if (animation is null || (seconds > 0 && !isLooping && time >= animation.Length))
        {
            return;
        }

        time += seconds;
        if (time > animation.Length)
        {
            time = isLooping && animation.Length > 0 ? time % animation.Length : animation.Length;
        }

        blend = Math.Min(1, blend + seconds / BlendTime);
        for (var i = 0; i < poses.Length; i++)
        {
            var pose = PoseOf(model.Parts[i], animation, time);
            poses[i] = blend < 1 ? before[i].Towards(pose, blend) : pose;
        }

        Redraw();
    }

    private Matrix Place(int index, ModelPose[] posed)
    {
        if (places[index] == default)
        {
            var (pose, at) = (posed[index], model.Parts[index].At ?? [0, 0]);
            places[index] = Matrix.CreateScale(pose.Width, pose.Height)
                * Matrix.CreateRotation(Matrix.ToRadians(pose.Turn))
                * Matrix.CreateTranslation(at[0] + pose.X, at[1] + pose.Y)
                * (model.Parents[index] is var parent and >= 0 ? Place(parent, posed) : Matrix.CreateScale(IsFlipped ? -1 : 1, 1));
        }

        return places[index];
    }
}
