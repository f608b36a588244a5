namespace Cangming.Painter.Fighters;

/// <summary>Moments of every motion side by side, a row for each: whether a figure moves well is seen here.</summary>
public sealed class FilmStrips : ISubject
{
    private const int Moments = 9;

    public IEnumerable<Work> Works =>
    [
        .. Disciples.All.Select((costume, i) => Strip($"person-{i + 1}", PersonRig.Make(costume))),
        LineUp("foes", [Foes.Robber, Foes.Shadow, Foes.Spirit, Foes.Granny, Foes.Golem]),
        Strip("wolf", Beasts.ReefWolf()),
        Strip("octopus", Beasts.InkOctopus()),
        LineUp("beasts", [Beasts.TideCrab(), Beasts.LampThief(), Beasts.UmbrellaJelly(), Beasts.ReefFrog(), Beasts.IronTurtle(), Beasts.ScissorShark(), Beasts.ReefWolf(), Beasts.BladeFish()]),
        LineUp("beasts-high", [Beasts.InkOctopus(), Beasts.StoneSnake(), Beasts.BoatCarp(), Beasts.ThunderEel(), Beasts.BoneWhale(), Beasts.ThreeHeads(), Beasts.MountainWhale(), Beasts.RedTide(), Beasts.AbyssDragon(), Beasts.AncientKun(), Beasts.StormEye()]),
        Strip("crab", Beasts.TideCrab()),
        Strip("heads", Beasts.ThreeHeads()),
        Strip("fox", Pets.Fox()),
        Strip("crane", Pets.Crane()),
        Strip("dragon", Pets.WhiteDragon()),
        LineUp("pets", [Pets.Otter(), Pets.Rabbit(), Pets.Civet(), Pets.Deer(), Pets.Fox(), Pets.BronzeTurtle(), Pets.Toad(), Pets.LanternTurtle(), Pets.Crane(), Pets.Kite(), Pets.WhiteDragon(), Pets.Stone()]),
        new Picture("samples/film/effects.png", Moments * 150, 8 * 230, canvas => DrawEffects(canvas, 0)),
        new Picture("samples/film/effects-high.png", Moments * 150, 8 * 230, canvas => DrawEffects(canvas, 8)),
        LineUp("people", [.. Disciples.All.Select(costume => PersonRig.Make(costume))]),
    ];

    /// <summary>As large as on a screen of twice the density.</summary>
    private static Picture LineUp(string name, Puppet[] puppets) => new($"samples/film/{name}.png", 1500, (puppets.Length + 3) / 4 * 400, canvas =>
    {
        canvas.Clear(SKColor.Parse("#C9D6BE"));
        for (var i = 0; i < puppets.Length; i++)
        {
            canvas.Save();
            canvas.Translate(i % 4 * 375 + 190, i / 4 * 400 + 375);
            canvas.ClipRect(new(-190, -375, 185, 25));
            canvas.Scale(1.6f);
            puppets[i].Draw(canvas);
            canvas.Restore();
        }
    });

    private static Picture Strip(string name, Puppet puppet) => new($"samples/film/{name}.png", Moments * 200, puppet.Motions.Count * 210, canvas =>
    {
        canvas.Clear(SKColor.Parse("#C9D6BE"));
        var row = 0;
        foreach (var (motion, moves) in puppet.Motions)
        {
            for (var i = 0; i < Moments; i++)
            {
                canvas.Save();
                canvas.Translate(i * 200 + 100, row * 210 + 185);
                canvas.ClipRect(new(-100, -185, 100, 25));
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
            var effect = Effects.All[first + row]();
            for (var i = 0; i < Moments; i++)
            {
                canvas.Save();
                canvas.Translate(i * 150 + 75, row * 230 + 205);
                canvas.ClipRect(new(-75, -205, 75, 25));
                target.Draw(canvas);
                effect.Draw(canvas, "act_effect", effect.Ends!.Value.Duration * (i + 0.5f) / Moments);
                canvas.Restore();
            }
        }
    }
}
