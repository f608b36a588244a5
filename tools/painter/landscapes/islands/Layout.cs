using System.Text.Json;

namespace Cangming.Painter.Landscapes;

/// <summary>What lies where on an island. The painter measures downwards, as pictures do; the files upwards.</summary>
public sealed record Layout(int StaticRes, int Columns, int Rows, float[][] Land, Layout.Place[] Blocked, Layout.Site[] Sites)
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNameCaseInsensitive = true };

    public int Width => Columns * 64;
    public int Height => Rows * 16;

    /// <summary>Ground on which nobody builds, and what rises there.</summary>
    public sealed record Place(string Kind, float[] Area, float Height);

    /// <summary>Where a building stands from the start; those of type 3 are hidden.</summary>
    public sealed record Site([property: System.Text.Json.Serialization.JsonPropertyName("site")] int Type, float[] Centre);

    public static Layout Read(string file) => JsonSerializer.Deserialize<Layout>(File.ReadAllBytes(file), Options)
        ?? throw new FormatException($"{file} holds no island.");

    /// <summary>As it looks from a ship: flat ground, and heights that rise to the upper edge.</summary>
    public Layout FromAfar(float flat = 0.62f)
    {
        // The water in front keeps its room, whatever lies flat.
        float Level(float y) => y * flat + 90 * (1 - flat);
        float[] Flatten(float[] area) => [area[0], Level(area[1]), area[2], area[3] * flat];
        var room = Blocked.Where(place => place.Height > 0).Select(place => (Height * 0.96f - Level(place.Area[1])) / place.Height);
        var stretch = Math.Min(1.8f, room.DefaultIfEmpty(1).Min());
        return this with
        {
            Land = [.. Land.Select(Flatten)],
            Blocked = [.. Blocked.Select(place => place.Height == 0 ? place with { Area = Flatten(place.Area) } : place with
            {
                Area = [place.Area[0], Level(place.Area[1]), place.Area[2] * (place.Height > place.Area[2] ? 1.35f : 1), place.Area[3] * flat],
                Height = place.Height * (place.Kind is "cliff" or "mesa" or "hills" ? 1 : stretch),
            })],
            Sites = [.. Sites.Select(site => site with { Centre = [site.Centre[0], Level(site.Centre[1])] })],
        };
    }

    public bool Has(string kind) => Blocked.Any(place => place.Kind == kind);

    public Oval OvalOf(float[] area) => new(area[0], Height - area[1], area[2], area[3]);

    public SKPoint PointOf(float[] place) => new(place[0], Height - place[1]);
}
