using System.Globalization;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>The one check for names that the player types.</summary>
public static class PlayerText
{
    public enum Fault
    {
        Empty,
        TooLong,
        Unclean,
    }

    /// <summary>The name without blanks around it; none, and the player is told why, when it can't be used.</summary>
    public static string? Check(string? text, int longest) => Check(text, longest, (fault, _) => Tip.Show(fault switch
    {
        Fault.Empty => "名字不能为空",
        Fault.TooLong => $"名字最多{longest}个字",
        _ => "名字里有不能用的字词",
    }));

    /// <summary>The same for a view that has its own words for what is wrong with the name.</summary>
    public static string? Check(string? text, int longest, Action<Fault, string> refuse)
    {
        var name = (text ?? "").Trim();
        Fault? fault = name.Length == 0 ? Fault.Empty : name.Length > longest ? Fault.TooLong : !IsClean(name) ? Fault.Unclean : null;
        if (fault is not null)
        {
            refuse(fault.Value, name);
            return null;
        }

        return name;
    }

    /// <summary>Characters that show nothing, and can turn around or break what stands beside them.</summary>
    public static bool IsUnseen(char character) => char.GetUnicodeCategory(character) is UnicodeCategory.Control or UnicodeCategory.Format
        or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator;

    /// <summary>A text on which the filter fails is not clean.</summary>
    public static bool IsClean(string text)
    {
        try
        {
            return !text.Any(IsUnseen) && ChatFilterConfig.IsClean(text);
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }
}
