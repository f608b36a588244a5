/*
 * Gathers all opponents and pets as numbered works. Each Beast yields the works of its figure and
 * a portrait, where the scene is painted first, then the figure, then any air before it. Four foes
 * from Foes yield only the works of their figures. Numbers become file names, so they must be
 * unique here and differ from those of Disciples, which begin at 1.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>All who fight and are no disciples: as they fight, and how their portraits look.</summary>
public sealed class Bestiary : ISubject
{
    /// <summary>
    /// Some of these foes wear faces from the painters of people, so that folder counts as a source
    /// here too.
    /// </summary>
    public IEnumerable<string> Sources => ["../tools/painter/people"];

    /// <summary>
    /// 35, 40, 43 and 44 are missing from Monsters because they are given here. To turn one into a
    /// Beast, take it out of this line, or its unit would come twice.
    /// </summary>
    public IEnumerable<Work> Works =>
    [
        .. Monsters.Concat(PetList).SelectMany(beast => beast.Works),
        // Their portraits hang with those of other people.
        .. Foes.Granny.Works("units/35"), .. Foes.Shadow.Works("units/40"), .. Foes.Robber.Works("units/43"), .. Foes.Spirit.Works("units/44"),
    ];

    /// <summary>
    /// After the number and figure come Near, the pixels for one unit, and Heart, the point of the
    /// body that Beast puts at (160, 215) in a picture of 320 by 400. The crab's ground line thus
    /// lies at 215 + 44 * 3.3, about 360, still in the picture. The golem's would lie at 215 + 134
    /// * 3.2, about 644, so only its upper part shows. Bigger beasts need a smaller Near. The list
    /// and its puppets are built again at every read.
    /// </summary>
    public static IEnumerable<Beast> Monsters =>
    [
        new(21, Beasts.TideCrab(), 3.3f, new(0, -44), Haunts.Shore()),
        new(22, Beasts.LampThief(), 3.6f, new(-14, -42), Haunts.Deep("#2F5F8A", "#14304F")),
        new(23, Beasts.UmbrellaJelly(), 3.3f, new(1, -96), Haunts.Deep("#BFDCDC", "#6FA8B8", 3)),
        new(24, Beasts.ReefFrog(), 3.6f, new(-24, -44), Haunts.Shore("#E9DCC0", "#9FC4B8")),
        new(25, Beasts.IronTurtle(), 2.9f, new(-36, -62), Haunts.Shore("#D8E0D0", "#8FB8B4")),
        new(26, Beasts.ScissorShark(), 3.4f, new(-30, -34), Haunts.Deep("#9CC8D0", "#3F7C98", 5)),
        new(27, Beasts.ReefWolf(), 3.7f, new(-46, -64), Haunts.Storm("#C4CCCC", "#7F9CA4")),
        new(28, Beasts.BladeFish(), 3, new(-14, -86), Haunts.Shore("#F0DCBC", "#8FC0C4")),
        new(29, Beasts.InkOctopus(), 2.1f, new(0, -86), Haunts.Deep("#6F6A90", "#2A2444", 7)),
        new(30, Beasts.StoneSnake(), 2.9f, new(-20, -112), Haunts.Shore("#DDD9C0", "#A8BCA8")),
        new(31, Beasts.BoatCarp(), 2.4f, new(-30, -56), Haunts.Storm("#E6C898", "#8FB4B0")),
        new(32, Beasts.ThunderEel(), 3.7f, new(-44, -34), Haunts.Storm("#A8A4C8", "#4F5488")),
        new(33, Beasts.BoneWhale(), 1.9f, new(-24, -86), Haunts.Storm("#B8C8C8", "#5F8088")),
        new(34, Beasts.ThreeHeads(), 1.75f, new(-26, -116), Haunts.Storm("#C8D0B8", "#5F9C98")),
        new(36, Beasts.MountainWhale(), 1.5f, new(-26, -92), Haunts.Shore("#F0E0C0", "#7FB4BC")),
        new(37, Beasts.RedTide(), 1.55f, new(2, -122), Haunts.Deep("#E8A890", "#8A3040", 9)),
        new(38, Beasts.AbyssDragon(), 1.8f, new(-46, -176), Haunts.Deep("#3F5C94", "#0F1436", 11)),
        new(39, Beasts.AncientKun(), 1.35f, new(-18, -104), Haunts.Moon("#24427A", "#7FA8B4")),
        new(41, Beasts.StormEye(), 1.9f, new(0, -118), Haunts.Storm("#A8A4CC", "#4A4A80")),
        new(42, Foes.Golem, 3.2f, new(-4, -134), Haunts.Garden("#D8DCC8", "#A8BCA0", canvas => canvas.DrawPlumes(new(280, 410), 3))),
    ];

    /// <summary>
    /// Pets work like Monsters and are numbered from 51. Beast paints the scene before it moves and
    /// scales the canvas for the figure, so plants and clouds are placed in the picture's own
    /// pixels, not in units of the pet. Bamboo rooted at y 420 therefore begins below the lower
    /// edge at 400 and seems to grow in from outside.
    /// </summary>
    public static IEnumerable<Beast> PetList =>
    [
        new(51, Pets.Otter(), 4.4f, new(-14, -38), Haunts.Shore("#E9E4CC", "#A4CCC8")),
        new(52, Pets.Rabbit(), 3.9f, new(-8, -46), Haunts.Garden("#BCD8E0", "#DCE8DC", canvas => { canvas.DrawCloud(new(60, 120), 170, 3); canvas.DrawCloud(new(280, 200), 150, 6); })),
        new(53, Pets.Civet(), 4.1f, new(-10, -42), Haunts.Garden("#DDE6CC", "#B4CCA4", canvas => canvas.DrawWillow(0, 320, 5))),
        new(54, Pets.Deer(), 3, new(-10, -70), Haunts.Garden("#E6E8CC", "#B8D0A4", canvas => { canvas.DrawBamboo(new(40, 420), 330, 5); canvas.DrawBamboo(new(290, 420), 260, 7); })),
        new(55, Pets.Crane(), 2.9f, new(-14, -84), Haunts.Garden("#D8E4E8", "#C4D4D4", canvas => canvas.DrawBranch(Palette.Snow, 7, new(330, 330), new(290, 220), new(270, 110), new(200, 20)))),
        new(56, Pets.Kite(), 5, new(-6, -36), Haunts.Garden("#E8DCC4", "#C8CCA8", canvas => canvas.DrawBranch(SKColor.Parse("#D98F4A"), 3, new(-10, 330), new(50, 240), new(60, 130), new(130, 30)))),
        new(57, Pets.BronzeTurtle(), 4.3f, new(-10, -32), Haunts.Shore("#F0E4C4", "#A8CCC0")),
        new(58, Pets.Toad(), 5, new(-12, -28), Haunts.Moon("#2A4A7C", "#5F98A0")),
        new(59, Pets.Fox(), 4, new(-6, -42), Haunts.Garden("#F0D8C0", "#DCC4A0", canvas => canvas.DrawBranch(SKColor.Parse("#D9645A"), 6, new(-10, 330), new(36, 230), new(50, 130), new(120, 22)))),
        new(60, Pets.WhiteDragon(), 4, new(-8, -44), Haunts.Garden("#A8D0D8", "#DCE8D8", canvas => { canvas.DrawCloud(new(60, 330), 190, 8); canvas.DrawCloud(new(280, 180), 150, 4); })),
        new(61, Pets.Stone(), 4.2f, new(-2, -32), Haunts.Garden("#DCE0D0", "#B8C8A4", canvas => canvas.DrawPlumes(new(60, 410), 6))),
        new(62, Pets.LanternTurtle(), 3.7f, new(-8, -46), Haunts.Moon("#1F3F6C", "#4F8490")),
    ];
}
