/*
 * Makes one puppet for each of five furred or fluffy pets. They share one path: Legs.Of gives the
 * shadow and legs, With adds tail, body and head, and the rig's Make joins them. The head comes
 * from a PetHead, whose Draw is passed on as the painter. Painters run later, whenever the puppet
 * is drawn, and use the colours and helpers of the method that made them.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>Beasts that one raises. They are young, and know that they are loved.</summary>
public static partial class Pets
{
    /// <summary>
    /// The build shared by four of the pets. Its first number, 30, and its last, 12, are also the
    /// height and knee given to Legs.Of; change them together, or the legs no longer fit the body.
    /// </summary>
    private static BeastRig Small => new(30, 13, 14, new(-12, -9), new(20, -5), 12);

    /// <summary>An otter that never lets go of its stone.</summary>
    public static Puppet Otter()
    {
        string[] fur = ["#B08A66", "#8A6546", "#6A4A34"], belly = ["#EBD8BC", "#D8BE9A"];
        // The same colours serve for legs and paws, so no socks show. The final true gives fur,
        // which matches the pelt of the body.
        return Small.Make(Legs.Of(fur, fur, 10, 30, 12, true).With(
            ("tail", canvas => canvas.DrawPelt(fur, new(-6, -6), new(10, -4), new(28, 8), new(42, 18), new(40, 23), new(22, 18), new(4, 10), new(-6, 6))),
            ("body", canvas =>
            {
                canvas.DrawPelt(fur, new(-20, -10), new(-4, -15), new(16, -13), new(25, -2), new(22, 10), new(4, 14), new(-14, 13), new(-23, 2));
                // The belly melts into the fur towards the upper right, so it has no hard edge on
                // the flank.
                canvas.Melt(new(4, 0), new(-8, 4), () => canvas.DrawForm(belly, new(-18, 0), new(-6, 4), new(4, 10), new(-6, 13), new(-16, 10)));
            }
        ),
            ("head", new PetHead(fur, belly, "#6A4026")
            {
                Behind = canvas => { canvas.DrawPelt(fur, new(4, -26), new(12, -28), new(13, -20), new(6, -18)); canvas.DrawPelt(fur, new(-24, -26), new(-17, -32), new(-14, -25)); },
                Before = canvas =>
                {
                    // Three whiskers that fan out: they start between y = -5.6 and -3.2, and end
                    // between -9.2 and 1.6.
                    foreach (var y in new[] { -4f, -1f, 2f })
                    {
                        canvas.DrawLine("#F4EAD8", 1, new(-14, -4 + y * 0.4f), new(-4, -3 + y), new(4, -2 + y * 1.8f));
                    }

                    // The stone, with both paws around it.
                    canvas.DrawForm(["#C9D0CC", "#8F9C9C", "#66767A"], new(-30, 12), new(-24, 4), new(-14, 4), new(-8, 12), new(-13, 20), new(-24, 21));
                    // The paws are painted after the stone, so they lie over it. They belong to
                    // the head, not to the legs, and so stone and paws follow the head when it
                    // turns.
                    canvas.DrawPelt(fur, new(-12, 8), new(-4, 10), new(-4, 15), new(-12, 16), new(-17, 12));
                    canvas.DrawPelt(fur, new(-31, 10), new(-26, 9), new(-24, 13), new(-30, 15));
                },
            }.Draw)));
    }

    /// <summary>A rabbit of cloud: where it sits, the ground gets wet.</summary>
    public static Puppet Rabbit()
    {
        string[] cloud = ["#FFFFFF", "#EDF2F0", "#C3D4DA"], pink = ["#F3C9C0", "#E3A9A4"];
        // Paints balls of cloud in the order given, so later ones overlap earlier ones.
        void Puff(SKCanvas canvas, params (float X, float Y, float Size)[] puffs)
        {
            foreach (var (x, y, size) in puffs)
            {
                // The whole number is made from the puff's own place and size, as 29 for (16, 4,
                // 13). Blob thus gets the same values at every paint, while most puffs get a
                // number of their own.
                using var puff = Shapes.Blob(new(x, y), size, size * 0.9f, 0.12f, (int)(x + size), 11);
                canvas.DrawForm(puff, cloud);
                // The curl is measured in parts of the size, so it stays inside small and large
                // puffs alike.
                canvas.DrawLine("#9FB8C2", 1.2f, new(x - size * 0.4f, y + size * 0.3f), new(x - size * 0.1f, y - size * 0.4f), new(x + size * 0.4f, y - size * 0.1f), new(x + size * 0.1f, y + size * 0.3f));
            }
        }

        // Draws an ear upwards from its root at y = -26. A negative turn leans it to the left, a
        // positive one to the right.
        void Ear(SKCanvas canvas, float x, float turn)
        {
            canvas.Save();
            canvas.Translate(x, -26);
            canvas.RotateDegrees(turn);
            canvas.DrawForm(cloud, new(-5, 4), new(-7, -14), new(-3, -32), new(4, -30), new(7, -12), new(5, 4));
            canvas.DrawForm(pink, new(-2, 0), new(-3.4f, -13), new(-0.6f, -25), new(3, -12), new(2, 0));
            canvas.Restore();
        }

        // Legs.Of is left without fur here, and the head sets IsFurred to false, so cloud meets
        // cloud. Cheeks of the same colour and a Muzzle of 0 let the face stay round.
        return Small.Make(Legs.Of(cloud, cloud, 10, 30, 12).With(
            ("tail", canvas => Puff(canvas, (2, -2, 8), (8, 3, 6))),
            ("body", canvas => Puff(canvas, (16, 4, 13), (-14, 4, 12), (14, -8, 11), (0, -8, 13), (2, 6, 13))),
            ("head", new PetHead(cloud, cloud, "#B8434A") { IsFurred = false, Muzzle = 0, Nose = "#D98A88", Behind = canvas => { Ear(canvas, -16, -14); Ear(canvas, 0, 16); }, Before = canvas => Puff(canvas, (-8, -30, 6), (0, -27, 5)) }.Draw)));
    }

    /// <summary>A spotted cat whose eyes are the colour of deep water.</summary>
    public static Puppet Civet()
    {
        string[] fur = ["#CDB088", "#A8875E", "#7F6244"], light = ["#F3E6CC", "#DFCBA6"];
        // The paws take the light colour, while the upper legs keep that of the fur.
        return Small.Make(Legs.Of(fur, light, 9, 30, 12, true).With(
            ("tail", canvas =>
            {
                canvas.DrawPelt(fur, new(-4, -5), new(10, -8), new(24, -20), new(34, -34), new(42, -30), new(36, -14), new(22, 2), new(6, 6), new(-4, 5));
                // The places follow the curve of the tail outline above. If the tail is reshaped,
                // these must move with it.
                foreach (var (x, y) in new[] { (12f, -3f), (21f, -10f), (29f, -20f), (35f, -29f) })
                {
                    canvas.DrawLine("#5A4230", 6, new(x - 3, y - 7), new(x + 1, y), new(x + 6, y + 5));
                }
            }
        ),
            ("body", canvas =>
            {
                canvas.DrawPelt(fur, new(-20, -8), new(-2, -13), new(16, -12), new(24, -2), new(20, 10), new(2, 12), new(-14, 12), new(-22, 2));
                // The spots come after the pelt and keep clear of its edge, as nothing here cuts
                // them off at the outline.
                canvas.DrawSpots("#5A4230", (-6, -6, 2.4f), (2, -8, 2.6f), (10, -7, 2.4f), (17, -4, 2), (-2, 0, 2), (6, 0, 2.4f), (14, 3, 2));
            }
        ),
            ("head", new PetHead(fur, light, "#3FB89A")
            {
                EyeSize = 4.6f,
                Behind = canvas =>
                {
                    // The far ear is plain; only the near one shows its pink inside. The skull
                    // covers the lower ends of both.
                    canvas.DrawPelt(fur, new(-26, -20), new(-26, -42), new(-10, -30));
                    canvas.DrawPelt(fur, new(-6, -30), new(8, -43), new(11, -18));
                    canvas.DrawForm(["#E3A99A", "#C98A7C"], new(0, -29), new(7, -38), new(8, -23));
                },
                Before = canvas =>
                {
                    // Two stripes on the brow and one beside the cheek. They are in Before because
                    // the skull would hide them.
                    canvas.DrawLine("#5A4230", 3, new(-16, -29), new(-15, -23), new(-16, -19));
                    canvas.DrawLine("#5A4230", 3, new(-8, -30), new(-8, -25), new(-10, -20));
                    canvas.DrawLine("#5A4230", 2.6f, new(2, -10), new(6, -6), new(7, -1));
                },
            }.Draw)));
    }

    /// <summary>A fawn with antlers of wood: in spring they are in leaf.</summary>
    public static Puppet Deer()
    {
        string[] fur = ["#D9AC78", "#B8844E", "#8F6238"], light = ["#FAF0DC", "#E9D6B4"];
        // Draws one antler from its root at x. Side is -1 or 1 and mirrors the offsets: the main
        // beam from -16 with side -1 ends at x = -30, and from -2 with side 1 at x = 12.
        void Antler(SKCanvas canvas, float x, float side)
        {
            using var wood = new Ink();
            // The beam and its two branches are gathered in one Ink and drawn together in one
            // colour. Each branch starts on or close to the beam, so the joins are covered.
            wood.Flow(canvas.Thin(7), new(x, -26), new(x + side * 5, -38), new(x + side * 13, -48), new(x + side * 14, -60))
                .Flow(canvas.Thin(5), new(x + side * 5, -38), new(x - side * 2, -46), new(x - side * 2, -54)).Flow(canvas.Thin(4.5f), new(x + side * 12, -47), new(x + side * 21, -51), new(x + side * 24, -58));
            wood.Draw(canvas, SKColor.Parse("#6E4A2C"));
            // The first three places are the tips of the beam and the branches; the others sit
            // along the wood. The leaves come after the wood, so they lie over it.
            foreach (var (tx, ty, turn) in new[] { (14f, -60f, -80f), (-2f, -54f, -100f), (24f, -58f, -50f), (13f, -52f, 10f), (4f, -41f, 190f) })
            {
                canvas.DrawLeaves(new(x + side * tx, ty), 9, turn, turn + 60);
            }
        }

        // The deer is taller and has a rig of its own. Its 44 and 20 are repeated in Legs.Of as
        // height and knee, which makes the lower leg 18.72 long.
        return new BeastRig(44, 15, 16, new(-18, -14), new(22, -8), 20).Make(Legs.Of(fur, light, 8, 44, 20, true).With(
            ("tail", canvas => canvas.DrawForm(light, new(-4, -4), new(6, -8), new(12, 0), new(6, 6), new(-4, 4))),
            ("body", canvas =>
            {
                canvas.DrawPelt(fur, new(-16, -24), new(-10, -14), new(14, -13), new(25, -4), new(21, 10), new(2, 11), new(-16, 12), new(-25, -2), new(-26, -20));
                // The spots are in the body's painter, so they move with the body and stay off the
                // neck and head.
                canvas.DrawSpots("#FAF0DC", (-4, -7, 2), (4, -8, 2), (12, -7, 2), (18, -2, 1.7f), (0, -1, 1.8f), (8, 0, 2), (15, 4, 1.6f));
            }
        ),
            ("head", new PetHead(fur, light, "#5A3420")
            {
                Muzzle = 5,
                EyeSize = 4.2f,
                Behind = canvas => { Antler(canvas, -16, -1); Antler(canvas, -2, 1); canvas.DrawPelt(fur, new(6, -22), new(22, -28), new(20, -18), new(9, -14)); canvas.DrawPelt(fur, new(-24, -22), new(-38, -27), new(-34, -18), new(-25, -15)); },
            }.Draw)));
    }

    /// <summary>A fox that warms the room. Curtains do not like it.</summary>
    public static Puppet Fox()
    {
        string[] fur = ["#F0A45C", "#D9713A", "#A84A28"], light = ["#FFF6E4", "#F0DCC0"], socks = ["#7A3A28", "#4A2A24"];
        return Small.Make(Legs.Of(fur, socks, 8, 30, 12, true).With(
            ("tail", canvas =>
            {
                // Three flames from one root make the tail. The longest, 62, stands between the
                // other two and comes last, so it is in front.
                foreach (var (turn, height) in new[] { (38f, 52f), (66f, 46f), (52f, 62f) })
                {
                    canvas.Save();
                    canvas.Translate(-2, 2);
                    canvas.RotateDegrees(turn);
                    // Scaled after the turn, so the flame gets thinner across its own width,
                    // whichever way it leans.
                    canvas.Scale(0.8f, 1);
                    // Tongue returns a painter, which is called on the turned canvas at once.
                    Lights.Tongue("#FFF2B8", "#F4A03C", "#C8402A", height)(canvas);
                    canvas.Restore();
                }
            }
        ),
            ("body", canvas =>
            {
                canvas.DrawPelt(fur, new(-20, -8), new(-2, -12), new(16, -11), new(23, -2), new(19, 10), new(2, 11), new(-14, 12), new(-22, 2));
                // The light chest melts into the red fur to its right.
                canvas.Melt(new(-2, 0), new(-12, 2), () => canvas.DrawForm(light, new(-20, -2), new(-8, 2), new(-4, 10), new(-16, 13)));
            }
        ),
            ("head", new PetHead(fur, light, "#8A4A1C")
            {
                Muzzle = 5,
                Behind = canvas =>
                {
                    canvas.DrawPelt(fur, new(-26, -18), new(-27, -46), new(-10, -30));
                    canvas.DrawPelt(fur, new(-6, -30), new(9, -48), new(12, -16));
                    // The dark colour of the socks comes back inside the near ear, painted over
                    // its fur.
                    canvas.DrawForm(socks, new(1, -30), new(8, -43), new(9, -24));
                },
                Before = canvas => canvas.DrawPelt(light, new(-4, 5), new(0, -2), new(6, -5), new(12, -6), new(9, 1), new(12, 5), new(4, 8)),
            }.Draw)));
    }
}
