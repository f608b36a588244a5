using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cangming.Painter.Fighters;

/// <summary>A figure of jointed limbs, the first drawn lowest, with the ways in which it moves.</summary>
public sealed record Puppet(Limb[] Limbs, IReadOnlyDictionary<string, Motion> Motions)
{
    private static readonly JsonSerializerOptions Format = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };

    /// <summary>For effects: seconds until it vanishes, and for which it follows its target.</summary>
    public (float Duration, float BindTargetTime)? Ends { get; init; }

    /// <summary>The pictures of its limbs, and the plan by which the game puts them together.</summary>
    public IEnumerable<Work> Works(string folder) =>
        [.. Limbs.Where(limb => limb.Paint is not null).Select(limb => Paint(folder, limb)), new Writing($"{folder}/model.json", Plan)];

    /// <summary>Draws the whole figure at a moment of a motion, standing on the canvas' origin.</summary>
    public void Draw(SKCanvas canvas, string motion = "act_idle", float time = 0)
    {
        foreach (var limb in Limbs)
        {
            var opacity = Motions[motion].Value(limb.Name, "fade", 1, time, 1);
            if (limb.Paint is null || opacity <= 0)
            {
                continue;
            }

            canvas.Save();
            Place(canvas, limb, Motions[motion], time);
            using var air = SKColors.White.Fade(opacity).Fill();
            if (opacity < 1)
            {
                canvas.SaveLayer(air);
            }

            limb.Paint(canvas);
            if (opacity < 1)
            {
                canvas.Restore();
            }

            canvas.Restore();
        }
    }

    /// <summary>The same figure, so many times as large.</summary>
    public Puppet Scale(float size) => new(
        [.. Limbs.Select(limb => limb with
        {
            At = new(limb.At.X * size, limb.At.Y * size),
            Reach = limb.Reach * size,
            Paint = limb.Paint is not { } paint ? null : canvas => { canvas.Scale(size); paint(canvas); },
        })],
        Motions.ToDictionary(motion => motion.Key, motion => motion.Value.Scale(size)))
    { Ends = Ends };

    private static Picture Paint(string folder, Limb limb) =>
        new($"{folder}/{limb.Name}.png", (int)(limb.Reach * 4), (int)(limb.Reach * 4), canvas =>
        {
            canvas.Scale(2);
            canvas.Translate(limb.Reach, limb.Reach);
            limb.Paint!(canvas);
        });

    private void Place(SKCanvas canvas, Limb limb, Motion motion, float time)
    {
        if (limb.Parent is not null)
        {
            Place(canvas, Limbs.Single(other => other.Name == limb.Parent), motion, time);
        }

        canvas.Translate(limb.At.X + motion.Value(limb.Name, "move", 1, time, 0), limb.At.Y + motion.Value(limb.Name, "move", 2, time, 0));
        canvas.RotateDegrees(motion.Value(limb.Name, "turn", 1, time, 0));
        canvas.Scale(motion.Value(limb.Name, "size", 1, time, 1), motion.Value(limb.Name, "size", 2, time, 1));
    }

    private string Plan() => JsonSerializer.Serialize(new
    {
        duration = Ends?.Duration,
        bindTargetTime = Ends?.BindTargetTime,
        parts = Limbs.Select(limb => new
        {
            name = limb.Name,
            parent = limb.Parent,
            picture = limb.Paint is null ? null : limb.Name + ".png",
            joint = new[] { limb.Reach, limb.Reach },
            at = new[] { limb.At.X, limb.At.Y },
        }),
        animations = Motions.ToDictionary(motion => motion.Key, motion => new { length = motion.Value.Length, parts = motion.Value.Keys }),
    }, Format);
}
