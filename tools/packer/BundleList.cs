/*
 * Works out which bundles to build by matching the game's content with the art and audio files
 * that exist. Make gathers classes, pictures, figures, layouts and sounds, then puts the scenes in
 * front, whose dependencies are chosen from the names gathered. What has no file yet is left out
 * instead of failing. The bundles only describe their parts here; BundleFolder has them made when
 * they have changed.
 */
using System.Reflection;
using Cangming.Engine.Bundles;

namespace Cangming.Packer;

/// <summary>Every bundle that the game can have from what is there by now.</summary>
sealed class BundleList(Content content, Places places)
{
    private const string IconAtlas = "icons_atlas_";

    /// <summary>What the map of a world shows from its first frame on.</summary>
    private static readonly string[] mapPictures = ["map", "sea"];

    public IReadOnlyList<Bundle> Make()
    {
        Bundle[] bundles = [.. Classes(), .. Pictures(), .. Figures(), .. Layouts(), .. Sounds()];
        // The intersection keeps a scene from depending on a map picture that has no bundle yet.
        return [.. Scenes([.. mapPictures.Intersect(bundles.Select(bundle => bundle.Name))]), .. bundles];
    }

    private IEnumerable<Bundle> Scenes(string[] pictures)
    {
        // The login scene needs no map pictures. Scenes have no parts; their bundles exist for
        // their names and dependencies.
        yield return new Bundle("scenes/login", []);
        foreach (var scene in content.Rows<SceneTmpl>())
        {
            yield return new Bundle($"scenes/{scene.id}", [], pictures);
        }
    }

    /// <summary>Views and whatever else the game makes from bundles.</summary>
    private static IEnumerable<Bundle> Classes() =>
        from type in typeof(Game.App).Assembly.GetTypes()
        let bundle = type.GetCustomAttribute<InBundlesAttribute>()
        where bundle != null && !type.IsAbstract
        select new Bundle(bundle.NameFor(type), [Part.Bytes($"{type.Name}.class", System.Text.Encoding.UTF8.GetBytes(type.Name))]);

    private IEnumerable<Bundle> Pictures()
    {
        var files = Painted.Find(places.Art);
        // A file that several pictures use goes only into the bundle of the first of them.
        foreach (var bundle in Checker.Assets.Pictures.Of(content).DistinctBy(picture => picture.File).GroupBy(picture => picture.Bundle))
        {
            var sprites = (
                from picture in bundle
                let file = files.GetValueOrDefault(picture.File)
                where file != null
                select file with { Name = picture.Name }).ToList();
            // This comes before the placeholder is added, so an icon atlas without any art gets no
            // bundle.
            if (sprites.Count == 0)
            {
                continue;
            }

            // An icon atlas always has a sprite "0": where no art gives one, AtlasPart draws a
            // transparent picture for the missing file.
            if (bundle.Key.StartsWith(IconAtlas) && sprites.TrueForAll(sprite => sprite.Name != "0"))
            {
                sprites.Add(new SpriteSource("0", null));
            }

            // The whole atlas takes its scale from the first picture of the group.
            yield return new Bundle(bundle.Key, [AtlasPart.Of(Path.GetFileName(bundle.Key), bundle.First().PixelsPerUnit, sprites)]);
        }
    }

    /// <summary>
    /// The files are sorted because their order enters the atlas recipe, and a directory listing
    /// promises none; otherwise an unchanged figure could get a new key. Sprites keep the extension
    /// in their names.
    /// </summary>
    private IEnumerable<Bundle> Figures() =>
        from figure in Models.Fighters(content).Concat(Models.Effects(content)).DistinctBy(figure => figure.File)
        let folder = Path.Combine(places.Art, figure.File)
        let model = Path.Combine(folder, "model.json")
        where File.Exists(model)
        let parts = Directory.GetFiles(folder, "*.png").Order(StringComparer.Ordinal).Select(file => new SpriteSource(Path.GetFileName(file), file))
        select new Bundle(figure.Bundle, [Part.File($"{figure.Name}.model", model), AtlasPart.Of(figure.Name, 2, [.. parts])]);

    /// <summary>
    /// Islands may share a layout, which is then written once. A number without a plan is skipped.
    /// </summary>
    private IEnumerable<Bundle> Layouts() =>
        from number in content.Rows<IslandTmpl>().Select(island => island.staticRes).Distinct()
        let plan = content.FindPlan(number)
        where plan != null
        select new Bundle($"tilemapdata/{number}", [Part.Bytes($"{number}.bytes", plan.ToGrid().Write())]);

    private IEnumerable<Bundle> Sounds() =>
        from sound in Checker.Assets.Sounds.All
        let file = Path.Combine(places.Audio, sound.File + ".ogg")
        where File.Exists(file)
        select new Bundle(sound.Bundle, [Part.File(Path.GetFileName(file), file)]);
}
