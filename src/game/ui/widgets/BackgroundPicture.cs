using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>One of the large painted pictures, over the whole place. It appears when it is loaded.</summary>
public sealed class BackgroundPicture : BackgroundAdapter
{
    private static readonly Dictionary<string, Task<Sprite?>> ahead = [];

    private string? file;

    /// <summary>The picture's name, or none.</summary>
    public string? File
    {
        get => file;
        set
        {
            if (file == value)
            {
                return;
            }

            file = value;
            if (string.IsNullOrEmpty(value) || !ABManager.HadInstance)
            {
                Sprite = null;
            }
            else if (ahead.Remove(value, out var reading) && reading.Result is { } read)
            {
                Sprite = read;
            }
            else
            {
                ABManager.UIInstance.Load(BundleOf(value), value, ABLoadType.Sprite, (request, _) =>
                {
                    if (file == value)
                    {
                        Sprite = request?.asset as Sprite;
                    }
                });
            }
        }
    }

    /// <summary>Begins to read a picture while the place that shows it is still being made: it will be there from the first frame on.</summary>
    public static void ReadAhead(string file)
    {
        if (!ahead.ContainsKey(file) && ABManager.UIInstance.Load(BundleOf(file)) is { } bundle)
        {
            ahead.Add(file, Task.Run(() =>
            {
                Sprite? sprite = null;
                FrameClock.Guard(() => sprite = bundle.Load(ABLoadType.Sprite, file) as Sprite);
                return sprite;
            }));
        }
    }

    private static string BundleOf(string file) => "ui/bg/" + file;
}
