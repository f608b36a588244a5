/*
 * Paints six portraits of children from shared parts: a skin, eyes, a mouth, a shirt and a hair
 * style each. Works lists them as actions and wraps each in a picture with a backdrop; the place
 * in the list gives both the file number, 201 to 206, and the colours behind. Draw stacks the
 * parts from skin to hair and fits them to a child's build by moving and scaling the canvas.
 */
namespace Cangming.Painter.People;

/// <summary>Those who are not grown up: whole pictures, as their faces are still much alike. The first three are boys.</summary>
public sealed class Children : ISubject
{
    public const int FirstNumber = 201;

    private static readonly Skin boy = new("#F0C8A4") { Cheek = 7, Jaw = 8, Chin = -9, Neck = 20, Blush = 0.5f };
    private static readonly Skin girl = new("#F9DCC4") { Cheek = 7, Jaw = 6, Chin = -9, Neck = 18, Blush = 0.6f };
    private static readonly Eyes wide = new() { Width = 31, Open = 12, Lower = 5.5f, Tilt = 1, Iris = 9, Fold = 2.6f, Wing = 1.5f, Lash = 2.4f, Shadow = 0.12f };
    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below the one it copies.
    /// </summary>
    private static readonly Eyes merry = wide with { Open = 9, Lower = 2.5f, Iris = 8, Gaze = new(1, 0) };
    private static readonly Mouth small = new("#D9786A") { Width = 19, Upper = 3.4f, Lower = 4.6f, Smile = 2.4f, NoseWidth = -1, NoseLength = -5, Bridge = 0.15f, Height = -3 };

    public IEnumerable<Work> Works => new Action<SKCanvas>[]
    {
        canvas => Draw(canvas, boy, wide, small, Shirt("#D9A24A", "#B4572F"), TwoKnots(null)),
        canvas => Draw(canvas, boy with { Tone = "#E8BC92" }, merry, small with { Width = 23, Smile = 4 }, Shirt("#7FB0A0", "#2F7F74"), Tuft),
        canvas => Draw(canvas, boy with { Tone = "#F4D2B4" }, wide with { Gaze = new(-2, -1) }, small with { Smile = 0.5f }, Shirt("#A9C3D4", "#35618F"), Scarf),
        canvas => Draw(canvas, girl, wide, small, Shirt("#F0C2B0", "#C9584A"), TwoKnots(Palette.Cinnabar.Light(0.08f))),
        canvas => Draw(canvas, girl with { Tone = "#F6D3B6" }, merry, small with { Width = 23, Smile = 4 }, Shirt("#F2DDA0", "#4E8C86"), WomenHair.All[4]),
        canvas => Draw(canvas, girl with { Tone = "#FBE5D4" }, wide with { Gaze = new(1.5f, 0.5f) }, small with { Smile = 0.5f }, Shirt("#E3C9DC", "#8A5C8C"), WomenHair.All[3]),
    }.Select((paint, i) => new Picture($"icons/head/{FirstNumber + i}.png", 320, 400, canvas =>
    {
        // The colours go by position, so a boy added after the third would get the girls'
        // backdrop.
        var (sky, sea) = i < 3 ? ("#BCD3DA", "#7FA6B4") : ("#F0D6D0", "#D9A6A8");
        canvas.FillSilk(sky, sea);
        canvas.DrawRange(new(-10, 180, 330, 330), 0.4f, 3 + i, SKColor.Parse(sea).Dark(0.08f));
        paint(canvas);
    }));

    private static Robe Shirt(string under, string over) => new(new Garment(under, under) { Collar = 8 }, new Garment(over, over) { Collar = 14, Weave = Weaves.Linen });

    private static void Draw(SKCanvas canvas, Skin skin, Eyes eyes, Mouth mouth, Robe robe, Action<SKCanvas> hair)
    {
        // A child's head is large for its shoulders, and its face sits low in it.
        void Head(float down, Action<SKCanvas> part)
        {
            canvas.Save();
            // Read from the last call to the first: the point (164, 200) goes to (162, 234), and
            // all else grows around it. A down of 9 lowers a part by 9.7 pixels, as it is scaled
            // too.
            canvas.Translate(162, 234);
            canvas.Scale(1.14f, 1.08f);
            canvas.Translate(-164, -200 + down);
            part(canvas);
            canvas.Restore();
        }

        canvas.Save();
        // The clip is set outside Head, so it counts in unscaled pixels. It cuts off the enlarged
        // skin at the sides and is lifted before the eyes and hair.
        canvas.ClipRect(new(84, 0, 246, 400));
        Head(0, skin.Draw);
        canvas.Restore();
        // Eyes and brows sink further than the mouth, which shortens the middle of the face.
        Head(9, eyes.Draw);
        Head(9, new Brows(0, 3) { Length = 26, Width = 3.4f, Strength = 0.55f, Height = 4 }.Draw);
        Head(6, mouth.Draw);
        canvas.Save();
        canvas.Translate(168, 400);
        canvas.Scale(0.98f, 0.84f);
        // The robe shrinks around its lower middle, so the shoulders drop while the hem stays at
        // the picture's edge.
        canvas.Translate(-166, -398);
        robe.Draw(canvas, Figure.Woman);
        canvas.Restore();
        Head(0, hair);
    }

    private static Action<SKCanvas> TwoKnots(SKColor? ribbon) => canvas =>
    {
        foreach (var (x, turn) in new[] { (108f, -30f), (216f, 28f) })
        {
            // The knots come before the parted hair, which therefore lies over their roots.
            canvas.DrawBun(new(x, 92), 44, 42, turn);
            if (ribbon is { } colour)
            {
                // A tenth of the turn moves each bow outwards: from 108 to 105, and from 216 to
                // 218.8.
                canvas.DrawBow(new(x + turn * 0.1f, 88), 15, colour);
            }
        }

        canvas.DrawParted(158);
        canvas.DrawFringe(4);
    };

    /// <summary>Shaved but for what stands up.</summary>
    private static void Tuft(SKCanvas canvas)
    {
        canvas.DrawSwept(new(166, 62));
        // Here the knot follows the smooth hair and so stands in front of it.
        canvas.DrawBun(new(166, 74), 34, 46, 8);
        canvas.DrawFringe(-2, 128, 190);
    }

    private static void Scarf(SKCanvas canvas)
    {
        canvas.DrawBun(new(176, 78), 40, 32, 10);
        canvas.DrawParted(140);
        canvas.DrawFringe(-8, 124, 190);
        // The kerchief comes last, over the hair.
        canvas.DrawKerchief(SKColor.Parse("#5F8C7A"), flowered: false);
    }
}
