namespace Cangming.Engine.Platform;

/// <summary>Lets a node that stands in the way fade, and come back when it no longer does.</summary>
public sealed class AutoFade(Node node)
{
    // From twice the duration, opaque, over the duration, faded, down to 0, opaque again.
    private double fadeTime;
    private bool bStayFrame;

    /// <summary>Seconds from opaque to faded.</summary>
    public double fadeDuration { get; set; } = 1;

    /// <summary>The opacity when fully faded.</summary>
    public double fadeLevel { get; set; } = 0.2;

    /// <summary>The node is in the way in this frame.</summary>
    public void StayFrame() => bStayFrame = true;

    public void FadeIn() => SetFadeTime(fadeDuration * 2);

    public void FadeOut() => SetFadeTime(0);

    public void SetFadeTime(double ft)
    {
        fadeTime = ft;
        ChangeOpacity(ft > 0 && fadeDuration > 0 ? fadeLevel + Math.Abs(ft - fadeDuration) / fadeDuration * (1 - fadeLevel) : 1);
    }

    public void ChangeOpacity(double a) => node.Opacity = a;

    /// <summary>One frame; true when the node is itself again.</summary>
    public bool UpdateFade()
    {
        if (bStayFrame)
        {
            bStayFrame = false;
            if (fadeDuration > fadeTime)
            {
                return false;
            }
        }
        else if (fadeTime > fadeDuration)
        {
            // It leaves the way while still fading: back from the same opacity.
            fadeTime = 2 * fadeDuration - fadeTime;
        }

        SetFadeTime(fadeTime - FrameClock.Delta);
        return fadeTime <= 0;
    }
}
