namespace Cangming.Painter.People;

/// <summary>
/// The layers from which every face is put together. Each list goes from plain to fine, as the game's table of faces
/// does, which names them by number.
/// </summary>
public sealed class Faces : ISubject
{
    public static readonly IReadOnlyList<IReadOnlyList<Action<SKCanvas>>> Men =
    [
        MenScenes.All,
        [.. Skins.Men.Select(skin => (Action<SKCanvas>)skin.Draw)],
        [.. EyePairs.Men.Select(eyes => (Action<SKCanvas>)eyes.Draw)],
        [.. BrowPairs.Men.Select(brows => (Action<SKCanvas>)brows.Draw)],
        [.. Mouths.Men.Select(mouth => (Action<SKCanvas>)mouth.Draw)],
        [.. MenRobes.All.Select(robe => (Action<SKCanvas>)(canvas => robe.Draw(canvas, Figure.Man)))],
        MenHair.All,
    ];

    public static readonly IReadOnlyList<IReadOnlyList<Action<SKCanvas>>> Women =
    [
        WomenScenes.All,
        [.. Skins.Women.Select(skin => (Action<SKCanvas>)skin.Draw)],
        [.. EyePairs.Women.Select(eyes => (Action<SKCanvas>)eyes.Draw)],
        [.. BrowPairs.Women.Select(brows => (Action<SKCanvas>)brows.Draw)],
        [.. Mouths.Women.Select(mouth => (Action<SKCanvas>)mouth.Draw)],
        [.. WomenRobes.All.Select(robe => (Action<SKCanvas>)(canvas => robe.Draw(canvas, Figure.Woman)))],
        WomenHair.All,
    ];

    /// <summary>Layer by layer, first the men's pictures and then the women's.</summary>
    public IEnumerable<Work> Works => Men.Zip(Women, (men, women) => men.Concat(women)).SelectMany(layer => layer)
        .Select((paint, i) => new Picture($"icons/head/{i + 1}.png", 320, 400, paint));
}
