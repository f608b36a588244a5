using System.Diagnostics;

// painter [--sheet FILE] [NAME...]: paints what changed; with names only those, and side by side into FILE.
var started = Stopwatch.GetTimestamp();
string? sheet = null;
var names = new List<string>(args);
if (names.IndexOf("--sheet") is >= 0 and var option)
{
    if (option + 1 >= names.Count)
    {
        Console.Error.WriteLine("--sheet needs the name of a file.");
        return 2;
    }

    sheet = names[option + 1];
    names.RemoveRange(option, 2);
}

var works = Studio.Paint(names, out var painted);
Console.WriteLine($"{works.Count} works, {painted} painted in {Stopwatch.GetElapsedTime(started).TotalSeconds:0.0} s");
if (works.Count == 0 && names.Count > 0)
{
    Console.Error.WriteLine("Nothing has such a name.");
    return 1;
}

if (sheet is not null)
{
    ContactSheet.Write(sheet, [.. works.OfType<Picture>()]);
}

return 0;
