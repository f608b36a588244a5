/*
 * Turns the packed sprites into pages of pictures with captions, grouped by the first part of the
 * bundle name, without units and effects. All is lazy and loads a group only when its pages are
 * asked for. It chooses one cell size for the group, works out how many cells fit and has Page lay
 * out each chunk. Without a manifest there are no pages.
 */
using System.Text.RegularExpressions;
using Avalonia.Media;
using Cangming.Engine.Bundles;

namespace Cangming.Gallery.Sheets;

/// <summary>Every packed picture with its name, as the game draws it, on as many pages as it takes.</summary>
static partial class PicturePages
{
    private const double LongestSide = 150;
    private const double Gap = 12;

    public static IEnumerable<(string Name, Control Page)> All()
    {
        var bundles = ABManager.Instance.loader.manifest?.GetAllAssetBundles() ?? [];
        foreach (var kind in bundles.OrderBy(Numbered).GroupBy(name => name.Split('/')[0]).Where(kind => kind.Key is not ("units" or "effects")))
        {
            var sprites = kind.SelectMany(Sprites).Where(sprite => sprite.Name != "0").ToList();
            if (sprites.Count == 0)
            {
                continue;
            }

            // The longest side in the group, but from 70 to 150, so that one huge picture can't
            // blow up the cells and tiny ones leave room for names.
            var cell = Math.Clamp(sprites.Max(sprite => Math.Max(sprite.Size.Width, sprite.Size.Height)), 70, LongestSide);
            // The 20 is for the caption. Cells of 150 give 7 across and 3 down, 21 to a page;
            // cells of 70 give 15 by 6, so 90.
            var fitting = (int)(1256 / (cell + Gap)) * (int)(696 / (cell + Gap + 20));
            foreach (var (i, page) in sprites.Chunk(fitting).Index())
            {
                yield return ($"pictures-{kind.Key}-{i + 1}", Page(page, cell));
            }
        }
    }

    private static Sprite[] Sprites(string bundle) =>
        [.. (ABManager.Instance.Load(bundle)?.Load(ABLoadType.AllSprite, "") as Sprite[] ?? []).OrderBy(sprite => Numbered(sprite.Name))];

    private static UserControl Page(Sprite[] sprites, double cell)
    {
        var panel = new WrapPanel { Margin = new Thickness(12), ItemSpacing = Gap, LineSpacing = Gap };
        foreach (var whole in sprites)
        {
            var sprite = whole with { Canvas = whole.Area.Size, Offset = default };
            // Only shrinks: 300 by 200 becomes 150 by 100 in a cell of 150, while 40 by 40 stays
            // as it is.
            var shrink = Math.Min(1, cell / Math.Max(sprite.Size.Width, sprite.Size.Height));
            panel.Children.Add(new StackPanel
            {
                Width = cell,
                Children =
                {
                    new SpriteImage { Sprite = sprite, Width = sprite.Size.Width * shrink, Height = sprite.Size.Height * shrink },
                    new TextBlock { Text = sprite.Name, TextAlignment = TextAlignment.Center, Classes = { "small" } },
                },
            });
        }

        return new UserControl { Background = new SolidColorBrush(Color.Parse("#DCCB9C")), Content = panel };
    }

    // Puts 9 before 10.
    private static string Numbered(string name) => Number.Replace(name, number => number.Value.PadLeft(9, '0'));

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number { get; }
}
