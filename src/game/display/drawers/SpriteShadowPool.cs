namespace Cangming.Game.Display;

/// <summary>Keeps the after-images that a quick figure leaves behind, and lets them fade.</summary>
public sealed class SpriteShadowPool : Node
{
    private readonly List<SpriteShadow> shadowList = [];

    public SpriteShadowPool() => InitComponent();

    /// <summary>The one made last.</summary>
    public static SpriteShadowPool? Instance { get; private set; }

    public double spriteShadowDissipateSpeed { get; set; } = 0.1;

    public void InitComponent() => Instance = this;

    public SpriteShadow Aquire()
    {
        if (shadowList.FindLast(it => it.IsFree) is not { } shadow)
        {
            shadowList.Add(shadow = SpriteShadow.CreateObject(this));
        }

        return shadow;
    }

    /// <summary>The copy stands where the picture does, whatever <paramref name="position"/> says.</summary>
    public void PushShadow(PictureNode? sr, Avalonia.Point position)
    {
        if (sr is not null)
        {
            Aquire().Init(sr, spriteShadowDissipateSpeed);
        }
    }

    public void Clear() => shadowList.ForEach(it => it.Clear());

    protected override void OnShown() => FrameClock.Update += Fade;

    protected override void OnHidden() => FrameClock.Update -= Fade;

    protected override void OnDestroyed() => Instance = Instance == this ? null : Instance;

    private void Fade()
    {
        for (var i = shadowList.Count - 1; i >= 0; i--)
        {
            shadowList[i].UpdateAlpha();
        }
    }
}
