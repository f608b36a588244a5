using System.Text;
using Avalonia;

namespace Cangming.Engine.Bundles;

/// <summary>
/// An asset is one file, its name before the dot: .class names a class of the game, .model holds a figure or effect,
/// .atlas lists the sprites on the picture beside it (.sheet), .ogg and .wav are sounds, anything else is text.
/// </summary>
public sealed partial class AssetBundle
{
    private const string SheetExtension = ".sheet";

    /// <summary>From so many bytes on, a sound is not kept in memory.</summary>
    private const int LongSound = 1 << 20;

    private static readonly string[] sounds = [".ogg", ".wav"];
    private static readonly string[] inner = [".class", ".model", ".atlas", SheetExtension, .. sounds];

    /// <summary>The asset of that kind and name; all of that kind for the kinds that say so; null when there is none.</summary>
    public object? Load(ABLoadType type, string name) => type switch
    {
        ABLoadType.None => null,
        ABLoadType.Unknow => (object?)LoadTemplate(name) ?? LoadClip(name) ?? LoadText(name) as object,
        ABLoadType.Template or ABLoadType.PoolTemplate => LoadTemplate(name),
        ABLoadType.AudioClip => LoadClip(name),
        ABLoadType.AllAudioClip => All(LoadClip, sounds),
        ABLoadType.Texture => LoadAtlas(name)?.Texture,
        ABLoadType.AllTexture => All(atlas => LoadAtlas(atlas)?.Texture, ".atlas"),
        ABLoadType.Sprite => LoadAtlas(name)?.GetSprite(name),
        ABLoadType.AllSprite => All(LoadAtlas, ".atlas").SelectMany(atlas => atlas.Sprites).ToArray(),
        ABLoadType.SpriteAtlas => LoadIcons(name),
        ABLoadType.Text => LoadText(name),
        ABLoadType.AllText => All(LoadText, [.. files.Keys.Select(Path.GetExtension).Except(inner)!]),
        _ => null,
    };

    public SpriteAtlas? LoadAtlas(string name)
    {
        if (Read(name + ".atlas") is not { } json || Read(name + SheetExtension) is not { } sheet)
        {
            return null;
        }

        var (pixelsPerUnit, places) = AtlasFile.Read(json);
        var texture = Texture.Load(sheet);
        return new SpriteAtlas(name, texture, places.ToDictionary(place => place.Key, place => ToSprite(place.Key, place.Value)));

        Sprite ToSprite(string sprite, AtlasFile.Place place) => new(
            sprite, texture, new PixelRect(place.X, place.Y, place.Width, place.Height),
            new PixelSize(place.CanvasWidth, place.CanvasHeight), new PixelPoint(place.Left, place.Top))
        {
            PixelsPerUnit = pixelsPerUnit,
            Border = new Thickness(place.Border),
        };
    }

    public TextAsset? LoadText(string name)
    {
        var file = files.Keys.FirstOrDefault(file =>
            Path.GetFileNameWithoutExtension(file.AsSpan()).Equals(name, StringComparison.OrdinalIgnoreCase)
            && !inner.Contains(Path.GetExtension(file)));
        return file is null ? null : new TextAsset(Path.GetFileNameWithoutExtension(file), Read(file)!);
    }

    public AudioClip? LoadClip(string name)
    {
        if (path is not null && files.GetValueOrDefault(name + ".ogg") is { Length: > LongSound } music && StoredFile.Find(path, music) is { } open)
        {
            return new AudioClip(Path.GetFileNameWithoutExtension(music.FullName), open);
        }

        foreach (var extension in sounds)
        {
            if (Read(name + extension) is { } bytes)
            {
                return new AudioClip(Path.GetFileNameWithoutExtension(files[name + extension].FullName), bytes);
            }
        }

        return null;
    }

    public Template? LoadTemplate(string name)
    {
        if (Read(name + ".class") is { } className)
        {
            return new ClassTemplate(Path.GetFileNameWithoutExtension(files[name + ".class"].FullName), Encoding.UTF8.GetString(className));
        }

        if (LoadAtlas(name) is not { } atlas)
        {
            return null;
        }

        return Read(name + ".model") is { } model ? new ModelTemplate(name, Model.Read(model), atlas) : new PictureTemplate(name, atlas);
    }

    // Icons are mostly shown small: what that takes is made here, not when the first one appears.
    private SpriteAtlas? LoadIcons(string name)
    {
        var atlas = LoadAtlas(name);
        atlas?.Texture.For(0.25);
        return atlas;
    }

    private T[] All<T>(Func<string, T?> load, params string[] extensions) where T : class =>
    [
        .. from file in files.Keys
           where extensions.Contains(Path.GetExtension(file))
           let asset = load(Path.GetFileNameWithoutExtension(file))
           where asset is not null
           select asset,
    ];
}
