using System.Text.RegularExpressions;

namespace Cangming.Checker.Columns;

/// <summary>Rules on a single text.</summary>
static partial class TextValue
{
    public static string? Fault(ColumnRuleAttribute rule, string text) => rule switch
    {
        UnreadAttribute => null,
        FilledAttribute => string.IsNullOrWhiteSpace(text) ? "must be filled" : null,
        LengthAttribute length => text.Length >= length.Least && text.Length <= length.Most
            ? null
            : $"must have {length.Least} to {length.Most} characters",
        PlacesAttribute places => PlacesFault(text, places.Count),
        _ => throw new NotSupportedException($"No check for {rule.GetType().Name} on a text."),
    };

    /// <summary>What would break the text when the game fills its places, of which there are so many.</summary>
    public static string? PlacesFault(string text, int count)
    {
        if (Places(text).Any(place => place >= count))
        {
            return count > 0 ? $"may have no place beyond {{{count - 1}}}" : "may have no places";
        }

        return Place.Replace(text, "").AsSpan().IndexOfAny('{', '}') >= 0 ? "may have no braces except around its places" : null;
    }

    /// <summary>The numbers of the places {0}, {1:F1} … in a text.</summary>
    public static IEnumerable<int> Places(string text) => Place.Matches(text).Select(place => int.Parse(place.Groups[1].Value));

    [GeneratedRegex(@"\{(\d{1,4})(:[^{}]*)?\}")]
    private static partial Regex Place { get; }
}
