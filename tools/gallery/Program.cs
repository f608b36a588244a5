using System.Reflection;
using Cangming.Gallery;
using Cangming.Gallery.Sheets;

// gallery [FOLDER]: photographs every control in all its states, at 100, 150 and 200 %, and every packed picture.
var folder = args.Length > 0 ? args[0] : "artifacts/gallery";
Photo.Start();
var controls = Assembly.GetExecutingAssembly().GetTypes().Where(type => type.IsAssignableTo(typeof(ISheet)) && type is { IsAbstract: false });
foreach (var sheet in controls)
{
    foreach (var scale in new[] { 1, 1.5, 2 })
    {
        Take((Control)Activator.CreateInstance(sheet)!, scale, $"{sheet.Name.ToLowerInvariant()}-{scale * 100}");
    }
}

foreach (var (name, page) in PicturePages.All())
{
    Take(page, 2, name);
}

void Take(Control content, double scale, string name)
{
    var window = new GameWindow(content) { Width = DesignScale.Width * scale, Height = DesignScale.Height * scale };
    window.Show();
    var file = Path.Combine(folder, name + ".png");
    Photo.Save(window, file);
    window.Close();
    Console.WriteLine(file);
}
