namespace Cangming.Engine.Bundles;

/// <summary>Makes fighters and effects. Effects carry their <see cref="EffectTime"/>.</summary>
public sealed class ModelTemplate(string name, Model model, SpriteAtlas atlas) : Template(name)
{
    public override object Instantiate()
    {
        var node = new ModelNode(model, atlas.GetSprite) { Name = Name };
        if (model.Duration > 0)
        {
            node.Attach(new EffectTime(node) { duration = (float)model.Duration, bindTargetTime = (float)model.BindTargetTime });
        }

        return node;
    }
}
