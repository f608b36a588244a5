using System.Globalization;
using System.Numerics;
using Avalonia.Input;

namespace Cangming.Game.UI;

/// <summary>A field for a whole number. <see cref="Value"/> shows one, <see cref="Changed"/> tells of one that the player gave.</summary>
public sealed class NumberField : InputField
{
    private int value;

    // An input method would compose words here.
    public NumberField() => InputMethod.SetIsInputMethodEnabled(this, false);

    /// <summary>Once for each new number, when the player is done typing it.</summary>
    public event Action<int>? Changed;

    /// <summary>The range of the record's field, 16 bits unless told otherwise.</summary>
    public int Minimum { get; set; } = short.MinValue;

    public int Maximum { get; set; } = short.MaxValue;

    /// <summary>For numbers of which 0 and less mean "none".</summary>
    public bool IsEmptyBelowOne { get; set; }

    /// <summary>The number that was shown or given last. Setting it raises no event.</summary>
    public int Value
    {
        get => value;
        set
        {
            this.value = IsEmptyBelowOne ? Math.Max(value, 0) : value;
            Text = IsEmptyBelowOne && value < 1 ? "" : $"{value}";
        }
    }

    /// <summary>What stands in the field now, within its range: 0 when it is empty, none when it is no number.</summary>
    public int? Typed => string.IsNullOrWhiteSpace(Text) ? Math.Clamp(0, Minimum, Maximum)
        : BigInteger.TryParse(Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? (int)BigInteger.Clamp(number, Minimum, Maximum)
        : null;

    /// <summary>An input method may type digits of full width, which no parser takes.</summary>
    public static string Narrow(string text) =>
        string.Concat(text.Select(it => char.IsDigit(it) ? (char)('0' + char.GetNumericValue(it)) : it));

    public override void Finish()
    {
        var before = Value;

        // An empty field that stands for 0 may stay empty.
        if (before != 0 || Typed != 0 || !string.IsNullOrEmpty(Text))
        {
            Value = Typed ?? before;
        }

        if (Value != before)
        {
            Changed?.Invoke(Value);
        }

        base.Finish();
    }

    protected override void OnTextInput(TextInputEventArgs e)
    {
        // Windows leaves the input method on until a text field had the keyboard.
        e.Text = string.Concat(Narrow(e.Text ?? "").Where(it => char.IsAsciiDigit(it) || it is '-' or '+'));
        base.OnTextInput(e);
    }
}
