using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Markup.Xaml;
using Avalonia.Threading;
using Cangming.Game.UI.Views;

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
            desktop.MainWindow = new GameWindow(new TitleView());
            FrameClock.Follow(desktop.MainWindow);
        }

        base.OnFrameworkInitializationCompleted();
    }
}
