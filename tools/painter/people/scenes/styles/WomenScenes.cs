/*
 * Holds one paint delegate per backdrop, each ending with the hair that hangs down the back. The
 * order matters: silk covers the canvas, motifs go on it, the veil pales both, and the hair comes
 * after the veil to keep its full colour. The last two scenes have no veil, so their discs and
 * clouds stay as strong as they were painted. The hair methods come from Behind, the others mostly
 * from Ground.
 */
namespace Cangming.Painter.People;

/// <summary>What stands behind women, and the hair on their backs, from the plainest to the finest: always on rose silk.</summary>
public static class WomenScenes
{
    /// <summary>
    /// The place in the array picks both the backdrop and the hair, as the two are painted by one
    /// delegate. A new scene needs its own hair call at the end.
    /// </summary>
    public static readonly Action<SKCanvas>[] All =
    [
        canvas =>
        {
            canvas.FillSilk("#EEC3B7", "#DEBCB3");
            canvas.DrawWaves(new(-10, 270, 330, 420), 30, 5, Palette.Foam, 1.5f);
            canvas.DrawPlumes(new(40, 400), 4);
            canvas.DrawPlumes(new(286, 410), 7);
            canvas.Veil("#EBC8BD", 0.25f);
            // Must stay after the veil, which would otherwise pale the hair along with the reeds.
            canvas.DrawWavy();
        },
        canvas =>
        {
            canvas.FillSilk("#EEC5B7", "#E4C0B0");
            // The two willows take 0 to 96 and 240 to 320, leaving the middle free behind the
            // person.
            canvas.DrawWillow(0, 96, 4);
            canvas.DrawWillow(240, 320, 6);
            canvas.Veil("#EDCABC", 0.3f);
            canvas.DrawStraight();
        },
        canvas =>
        {
            canvas.FillSilk("#EFC1B4", "#EAB9A9");
            // The spine is given from root to tip, because the branch thins along it. It starts at
            // -10, outside the canvas, so the thick end is not seen.
            canvas.DrawBranch(SKColor.Parse("#F4EEDF"), 5, new(-10, 250), new(40, 180), new(70, 96), new(130, 30));
            canvas.Veil("#F0C6B9", 0.25f);
            canvas.DrawGathered();
        },
        canvas =>
        {
            canvas.FillSilk("#E9C3B9", "#E0BDB2");
            canvas.DrawBamboo(new(270, 420), 400, 8);
            canvas.DrawBamboo(new(20, 420), 280, 3);
            canvas.Veil("#E9C8BE", 0.42f);
            // Brings the lower edges in by 8 on each side from the defaults of 66 and 266, for a
            // narrower fall of hair.
            canvas.DrawStraight(74, 258);
        },
        canvas =>
        {
            canvas.FillSilk("#ECC3BD", "#E3BDB8");
            canvas.DrawRange(new(-10, 120, 330, 330), 0.6f, 7, SKColor.Parse("#8FAFB4"));
            canvas.DrawMist(new(160, 320), 400, 60, 2);
            canvas.Veil("#ECC9C2", 0.2f);
            canvas.DrawWavy();
        },
        canvas =>
        {
            canvas.FillSilk("#EDC1B6", "#E6BBB0");
            canvas.DrawBranch(SKColor.Parse("#D9645A"), 8, new(330, 300), new(280, 210), new(262, 110), new(200, 26));
            canvas.Veil("#EEC6BB", 0.2f);
            canvas.DrawStraight(70, 262);
        },
        canvas =>
        {
            canvas.FillSilk("#EBC4BB", "#D7BAB0");
            canvas.DrawLotusPond();
            canvas.Veil("#EAC9C0", 0.3f);
            canvas.DrawGathered();
        },
        canvas =>
        {
            canvas.FillSilk("#F1C0B6", "#ECB8AF");
            canvas.DrawBranch(SKColor.Parse("#EBA7A0"), 3, new(-10, 330), new(36, 230), new(50, 130), new(120, 22));
            // A second seed gives this branch other twigs and flowers than the one on the left.
            canvas.DrawBranch(SKColor.Parse("#EBA7A0"), 9, new(330, 180), new(284, 130), new(262, 70), new(210, 20));
            canvas.Veil("#F2C6BC", 0.22f);
            canvas.DrawWavy();
        },
        canvas =>
        {
            canvas.FillSilk("#EBBFBE", "#E5BAB9");
            // The colour replaces the green of the leaves only; the twigs keep theirs.
            canvas.DrawWillow(0, 110, 12, SKColor.Parse("#A98CC0"));
            canvas.DrawWillow(220, 320, 14, SKColor.Parse("#B99CCB"));
            canvas.Veil("#ECC4C4", 0.24f);
            canvas.DrawBlown();
        },
        canvas =>
        {
            canvas.FillSilk("#EDBBA2", "#EFC1B2");
            // The glow of this disc reaches 1.6 times 118, about 189, which is past both sides of
            // the canvas, so the whole width is lit.
            canvas.DrawDisc(new(164, 150), 118, SKColor.Parse("#F6E8C0"));
            canvas.DrawFlower(new(38, 300), 46, SKColor.Parse("#DF8078"), 3, 8);
            canvas.DrawFlower(new(290, 250), 40, SKColor.Parse("#E9A79A"), 3, 8);
            canvas.DrawFlower(new(300, 330), 34, SKColor.Parse("#DF8078"), 3, 8);
            canvas.DrawLeaves(new(66, 336), 40, 20, 70);
            canvas.DrawLeaves(new(262, 280), 40, 130, 180);
            canvas.Veil("#F2C6B3", 0.22f);
            canvas.DrawStraight(64, 268);
        },
        canvas =>
        {
            canvas.FillSilk("#7A3F6E", "#C6B0AC");
            canvas.DrawStars(7);
            canvas.DrawDisc(new(164, 146), 114, SKColor.Parse("#F3EDD2"));
            // Comes after the disc, so the branch shows dark against it where they meet.
            canvas.DrawBranch(SKColor.Parse("#F0D68C"), 4, new(330, 300), new(290, 220), new(292, 130), new(240, 40));
            canvas.DrawCloud(new(40, 310), 200, 5);
            canvas.DrawWavy();
        },
        canvas =>
        {
            canvas.FillSilk("#E0C0B9", "#F1C0B4");
            canvas.DrawDisc(new(164, 146), 116, SKColor.Parse("#F8DDB8"));
            // This cloud is given its own colour, while the next one uses the default of
            // DrawCloud.
            canvas.DrawCloud(new(48, 214), 190, 11, Palette.Blossom.Light(0.5f));
            canvas.DrawCloud(new(282, 290), 200, 12);
            canvas.DrawCrane(new(52, 90), 88, false, 0.8f);
            // The only hair here with loose locks, which reach to 314, close to the right edge at
            // 320.
            canvas.DrawBlown();
        },
    ];
}
