namespace Cangming.Engine.Platform;

/// <summary>How long an effect lasts and follows its target, in seconds; without an end at 0 and below.</summary>
public sealed class EffectTime(Node effect)
{
    public float duration { get; set; } = 1;

    public float bindTargetTime { get; set; } = 1;

    public void SetPlaySpeed(float speed)
    {
        foreach (var model in effect.All().OfType<ModelNode>())
        {
            model.Speed = speed;
        }
    }
}
