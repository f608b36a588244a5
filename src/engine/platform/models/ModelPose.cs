/*
 * Blends two poses number by number into a new one, leaving both as they were.
 */
namespace Cangming.Engine.Platform;

/// <summary>How far a part is from its place of rest.</summary>
internal readonly record struct ModelPose(double Turn, double X, double Y, double Width, double Height, double Opacity)
{
    /// <summary>
    /// Width, Height and Opacity rest at 1, so default, all zeros, is not this pose.
    /// </summary>
    public static readonly ModelPose Rest = new(0, 0, 0, 1, 1, 1);

    /// <summary>
    /// Share isn't clamped, and Turn takes no shorter way round: halfway from 350 to 10 is 180.
    /// </summary>
    public ModelPose Towards(ModelPose other, double share) => new(
        double.Lerp(Turn, other.Turn, share), double.Lerp(X, other.X, share), double.Lerp(Y, other.Y, share),
        double.Lerp(Width, other.Width, share), double.Lerp(Height, other.Height, share), double.Lerp(Opacity, other.Opacity, share));
}
