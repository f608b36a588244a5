using System.Reflection;
using Cangming.Gallery;

// gallery [FOLDER]: photographs every control in all its states, at 100 % and at 200 %.
var folder = args.Length > 0 ? args[0] : "artifacts/gallery";
Cangming.Game.Program.BuildWithoutDisplay().SetupWithoutStarting();
foreach (var sheet in Assembly.GetExecutingAssembly().GetTypes().Where(type => type.IsAssignableTo(typeof(ISheet)) && !type.IsAbstract))
{
    foreach (var scale in new[] { 1, 2 })
    {
        var content = (Control)Activator.CreateInstance(sheet)!;
        var window = new GameWindow(content) { Width = 1280 * scale, Height = DesignScale.Height * scale };
        window.Show();
        var file = Path.Combine(folder, $"{sheet.Name.ToLowerInvariant()}-{scale}00.png");
        Photo.Save(window, file);
        window.Close();
        Console.WriteLine(file);
    }
}
