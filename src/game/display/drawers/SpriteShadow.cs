/*
 * Takes over the look and place of another picture, then loses opacity by a fixed step with each
 * UpdateAlpha. Once currentAlpha is 0 or less it is hidden and counts as free, and Init can start
 * it again.
 */
namespace Cangming.Game.Display;

/// <summary>A fading copy of a picture, left where that stood.</summary>
public sealed class SpriteShadow : PictureNode
{
    private const double FirstAlpha = 0.9;

    /// <summary>What it loses with each frame.</summary>
    public double dissipateSpeed { get; private set; } = 0.15;

    public double currentAlpha { get; private set; }

    public bool IsFree => currentAlpha <= 0;

    public static SpriteShadow CreateObject(Node parentNode) => parentNode.Add(new SpriteShadow());

    public void Init(PictureNode sr, double dissipateSpeed)
    {
        (Sprite, Size, Anchor) = (sr.Sprite, sr.Size, sr.Anchor);
        // Goes through the root, because the source and this copy can hang below different
        // parents.
        Position = sr.PlaceOnRoot * (Parent?.ToRoot().Invert() ?? Avalonia.Matrix.Identity);
        this.dissipateSpeed = dissipateSpeed;
        Opacity = currentAlpha = FirstAlpha;
        IsActive = true;
    }

    public void UpdateAlpha()
    {
        if (!IsFree)
        {
            // With a step of 0.25 the alpha runs 0.65, 0.4, 0.15, -0.1, so the fourth call frees
            // it.
            Opacity = currentAlpha -= dissipateSpeed;
            IsActive = !IsFree;
        }
    }

    public void Clear() => (IsActive, Sprite, currentAlpha) = (false, null, 0);
}
