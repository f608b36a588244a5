namespace Cangming.Engine.UIKit;

/// <summary>Chooses a sprite by a state, for whatever shows it.</summary>
internal sealed class StateSprites(Func<Sprite?> get, Action<Sprite?> set)
{
    private Sprite? defaultSprite;
    private bool isInited;

    public List<StateConfig> Configs { get; } = [];

    public int Current { get; private set; } = -1;

    public void Init()
    {
        if (!isInited)
        {
            isInited = true;
            defaultSprite = get();
        }
    }

    public void SetState(int state)
    {
        Init();
        if (Current != state)
        {
            Current = state;
            set(Find(state));
        }
    }

    /// <summary>The last sprite given for the state; for -1 else the one from before, for others none.</summary>
    public Sprite? Find(int state)
    {
        var index = Configs.FindLastIndex(config => config.vaule == state);
        return index >= 0 ? Configs[index].sprite : state == -1 ? defaultSprite : null;
    }
}
