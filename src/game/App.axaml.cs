using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Markup.Xaml;
using Avalonia.Threading;
using Cangming.Game.Client;

namespace Cangming.Game;

public sealed partial class App : Application
{
    public override void Initialize() => AvaloniaXamlLoader.Load(this);

    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            Log.Open();
            Dispatcher.UIThread.UnhandledException += (_, e) =>
            {
                Log.Error(e.Exception);
                e.Handled = true;
            };
            AppInitialization.InitApplication();
            var start = new UpdaterView();
            desktop.MainWindow = new GameWindow(start);
            FrameClock.Follow(desktop.MainWindow);
            start.Start();
        }

        base.OnFrameworkInitializationCompleted();
    }
}
