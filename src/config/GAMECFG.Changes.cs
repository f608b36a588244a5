/*
 * Holds the one set of settings in use and the three ways to change it. Reset copies every
 * instance field from a fresh object, LoadConfig lays JSON over the present values, and Set
 * changes a single field found by reflection. The object behind Instance stays the same
 * throughout, so references to it remain valid.
 */
using System.Globalization;
using System.Reflection;

namespace Cangming.Config;

public sealed partial class GAMECFG
{
    public static GAMECFG Instance { get; } = new();

    /// <summary>Every setting has its default again.</summary>
    public static void Reset()
    {
        var defaults = new GAMECFG();
        foreach (var field in typeof(GAMECFG).GetFields().Where(it => !it.IsStatic))
        {
            // List settings get the arrays of the fresh object, so entries changed in place are
            // undone too.
            field.SetValue(Instance, field.GetValue(defaults));
        }
    }

    /// <summary>Lays the values of a JSON object over the settings. A broken one changes nothing.</summary>
    public static void LoadConfig(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            return;
        }

        // The throwaway object takes the text first: an exception here comes before Instance is
        // touched.
        TableReader.ReadOver(nameof(GAMECFG), text, new GAMECFG()); // a trial
        TableReader.ReadOver(nameof(GAMECFG), text, Instance);
    }

    /// <summary>Changes one setting; returns null, or why it could not.</summary>
    public static string? Set(string var, string val)
    {
        if (typeof(GAMECFG).GetField(var) is not { IsStatic: false } field)
        {
            return $"未找到变量[{var}]";
        }

        try
        {
            // List settings end in the catch below, because a string does not convert to an array.
            if (Convert.ChangeType(val, field.FieldType, CultureInfo.InvariantCulture) is not { } value || !IsAllowed(field, value))
            {
                return $"值类型错误[{val}]";
            }

            field.SetValue(Instance, value);
            return null;
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidCastException)
        {
            return $"转换错误[{var}]->[{val}]";
        }
    }

    private static bool IsAllowed(FieldInfo field, object value)
    {
        if (value is string or bool)
        {
            return true;
        }

        // For serverFps, limited to 1 through 90, "91" is refused. NaN and infinity fail for any
        // numeric setting, with or without a rule.
        var number = Convert.ToDouble(value, CultureInfo.InvariantCulture);
        return double.IsFinite(number) && field.GetCustomAttributes().All(rule => rule switch
        {
            BetweenAttribute range => number >= range.Least && number <= range.Most || range.OrNone && number == 0,
            AtLeastAttribute range => number >= range.Least || range.OrNone && number == 0,
            _ => true,
        });
    }
}
