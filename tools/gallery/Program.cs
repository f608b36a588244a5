/*
 * Takes its options out of the arguments one after another, so that only names of views, shots and
 * sheets are left, and checks these before it photographs anything. Sheets and picture pages go
 * through Take, views through one Studio, first those before the world and then the rest once for
 * each family. The exit code is 1 for missing names or for faults in the views.
 */
using System.Reflection;
using Cangming.Gallery;
using Cangming.Gallery.Sheets;

// gallery FOLDER [WIDTHxHEIGHT] [young|great|long] [again] [NAME...]: photographs views, sheets of controls, and every packed picture.
var (folder, names) = (args[0], args[1..].ToList());
var size = new Size(DesignScale.Width, DesignScale.Height);
// A first word that begins with a digit from 1 to 9 is a size: "800x600" becomes "800,600" for
// Size.Parse.
if (names is [[>= '1' and <= '9', ..] given, ..])
{
    size = Size.Parse(given.Replace('x', ','));
    names.RemoveAt(0);
}

PlayedFamily[] families = [PlayedFamily.Young, PlayedFamily.Great, PlayedFamily.Long];
var isAgain = names.Remove("again");
// Fewer names than arguments after the folder means that a size or "again" was taken out.
var isViewsOnly = names.Count < args.Length - 1;
// The search itself removes the word and stops at the first family found, so a second one stays
// among the names.
if (Array.Find(families, it => names.Remove(it.Name)) is { } chosen)
{
    (families, isViewsOnly) = ([chosen], true);
}

Photo.Start();
// A new sheet is found by its type alone, but needs a constructor without parameters to be created
// below.
var sheets = Assembly.GetExecutingAssembly().GetTypes().Where(type => type.IsAssignableTo(typeof(ISheet)) && !type.IsAbstract).ToList();
var unknown = names.Except(Shot.All.SelectMany(it => new[] { it.View, it.Name }).Concat(sheets.Select(it => it.Name)));
if ((names.Count == 0 ? Shot.Missing : unknown).ToList() is [_, ..] missing)
{
    Console.Error.WriteLine($"Nothing in tools/gallery says how to photograph {string.Join(", ", missing)}.");
    return 1;
}

var isEverything = names.Count == 0 && !isViewsOnly;
foreach (var sheet in sheets.Where(it => isEverything || names.Contains(it.Name)))
{
    foreach (var scale in new[] { 1, 1.5, 2 })
    {
        Take((Control)Activator.CreateInstance(sheet)!, scale, $"{sheet.Name.ToLowerInvariant()}-{scale * 100}");
    }
}

foreach (var (name, page) in isEverything ? PicturePages.All() : [])
{
    Take(page, 2, name);
}

var studio = new Studio(size, Path.Combine(folder, "views"));
var shots = Shot.All.Where(it => names.Count == 0 || names.Contains(it.View) || names.Contains(it.Name)).ToLookup(it => it.IsBeforeWorld);
studio.Take(shots[true], null);
// Without shots in the world no family is visited, and no saves are made.
foreach (var family in shots[false].Any() ? families : [])
{
    var saves = Path.Combine(folder, "views", family.Name, "saves");
    // "again" reuses the saves of an earlier run, if their folder exists.
    if (!isAgain || !Directory.Exists(saves))
    {
        family.Save(saves);
    }

    studio.Take(shots[false], family);
}

Console.WriteLine($"{studio.Faults} faults in the views.");
return studio.Faults == 0 ? 0 : 1;

void Take(Control content, double scale, string name)
{
    var window = new GameWindow(content) { Width = DesignScale.Width * scale, Height = DesignScale.Height * scale };
    window.Show();
    var file = Path.Combine(folder, name + ".png");
    Photo.Save(window, file);
    window.Close();
    Console.WriteLine(file);
}
