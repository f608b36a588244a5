/*
 * Paints a pet's head in fixed layers: what lies behind, the skull, the cheeks, the eyes, the nose
 * and mouth, and last what lies in front. A pet passes Draw to its rig as the painter of the head,
 * and puts ears or horns into Behind and markings into Before.
 */
namespace Cangming.Painter.Fighters;

/// <summary>A round young head that looks out of the picture, a little to the left. It is painted around the neck.</summary>
public sealed record PetHead(string[] Fur, string[] Cheeks, string Eyes)
{
    public string Nose { get; init; } = "#3A2A2C";

    /// <summary>How far the muzzle stands out.</summary>
    public float Muzzle { get; init; } = 3;

    public float EyeSize { get; init; } = 3.9f;

    public bool IsFurred { get; init; } = true;

    public Action<SKCanvas>? Behind { get; init; }

    public Action<SKCanvas>? Before { get; init; }

    public void Draw(SKCanvas canvas)
    {
        // The skull is painted over this and hides the roots of ears and antlers.
        Behind?.Invoke(canvas);
        SKPoint[] head = [new(7, 2), new(12, -10), new(8, -24), new(-6, -31), new(-20, -27), new(-28, -15), new(-27, -5), new(-18, 4), new(-4, 7)];
        if (IsFurred)
        {
            canvas.DrawPelt(Fur, head);
        }
        else
        {
            canvas.DrawForm(Fur, head);
        }

        // Muzzle pushes only the left points out, so the cheek grows towards where the head looks.
        canvas.DrawForm(Cheeks, new(-8, -4), new(-10, -10), new(-16, -12), new(-24 - Muzzle * 0.7f, -9), new(-27 - Muzzle, -3), new(-21, 3), new(-12, 4));
        canvas.DrawGlow(new(0, -5), 5, 4, SKColor.Parse("#E88A78").Fade(0.5f));
        // The eye further away is narrowed to 0.8, which turns the face a little to the left.
        DrawEye(canvas, new(-21, -14), 0.8f);
        DrawEye(canvas, new(-5, -14), 1);
        // Nose and mouth hang on this point and move with the muzzle: the default of 3 puts it at
        // -23, and 5 at -25.
        var tip = -20 - Muzzle;
        canvas.DrawForm([Nose, Nose], new(tip - 2.4f, -8.4f), new(tip + 2.2f, -8.4f), new(tip, -5.6f));
        canvas.DrawLine("#4A2E2C", 1.5f, new(tip - 4, -3.4f), new(tip - 1.6f, -2.2f), new(tip, -5), new(tip + 2, -2), new(tip + 5, -3.6f));
        Before?.Invoke(canvas);
    }

    private void DrawEye(SKCanvas canvas, SKPoint at, float narrow)
    {
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        // Makes the eye taller than wide: size 3.9 becomes 3.12 by about 4.37 for the far eye.
        canvas.Scale(narrow, 1.12f);
        canvas.DrawEye(default, EyeSize, Eyes);
        canvas.Restore();
    }
}
