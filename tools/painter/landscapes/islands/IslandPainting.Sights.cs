/*
 * Paints everything that stands up in the right order of depth. DrawSights has Add turn each
 * blocked place into entries of the shared sights list, then sorts the list and runs the actions.
 * Other methods, such as AddRim, put entries in the same list, and have to do so before the sort.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    /// <summary>
    /// Front is the y by which a sight is sorted; a larger one is painted later and covers more.
    /// Entries with equal values keep the order in which they were added. The list is not emptied
    /// after drawing, so DrawSights should run once per painting.
    /// </summary>
    private readonly List<(float Front, Action Draw)> sights = [];

    /// <summary>Everything that stands up, from the back to the front.</summary>
    private void DrawSights()
    {
        foreach (var place in layout.Blocked)
        {
            Add(place, layout.OvalOf(place.Area));
        }

        // The sort copies the list before the first action runs, so a sight added from inside an
        // action would not be painted.
        foreach (var (_, draw) in sights.OrderBy(sight => sight.Front))
        {
            draw();
        }
    }

    /// <summary>
    /// A kind without a case adds nothing here: a river, for one, is painted by DrawBrooks.
    /// </summary>
    private void Add(Layout.Place place, Oval oval)
    {
        // Built from the landscape and the position, so a place keeps its shape: a StaticRes of 12
        // and an X of 340 give 1540.
        var seed = layout.StaticRes * 100 + (int)oval.X;
        switch (place.Kind)
        {
            case "peak":
                AddMountain(oval, place.Height, seed, climate.Rocks, place.Height < 320 ? 1.1f : 2, place.Height > 600 ? 17 : 12);
                break;
            case "hills":
                AddMountain(oval, place.Height, seed, [Rock.Teal, Rock.Blue], 0.9f, 11);
                break;
            case "ridge":
                AddRidge(oval, place.Height, seed);
                break;
            case "ice":
                AddMountain(oval, place.Height, seed, climate.Rocks, 2.6f, 14);
                break;
            case "mesa":
                sights.Add((oval.Y, () => new TableMountain(oval, place.Height, 3, Rock.Red, [SKColor.Parse("#D9B27A"), SKColor.Parse("#B0AB68")], seed) { Ore = Palette.Gold }.Draw(canvas)));
                break;
            case "cliff":
                AddCliff(oval, place.Height, seed);
                break;
            case "volcano":
                sights.Add((oval.Y, () => new Volcano(oval, place.Height, seed).Draw(canvas)));
                break;
            case "pines" or "firs" or "forest" or "bamboo" or "palms" or "reeds":
                AddWood(oval, place.Kind, place.Height);
                break;
            case "lake":
                AddIslet(oval);
                break;
            case "bay":
                AddHarbour(oval);
                break;
            case "water" when climate.IsCold:
                sights.Add((oval.Y, () => canvas.DrawMist(new(oval.X, oval.Y - 50), oval.RadiusX * 2, 70, seed, 0.9f)));
                break;
            case "rocks" or "lava" or "dunes":
                AddStones(oval, place.Kind);
                break;
        }
    }
}
