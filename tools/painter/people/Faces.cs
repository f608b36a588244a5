namespace Cangming.Painter.People;

/// <summary>
/// The layers from which every face is put together. Each list goes from plain to fine, as the game's table of faces
/// does, which names them by number.
/// </summary>
public sealed class Faces : ISubject
{
    public static readonly IReadOnlyList<IReadOnlyList<Action<SKCanvas>>> Men =
        Layers(MenScenes.All, Skins.Men, EyePairs.Men, BrowPairs.Men, Mouths.Men, MenRobes.All, Figure.Man, MenHair.All);

    public static readonly IReadOnlyList<IReadOnlyList<Action<SKCanvas>>> Women =
        Layers(WomenScenes.All, Skins.Women, EyePairs.Women, BrowPairs.Women, Mouths.Women, WomenRobes.All, Figure.Woman, WomenHair.Adorned);

    /// <summary>Layer by layer, first the men's pictures and then the women's.</summary>
    public IEnumerable<Work> Works => Men.Zip(Women, (men, women) => men.Concat(women)).SelectMany(layer => layer)
        .Select((paint, i) => new Picture($"icons/head/{i + 1}.png", 320, 400, paint));

    private static IReadOnlyList<IReadOnlyList<Action<SKCanvas>>> Layers(
        Action<SKCanvas>[] scenes, Skin[] skins, Eyes[] eyes, Brows[] brows, Mouth[] mouths, Robe[] robes, Figure figure, Action<SKCanvas>[] hair) =>
    [
        scenes,
        [.. skins.Select<Skin, Action<SKCanvas>>(skin => skin.Draw)],
        [.. eyes.Select<Eyes, Action<SKCanvas>>(pair => pair.Draw)],
        [.. brows.Select<Brows, Action<SKCanvas>>(pair => pair.Draw)],
        [.. mouths.Select<Mouth, Action<SKCanvas>>(mouth => mouth.Draw)],
        [.. robes.Select<Robe, Action<SKCanvas>>(robe => canvas => robe.Draw(canvas, figure))],
        hair,
    ];
}
