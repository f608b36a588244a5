using System.Text.RegularExpressions;
using Avalonia.Media;
using Cangming.Game.Bundles;

namespace Cangming.Gallery.Sheets;

/// <summary>Every packed picture with its name, as the game draws it, on as many pages as it takes.</summary>
static partial class PicturePages
{
    private const double LongestSide = 150;

    public static IEnumerable<(string Name, Control Page)> All()
    {
        var bundles = ABManager.Instance.loader.manifest?.GetAllAssetBundles() ?? [];
        foreach (var kind in bundles.OrderBy(Numbered).GroupBy(name => name.Split('/')[0]))
        {
            var sprites = kind.SelectMany(Sprites).Where(sprite => sprite.Name != "0").ToList();
            foreach (var (i, page) in sprites.Chunk(28).Index())
            {
                yield return ($"pictures-{kind.Key}-{i + 1}", Page(page));
            }
        }
    }

    private static Sprite[] Sprites(string bundle) =>
        [.. (ABManager.Instance.Load(bundle)?.Load(ABLoadType.AllSprite, "") as Sprite[] ?? []).OrderBy(sprite => Numbered(sprite.Name))];

    private static UserControl Page(Sprite[] sprites)
    {
        var panel = new WrapPanel { Margin = new Thickness(12), ItemSpacing = 14, LineSpacing = 8 };
        foreach (var whole in sprites)
        {
            var sprite = whole with { Canvas = whole.Area.Size, Offset = default };
            var shrink = Math.Min(1, LongestSide / Math.Max(sprite.Size.Width, sprite.Size.Height));
            panel.Children.Add(new StackPanel
            {
                Width = LongestSide,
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
