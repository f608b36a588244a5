using Cangming.Engine.UIKit;

namespace Cangming.Engine.Bundles;

/// <summary>Makes nodes that show a picture. Pictures named after it with a number are the states of its plants.</summary>
public sealed class PictureTemplate(string name, SpriteAtlas atlas) : Template(name)
{
    public override object Instantiate()
    {
        var node = new PictureNode(atlas.GetSprite(Name)) { Name = Name };
        var states = atlas.Sprites.Where(sprite => sprite.Name.StartsWith(Name + "-")).ToList();
        if (states.Count > 0)
        {
            var plants = node.Add(new StateNode { Name = "plantStateImage" });
            plants.configs.AddRange(states.Select(sprite => new StateConfig(int.Parse(sprite.Name.AsSpan(Name.Length + 1)), sprite)));
        }

        return node;
    }

    /// <summary>For when no more nodes are wanted, and those that were made are gone.</summary>
    public void Forget() => atlas.Texture.Forget();
}
