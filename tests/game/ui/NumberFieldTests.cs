using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Cangming.Engine.Platform;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

public sealed class NumberFieldTests
{
    private readonly NumberField field = new() { Value = 7 };
    private readonly List<int> given = [];

    public NumberFieldTests() => field.Changed += given.Add;

    [AvaloniaTheory]
    [InlineData("12", "12", 12)]
    [InlineData("-1百2", "-12", -12)]
    [InlineData("１２", "12", 12)]
    [InlineData("99999999999999999999", "32767", 32767)]
    [InlineData("-40000", "-32768", -32768)]
    [InlineData("", "0", 0)]
    [InlineData("007", "7", null)]
    [InlineData("1-2", "7", null)]
    public void What_is_typed_becomes_a_number_in_range_or_is_dropped(string typed, string shown, int? number)
    {
        var window = WindowTesting.Open(field);
        field.Focus();
        field.Clear();
        window.KeyTextInput(typed);
        Assert.Empty(given);

        window.KeyPressQwerty(PhysicalKey.Enter, RawInputModifiers.None);
        Assert.Equal(shown, field.Text);
        window.Close();
        Assert.Equal(number is { } it ? [it] : [], given);
    }

    [AvaloniaFact]
    public void The_number_is_given_on_every_way_out_of_the_field()
    {
        var other = new TextBox();
        var view = new LiveControl { Content = new StackPanel { Children = { field, other } } };
        var window = WindowTesting.Open(view);
        field.Focus();
        field.Text = "1";
        other.Focus();
        field.Text = "2";
        view.IsVisible = false;
        view.IsVisible = true;
        field.Text = "3";

        // The world is saved while the window is closing, not after.
        List<int> beforeSave = [];
        window.Closing += (_, _) => beforeSave = [.. given];
        window.Close();
        Assert.Equal([1, 2, 3], beforeSave);
    }
}
