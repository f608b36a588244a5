/*
 * Paints sheets of mixed faces, by which the layers of Faces can be judged together at several
 * sizes. Crowd walks a grid and picks one entry from each layer for every cell, finer ones being
 * likelier towards the end. Fixed seeds keep a sheet the same from run to run.
 */
namespace Cangming.Painter.People;

/// <summary>People as the game may meet them: forty at a time, from plain to fine, and small.</summary>
public sealed class FaceSamples : ISubject
{
    public IEnumerable<Work> Works =>
    [
        Crowd("men", Faces.Men, 8, 5, 0.75f, 1),
        Crowd("women", Faces.Women, 8, 5, 0.75f, 2),
        Crowd("men-small", Faces.Men, 20, 2, 0.32f, 3),
        Crowd("women-small", Faces.Women, 20, 2, 0.32f, 4),
        Crowd("men-tiny", Faces.Men, 20, 2, 0.12f, 5),
        Crowd("women-tiny", Faces.Women, 20, 2, 0.12f, 6),
        Crowd("men-near", Faces.Men, 4, 2, 1.2f, 17),
        Crowd("women-near", Faces.Women, 4, 2, 1.2f, 18),
    ];

    private static Picture Crowd(string name, IReadOnlyList<IReadOnlyList<Action<SKCanvas>>> layers, int columns, int rows, float scale, int seed) =>
        new($"samples/faces/{name}.png", (int)(columns * 326 * scale), (int)(rows * 406 * scale), canvas =>
        {
            var random = new Random(seed);
            canvas.Scale(scale);
            for (var i = 0; i < columns * rows; i++)
            {
                canvas.Save();
                // Cells are 326 by 406 for faces of 320 by 400, which leaves a gap of 6.
                canvas.Translate(i % columns * 326, i / columns * 406);
                canvas.ClipRect(new(0, 0, 320, 400));
                var beauty = (i + 0.5f) / (columns * rows);
                foreach (var layer in layers)
                {
                    // The limit of 0.999 keeps the index inside the list: with ten entries it
                    // gives 9.
                    layer[(int)(Math.Clamp(beauty + random.Around(0.5f), 0, 0.999f) * layer.Count)](canvas);
                }

                canvas.Restore();
            }
        });
}
