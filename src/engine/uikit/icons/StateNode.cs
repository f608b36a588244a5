namespace Cangming.Engine.UIKit;

/// <summary>A <see cref="StateImage"/> among nodes.</summary>
public sealed class StateNode : PictureNode
{
    private readonly StateSprites states;

    public StateNode() => states = new StateSprites(() => Sprite, sprite => Sprite = sprite);

    public List<StateConfig> configs => states.Configs;

    public int curState => states.Current;

    public void SetState(int st) => states.SetState(st);

    public Sprite? GetStateSprite(int st) => states.Find(st);
}
