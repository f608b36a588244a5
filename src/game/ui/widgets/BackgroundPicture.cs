using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>One of the large painted pictures, over the whole place. It appears when it is loaded.</summary>
public sealed class BackgroundPicture : BackgroundAdapter
{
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
                return;
            }

            ABManager.UIInstance.Load("ui/bg/" + value, value, ABLoadType.Sprite, (request, _) =>
            {
                if (file == value)
                {
                    Sprite = request?.asset as Sprite;
                }
            });
        }
    }
}
