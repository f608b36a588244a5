namespace Cangming.Engine.Platform;

/// <summary>Other pictures for its parts. Each is drawn over the place of the part's own.</summary>
partial class ModelNode
{
    private readonly Sprite?[] wornSprites = new Sprite?[model.Parts.Length];

    public void SetPicture(string part, Sprite? sprite)
    {
        if (Array.FindIndex(Model.Parts, it => it.Name == part) is var index and >= 0)
        {
            Change(ref wornSprites[index], sprite);
        }
    }

    public void ResetPicture(string part) => SetPicture(part, null);

    /// <summary>A skin's pictures lie beside the model's own, as "SKIN-PICTURE". A part that it lacks stays as it is.</summary>
    public void SetSkin(string skin, IEnumerable<string> parts)
    {
        foreach (var part in Model.Parts.IntersectBy(parts, it => it.Name))
        {
            if (findSprite($"{skin}-{part.Picture}") is { } sprite)
            {
                SetPicture(part.Name, sprite);
            }
        }
    }

    public void ResetSkin()
    {
        Array.Clear(wornSprites);
        Redraw();
    }
}
