namespace Cangming.Painter.Fighters;

/// <summary>
/// How limbs move over some seconds. Every key is a time and what holds then; between two the value flows softly.
/// Turns count from the angles at which the limbs rest.
/// </summary>
public sealed class Motion
{
    private readonly Dictionary<string, Dictionary<string, float[][]>> timelines = [];
    private readonly IReadOnlyDictionary<string, float> restAngles;

    public Motion(float length, IReadOnlyDictionary<string, float>? rest = null)
    {
        (Length, restAngles) = (length, rest ?? new Dictionary<string, float>());
        foreach (var limb in restAngles.Keys)
        {
            Turn(limb, (0, 0));
        }
    }

    public float Length { get; }

    public IReadOnlyDictionary<string, Dictionary<string, float[][]>> Keys => timelines;

    /// <summary>Degrees clockwise.</summary>
    public Motion Turn(string limb, params (float Time, float Angle)[] keys) =>
        Add(limb, "turn", keys.Select(key => new[] { key.Time, restAngles.GetValueOrDefault(limb) + key.Angle }));

    public Motion Move(string limb, params (float Time, float X, float Y)[] keys) => Add(limb, "move", keys.Select(key => new[] { key.Time, key.X, key.Y }));

    public Motion Size(string limb, params (float Time, float X, float Y)[] keys) => Add(limb, "size", keys.Select(key => new[] { key.Time, key.X, key.Y }));

    public Motion Fade(string limb, params (float Time, float Opacity)[] keys) => Add(limb, "fade", keys.Select(key => new[] { key.Time, key.Opacity }));

    /// <summary>To and fro, so many times in the whole length, so that it can loop; late by a part of a swing.</summary>
    public Motion Sway(string limb, float reach, float late = 0, int times = 1) => Turn(limb, Wave(reach, late, times));

    /// <summary>Up and down.</summary>
    public Motion Bob(string limb, float rise, float late = 0, int times = 1) =>
        Move(limb, [.. Wave(rise, late, times).Select(key => (key.Time, 0f, -key.Value))]);

    /// <summary>The same for a figure so many times as large.</summary>
    public Motion Scale(float size)
    {
        var scaled = new Motion(Length);
        foreach (var (limb, kinds) in timelines)
        {
            foreach (var (kind, keys) in kinds)
            {
                scaled.Add(limb, kind, kind == "move" ? keys.Select(key => new[] { key[0], key[1] * size, key[2] * size }) : keys);
            }
        }

        return scaled;
    }

    public float Value(string limb, string kind, int index, float time, float rest)
    {
        if (!timelines.TryGetValue(limb, out var kinds) || !kinds.TryGetValue(kind, out var keys))
        {
            return rest;
        }

        var next = Array.FindIndex(keys, key => key[0] > time);
        if (next <= 0)
        {
            return keys[next < 0 ? ^1 : 0][index];
        }

        var (from, to) = (keys[next - 1], keys[next]);
        var share = (time - from[0]) / (to[0] - from[0]);
        return from[index] + (to[index] - from[index]) * (0.5f - MathF.Cos(share * MathF.PI) / 2);
    }

    private (float Time, float Value)[] Wave(float reach, float late, int times) =>
        [.. Enumerable.Range(0, 8 * times + 1).Select(i => (Length * i / (8 * times), reach * MathF.Sin((i / 8f - late) * MathF.Tau)))];

    private Motion Add(string limb, string kind, IEnumerable<float[]> keys)
    {
        if (!timelines.TryGetValue(limb, out var kinds))
        {
            timelines[limb] = kinds = [];
        }

        kinds[kind] = [.. keys.Select(key => key.Select(value => MathF.Round(value, 3)).ToArray())];
        return this;
    }
}
