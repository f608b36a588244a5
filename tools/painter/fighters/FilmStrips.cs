/*
 * Lays out sheets of still moments for judging movement by eye. Strip makes a sheet for one puppet
 * with a row for each of its motions, and DrawEffects makes one for eight effects, each played
 * over the same standing figure. Both move the canvas to a cell, clip it and restore it, so no
 * cell disturbs the next.
 */
namespace Cangming.Painter.Fighters;

/// <summary>Moments of every motion side by side, a row for each: whether a figure moves well is seen here.</summary>
public sealed class FilmStrips : ISubject
{
    private const int Moments = 9;

    public IEnumerable<Work> Works =>
    [
        .. Disciples.All.Select((costume, i) => Strip(i + 1, PersonRig.Make(costume))),
        .. Bestiary.Monsters.Concat(Bestiary.PetList).Select(beast => Strip(beast.Number, beast.Figure)),
        Strip(35, Foes.Granny), Strip(40, Foes.Shadow), Strip(43, Foes.Robber), Strip(44, Foes.Spirit),
        new Picture("samples/film/effects.png", Moments * 150, 8 * 230, canvas => DrawEffects(canvas, 0)),
        new Picture("samples/film/effects-high.png", Moments * 150, 8 * 230, canvas => DrawEffects(canvas, 8)),
    ];

    /// <summary>
    /// The sheet's height follows the puppet's own count of motions, so a new motion gets its row
    /// by itself.
    /// </summary>
    private static Picture Strip(int number, Puppet puppet) => new($"samples/film/{number}.png", Moments * 200, puppet.Motions.Count * 170, canvas =>
    {
        canvas.Clear(SKColor.Parse("#C9D6BE"));
        var row = 0;
        foreach (var (motion, moves) in puppet.Motions)
        {
            for (var i = 0; i < Moments; i++)
            {
                canvas.Save();
                canvas.Translate(i * 200 + 100, row * 170 + 150);
                // The clip is the whole cell of 200 by 170. It is set before the scale, so it
                // counts in sheet pixels.
                canvas.ClipRect(new(-100, -150, 100, 20));
                canvas.Scale(0.7f);
                // Dividing by 8 shows both the first and the last moment: a motion of 0.6 is seen
                // at 0, 0.075 and so on up to 0.6.
                puppet.Draw(canvas, motion, moves.Length * i / (Moments - 1));
                canvas.Restore();
            }

            row++;
        }
    });

    /// <summary>Each effect over someone whom it concerns.</summary>
    private static void DrawEffects(SKCanvas canvas, int first)
    {
        canvas.Clear(SKColor.Parse("#A9BFA4"));
        var target = PersonRig.Make(Disciples.All[0]);
        for (var row = 0; row < 8; row++)
        {
            // The two sheets ask for entries 0 to 7 and 8 to 15, so the list needs at least 16.
            var effect = Effects.All[first + row]();
            for (var i = 0; i < Moments; i++)
            {
                canvas.Save();
                canvas.Translate(i * 150 + 75, row * 230 + 205);
                canvas.ClipRect(new(-75, -205, 75, 25));
                target.Draw(canvas);
                // Takes the middle of nine equal slices, leaving out the bare start and end. Ends
                // must be set.
                effect.Draw(canvas, "act_effect", effect.Ends!.Value.Duration * (i + 0.5f) / Moments);
                canvas.Restore();
            }
        }
    }
}
