using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>The one check for names that the player types.</summary>
public static class PlayerText
{
    private const float TipTime = 3;

    /// <summary>The name without blanks around it; none, and the player is told why, when it can't be used.</summary>
    public static string? Check(string? text, int longest)
    {
        var name = (text ?? "").Trim();
        var fault = name.Length == 0 ? "名字不能为空"
            : name.Length > longest ? $"名字最多{longest}个字"
            : !ChatFilterConfig.IsClean(name) ? "名字里有不能用的字词"
            : null;
        if (fault is not null)
        {
            Tip.Show(fault, TipTime);
            return null;
        }

        return name;
    }
}
