/*
 * Turns chance into pointer and key events on the headless window and returns a description of
 * each for the diary. Act draws the sort of action; most go through Use, which asks for a target,
 * drags its map if need be, clicks and tells Eyes what opened. Click and Drag may let time pass or
 * press a key while the button is down. The random source is shared with Eyes, so one draw more or
 * less changes everything that follows in a run.
 */
using Avalonia.Headless;
using Avalonia.Input;

namespace Cangming.Monkey;

/// <summary>Pointer and keys, as the system would report them. Each action says what it was.</summary>
public sealed class Hands(GameWindow window, Eyes eyes, Clockwork clock, Random random)
{
    /// <summary>
    /// Picked evenly, so a repeated entry is a likelier one: Tab comes up three times as often as
    /// Home.
    /// </summary>
    private static readonly PhysicalKey[] keys =
    [
        PhysicalKey.Escape, PhysicalKey.Escape, PhysicalKey.Tab, PhysicalKey.Tab, PhysicalKey.Tab, PhysicalKey.Enter, PhysicalKey.Enter, PhysicalKey.Space,
        PhysicalKey.ArrowUp, PhysicalKey.ArrowDown, PhysicalKey.ArrowLeft, PhysicalKey.ArrowRight, PhysicalKey.Home, PhysicalKey.End, PhysicalKey.PageUp,
        PhysicalKey.PageDown, PhysicalKey.Backspace, PhysicalKey.Delete, PhysicalKey.A, PhysicalKey.C, PhysicalKey.V, PhysicalKey.X, PhysicalKey.Z,
    ];

    /// <summary>
    /// Texts that strain parsing, markup and layout: numbers at and beyond the range of an int,
    /// unclosed tags, format braces, characters outside the basic plane, a direction override and a
    /// text of 300 characters.
    /// </summary>
    private static readonly string[] rubbish =
    [
        "林", "欧阳", "清月", "文明德泽永昌继世传家", "0", "1", "7", "30", "-1", "2147483647", "99999999999999999999", "1e9", "0.5", "１２", " ", "\t", "\n",
        "<color=red>", "</b>", "<size=999>", "<a href=", "{0}", "{", "%s", "\\", "../", "'\"", ",|;:#", "😀", "𠮷", "\u202e", "e\u0301", "abc", new('海', 300),
    ];

    /// <summary>
    /// Of a hundred actions about 72 use a target, 5 click blindly, 6 drag, 6 turn the wheel, 8
    /// press a key and 3 type. Without a text box in reach the typing goes to whatever has the
    /// focus.
    /// </summary>
    public string Act() => random.Next(100) switch
    {
        < 72 => Use(eyes.Choose()),
        < 77 => Click(Anywhere()),
        < 83 => Drag(Somewhere(), Anywhere()),
        < 89 => Wheel(Somewhere()),
        < 97 => Press(Any(keys), random.Next(4) == 0 ? Any([RawInputModifiers.Shift, RawInputModifiers.Control]) : default),
        _ => eyes.Choose(it => it.Control is TextBox) is { } field ? Use(field) : Type(),
    };

    public string Use(Target? target)
    {
        // With nothing in reach, time moves on a little before a blind click.
        if (target is null)
        {
            clock.Pass(0.4);
            return Click(Anywhere());
        }

        var before = eyes.Situation;
        Fetch(target);
        var place = target.Place(random.NextDouble(), random.NextDouble());
        // The random spot may be covered or belong to something else, in which case the target's
        // default place is used.
        var done = Click(eyes.Reaches(target, place) ? place : target.Place());
        if (target.Control is TextBox)
        {
            // Two times in three everything is selected first, so that the text replaces the old
            // one; otherwise it is added to it.
            done += random.Next(3) > 0 ? $", {Press(PhysicalKey.A, RawInputModifiers.Control)}, {Type()}" : $", {Type()}";
        }

        // Takes the first name that was not open before. A second view of the same type goes
        // unnoticed, as names are compared as sets.
        eyes.Remember(target, eyes.Situation.Split(' ').Except(before.Split(' ')).FirstOrDefault());
        return $"{done} on {target.Kind}";
    }

    public string Press(PhysicalKey key, RawInputModifiers modifiers = default)
    {
        window.KeyPressQwerty(key, modifiers);
        window.KeyReleaseQwerty(key, modifiers);
        return $"key {key} {modifiers}";
    }

    /// <summary>Drags the map until a node can be reached.</summary>
    private void Fetch(Target target)
    {
        // Gives up after eight drags, when the node is destroyed, or when the map has no free spot
        // left to hold.
        for (var i = 0; i < 8 && target.Node is { IsDestroyed: false } && !eyes.Reaches(target, target.Place()) && eyes.Grip(target) is { } grip; i++)
        {
            var way = grip - target.Place();
            // A node 1500 to the right of the grip would need -1500 and gets -600; the next rounds
            // do the rest.
            Drag(grip, grip + new Point(Math.Clamp(way.X, -600, 600), Math.Clamp(way.Y, -350, 350)));
            // The map needs a frame to follow before the place is measured again.
            clock.Pass(FrameClock.FixedStep);
        }
    }

    private string Click(Point point)
    {
        var button = random.Next(40) == 0 ? Any([MouseButton.Right, MouseButton.Middle]) : MouseButton.Left;
        var times = random.Next(15) == 0 ? 2 : 1;
        window.MouseMove(point);
        for (var i = 0; i < times; i++)
        {
            window.MouseDown(point, button);
            Meanwhile();
            window.MouseUp(point, button);
        }

        return $"click {button} ×{times} at {point.X:0},{point.Y:0}";
    }

    private string Drag(Point from, Point to)
    {
        window.MouseDown(from, MouseButton.Left);
        // The stop halfway gives the drag two moves, with room between them for time to pass.
        window.MouseMove((from + to) / 2, RawInputModifiers.LeftMouseButton);
        Meanwhile();
        window.MouseMove(to, RawInputModifiers.LeftMouseButton);
        window.MouseUp(to, MouseButton.Left);
        return $"drag {from.X:0},{from.Y:0} to {to.X:0},{to.Y:0}";
    }

    /// <summary>Things change while a button is down.</summary>
    private void Meanwhile()
    {
        // One time in a hundred a key, one a long hold of 0.6 seconds, eight a short one;
        // otherwise nothing.
        switch (random.Next(100))
        {
            case 0:
                Press(Any(keys));
                break;
            case 1:
                clock.Pass(0.6);
                break;
            case < 10:
                clock.Pass(0.06);
                break;
        }
    }

    private string Wheel(Point point)
    {
        var notches = Any([-30, -5, -2, -1, 1, 2, 5, 30]);
        window.MouseWheel(point, new Vector(0, notches));
        return $"wheel {notches} at {point.X:0},{point.Y:0}";
    }

    private string Type()
    {
        var text = random.Next(4) == 0 ? Any(rubbish) + Any(rubbish) : Any(rubbish);
        window.KeyTextInput(text);
        // Line breaks are shown as a sign, so an action stays on one line of the diary.
        return $"type {text.ReplaceLineEndings("⏎")}";
    }

    /// <summary>
    /// Choose also returns nodes that are still off the screen, hence the second test of reach.
    /// </summary>
    private Point Somewhere() => random.Next(3) > 0 && eyes.Choose() is { } target && eyes.Reaches(target, target.Place()) ? target.Place() : Anywhere();

    private Point Anywhere() => new(random.Next((int)window.Bounds.Width), random.Next((int)window.Bounds.Height));

    private T Any<T>(T[] all) => all[random.Next(all.Length)];
}
