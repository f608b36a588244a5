/*
 * Holds ready-made noses and mouths for men and women, each copied from a base record with a few
 * values replaced. The bases must stay above the arrays, since static fields are initialised in
 * written order. A beard is stored as a method and runs only when the mouth is drawn.
 */
namespace Cangming.Painter.People;

public static class Mouths
{
    /// <summary>
    /// Height puts the parting near 239.5 and NoseLength the foot of the nose at 220.5, which
    /// leaves room for a moustache rooted around 230. Beards have fixed places, so changing these
    /// values does not move them.
    /// </summary>
    private static readonly Mouth man = new("#B58064") { Width = 33, Upper = 2.4f, Lower = 3.8f, NoseLength = 3.5f, NoseWidth = 3, Height = 4.5f, Smile = 1, Bridge = 0.65f };
    private static readonly Mouth woman = new("#CC3E42") { Width = 24 };

    /// <summary>
    /// Entries that do not name a Beard are clean-shaven, because the base has none.
    /// </summary>
    public static readonly Mouth[] Men =
    [
        man,
        man with { Width = 31, Upper = 2.4f, Lower = 3.6f, Smile = 2.4f, NoseLength = 4 },
        man with { Upper = 3.4f, Lower = 5, Smile = 2.6f, NoseWidth = 3.6f, NoseLength = 1, Beard = Beards.Full },
        man with { Beard = Beards.Moustache, NoseWidth = 3 },
        man with { Beard = Beards.Goatee },
        man with { Width = 30, NoseWidth = 3.4f, Beard = Beards.Stubble },
        man with { Smile = 2.4f },
        man with { Smile = -0.4f, Beard = Beards.Moustache },
        man with { Width = 31, Smile = 3, Upper = 3, Lower = 4.6f, Bridge = 0.55f },
        man with { Beard = Beards.Long, NoseLength = 3.5f, Bridge = 0.75f },
        man with { Width = 30, Smile = 2, NoseLength = 3, NoseWidth = 2, Bridge = 0.7f, Beard = Beards.Goatee },
        man with { Width = 31, Smile = 0.4f, Upper = 3, NoseLength = 3.5f, NoseWidth = 1, Bridge = 0.8f },
    ];

    /// <summary>
    /// Lips can be replaced like any other property. A NoseLength of -1 lifts the foot of the nose
    /// to 216.
    /// </summary>
    public static readonly Mouth[] Women =
    [
        woman with { Lips = "#D5555A" },
        woman with { Lips = "#CF4F4F", Width = 26, Upper = 3.4f, Lower = 5, Smile = 2.6f, NoseWidth = 2 },
        woman with { Lips = "#DA5A5E", Width = 25, Upper = 5, Lower = 7, NoseWidth = 2.4f, NoseLength = -1 },
        woman with { Lips = "#C64A4C", Width = 25, Smile = 0, Upper = 3.6f, NoseLength = 1 },
        woman with { Lips = "#D8524C", Width = 28, Smile = 3.4f, Upper = 3.6f, Lower = 5.4f },
        woman with { Lips = "#BF4048", Width = 23, Smile = 0.6f },
        woman,
        woman with { Width = 22, Upper = 5, Lower = 6.2f, Smile = 0.8f }, // a cherry
        woman with { Width = 26, Smile = 3 },
        woman with { Lips = "#B8413C", Width = 23, Smile = 0.6f, NoseLength = 1, Bridge = 0.6f },
        woman with { Lips = "#C23A38", Width = 23, Upper = 4.8f, Lower = 6.4f, Smile = 2, Bridge = 0.6f },
        woman with { Lips = "#A93436", Width = 24, Smile = 1.4f, NoseLength = 1, Bridge = 0.7f },
    ];
}
