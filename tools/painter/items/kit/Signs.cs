/*
 * Holds path data for Icon.Sign, which scales it by size / 10 and strokes it in one colour.
 * Nothing is filled there, so closed figures show as outlines, and lines drawn across them stay
 * visible. Coordinates run around (0, 0) with y downwards; a few tips go to 11, so leave a little
 * room around a sign.
 */
namespace Cangming.Painter.Items;

/// <summary>Signs of few strokes for seals, covers and charms. Each reaches 10 to every side.</summary>
public static class Signs
{
    public const string Wave = "M-10,3 C-8,-8 2,-10 6,-3 C7,1 3,4 1,1 M-10,3 C-4,8 4,8 10,3 M-8,9 C-3,12 4,11 9,8";
    public const string Sword = "M0,-10 L2.4,-6 V3 H-2.4 V-6Z M-5.5,3 H5.5 M0,3 V10";
    public const string Leaf = "M-7,9 C-10,-4 0,-10 9,-9 C10,1 3,9 -5,6 M-7,9 L4,-4";
    /// <summary>
    /// Both arcs bulge to the left between the same two points, the outer with 9.4 and the inner
    /// with 8.4, which leaves a crescent open to the right. The points lie 15.2 apart, so a radius
    /// under 7.6 would be scaled up by the SVG rules.
    /// </summary>
    public const string Moon = "M3,-9 A9.4,9.4 0 1 0 9,5 A8.4,8.4 0 0 1 3,-9Z";
    /// <summary>
    /// A circle needs two half arcs, because SVG leaves out an arc that ends where it starts; Eye,
    /// Pearl and Rings do the same. The eight rays are separate short strokes.
    /// </summary>
    public const string Sun = "M5,0 A5,5 0 1 1 -5,0 A5,5 0 1 1 5,0 M0,-10 V-8.5 M0,10 V8.5 M-10,0 H-8.5 M10,0 H8.5 M-7,-7 L-6,-6 M7,7 L6,6 M-7,7 L-6,6 M7,-7 L6,-6";
    public const string Star = "M0,-10 L2.6,-3.4 L9.6,-3 L4.2,1.4 L6,8.2 L0,4.4 L-6,8.2 L-4.2,1.4 L-9.6,-3 L-2.6,-3.4Z";
    /// <summary>
    /// One line joins five stars. Each h0.1 is a stroke so short that it merely marks a point, and
    /// its look depends on the pen's width and caps: three lie on the line, three apart from it.
    /// </summary>
    public const string Stars = "M-8,6 L-3,1 L2,3 L7,-2 L4,-8 M-8,6 h0.1 M-3,1 h0.1 M7,-2 h0.1 M-6,-7 h0.1 M8,7 h0.1 M1,9 h0.1";
    public const string Flame = "M1,-10 C7,-4 8,0 7,4 C5,11 -6,11 -7,4 C-8,0 -4,-2 -3,-6 C-1,-4 0,-1 0,1 C3,-1 3,-6 1,-10Z";
    /// <summary>
    /// A half turn gives the same figure: (3,-10) answers (-3,10), and (-6,2) answers (6,-2).
    /// </summary>
    public const string Bolt = "M3,-10 L-6,2 H0 L-3,10 L6,-2 H0Z";
    public const string Drop = "M0,-10 C5,-3 7,0 7,3.5 A7,7 0 0 1 -7,3.5 C-7,0 -5,-3 0,-10Z";
    public const string Mountain = "M-10,8 L-5,-2 L-2,2 L3,-9 L10,8Z M0,-2 L3,1 L5,-3";
    public const string Fist = "M-7,-4 H7 V4 C7,8 3,9 0,9 H-3 C-6,9 -7,6 -7,3Z M-3.5,-4 V0 M0,-4 V0 M3.5,-4 V0 M-7,3 H2";
    public const string Boot = "M-5,-9 H3 V1 C4,4 9,4 9,8 H-5Z M-10,-4 H-8 M-10,1 H-8";
    public const string Eye = "M-10,0 C-5,-7 5,-7 10,0 C5,7 -5,7 -10,0Z M3,0 A3,3 0 1 1 -3,0 A3,3 0 1 1 3,0";
    public const string Cloud = "M-6,6 A4.5,4.5 0 0 1 -6,-3 A6,6 0 0 1 5,-5 A5.5,5.5 0 0 1 6,6Z M-2,1 A3,3 0 0 1 3,1";
    public const string Heart = "M0,9 C-13,0 -9,-9 -4.5,-8 C-1.5,-8 0,-5 0,-4 C0,-5 1.5,-8 4.5,-8 C9,-9 13,0 0,9Z";
    public const string Shield = "M0,-10 C3,-7 6,-7 8,-7 C9,2 5,8 0,10 C-5,8 -9,2 -8,-7 C-6,-7 -3,-7 0,-10Z";
    public const string Spiral = "M0,0 C3,-3 6,1 3,4 C-2,8 -8,3 -6,-3 C-4,-10 7,-10 9,-2 C10,4 8,7 6,9";
    public const string Pearl = "M8,0 A8,8 0 1 1 -8,0 A8,8 0 1 1 8,0 M-4,-1 A4,4 0 0 1 0,-5";
    /// <summary>
    /// One unbroken stroke: up the stalk to (0,0), round the left leaf back to it, then round the
    /// right leaf.
    /// </summary>
    public const string Sprout = "M0,10 V0 C-1,-7 -7,-8 -10,-7 C-9,0 -4,2 0,0 C1,-8 6,-10 10,-9 C10,-2 5,2 0,0";
    public const string Snow = "M0,-10 V10 M-8.7,-5 L8.7,5 M8.7,-5 L-8.7,5 M-3,-8.5 L0,-6 L3,-8.5 M-3,8.5 L0,6 L3,8.5";
    public const string Gate = "M-8.5,10 V-5 C-8.5,-11 8.5,-11 8.5,-5 V10Z M0,-9.5 V10 M-3.2,1 v0.1 M3.2,1 v0.1";
    /// <summary>
    /// The right petal is the left one with x negated, so change both together.
    /// </summary>
    public const string Lotus = "M0,7 C-5,3 -5,-4 0,-9 C5,-4 5,3 0,7 C-6,8 -10,3 -10,-3 C-7,-3 -5,-1 -4,1 M0,7 C6,8 10,3 10,-3 C7,-3 5,-1 4,1";
    public const string Hammer = "M-8,-8 H5 V-2 H-8Z M-2,-2 V10 M5,-7 L9,-4";
    /// <summary>
    /// The toes use relative steps, and the right pair negates x in both start and step.
    /// </summary>
    public const string Paw = "M0,-1 C5,-1 8,5 6.5,8 C5,10.5 2,8.5 0,8.5 C-2,8.5 -5,10.5 -6.5,8 C-8,5 -5,-1 0,-1Z M-9,-1 l0.3,-1 M-4,-7 l0.2,-1.4 M4,-7 l-0.2,-1.4 M9,-1 l-0.3,-1";
    public const string Cauldron = "M-7,-4 H7 C9,3 6,6 0,6 C-6,6 -9,3 -7,-4Z M-5,6 L-6,10 M5,6 L6,10 M-5,-4 V-8 M5,-4 V-8 M0,-7 C-2,-9 2,-9 0,-11";
    public const string Tree = "M0,10 V-1 M0,4 L-4,1 M0,2 L4,-1 M-8,0 C-10,-5 -5,-7 -4,-7 C-3,-11 5,-11 5,-7 C10,-7 10,0 6,1 M-8,0 C-6,2 -4,1 -3,0";
    public const string Hill = "M-9,8 H9 M-7,3 H7 M-4,-2 H4 M-1.5,-7 H1.5";
    public const string Rings = "M10,0 A10,10 0 1 1 -10,0 A10,10 0 1 1 10,0 M5.5,0 A5.5,5.5 0 1 1 -5.5,0 A5.5,5.5 0 1 1 5.5,0 M0,0 h0.1";
    public const string Peach = "M0,-4 C3,-8 10,-6 9.5,1 C9,7 3,9 0,11 C-3,9 -9,7 -9.5,1 C-10,-6 -3,-8 0,-4Z M0,-4 V-7 C2,-11 7,-12 10,-10 C8,-7 4,-6 0,-7";
    public const string Cup = "M-9,-2 H9 C9,6 5,8 0,8 C-5,8 -9,6 -9,-2Z M-4,10.5 H4 M-3.5,-5 C-6,-7.5 -1,-8.5 -3.5,-11 M3.5,-5 C1,-7.5 6,-8.5 3.5,-11";
    /// <summary>
    /// The second knob is the first after a half turn, each coordinate negated.
    /// </summary>
    public const string Bone = "M-5,3 L3,-5 C2,-9 6,-11 8,-8 C11,-6 9,-2 5,-3 L-3,5 C-2,9 -6,11 -8,8 C-11,6 -9,2 -5,3Z";
    public const string Writing = "M-6,-9 H6 M0,-9 V-4 M-7,-4 H7 M-4,-4 C-4,2 4,0 4,-4 M0,-1 C-8,3 8,4 0,7 C-4,8 -3,10 0,10";
    public const string Anvil = "M-10,-6 H10 C8,0 4,0 4,3 V5 H8 V9 H-8 V5 H-4 V3 C-4,0 -8,-1 -10,-6Z";
    public const string Lamp = "M-10,3 H10 C8,10 -8,10 -10,3Z M0,2 C-6,-2 -1,-5 1,-11 C6,-5 6,0 0,2";
    /// <summary>
    /// The blades cross at (0,0). Each guard crosses its blade at a right angle, at (-6,6) and
    /// (6,6), one unit before the blade's end.
    /// </summary>
    public const string Swords = "M-9,-9 L7,7 M9,-9 L-7,7 M-9,3 L-3,9 M9,3 L3,9 M0,-11 V-4";
}
