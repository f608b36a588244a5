using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Input;
using Avalonia.Markup.Xaml;
using Avalonia.Threading;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game;

public sealed partial class App : Application
{
    private List<PosixSignalRegistration> leaving = [];

    static App() => ComposedText.Init();

    public override void Initialize() => AvaloniaXamlLoader.Load(this);

    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime second && !DataLock.TryTake())
        {
            second.MainWindow = SecondCopy.MakeWindow();
        }
        else if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            Log.Open();
            Dispatcher.UIThread.UnhandledException += (_, e) =>
            {
                Log.Error(e.Exception);
                e.Handled = true;
            };
            AppInitialization.InitApplication();
            PlayAudioOnClick.Init();
            var start = new UpdaterView();
            desktop.MainWindow = new GameWindow(start);
            AppInitialization.InitGameScreenQuality();
            FullScreen.Restore();
            desktop.MainWindow.KeyDown += (_, e) =>
            {
                if (e.Key == Key.F11)
                {
                    FullScreen.Toggle();
                }
            };
            FrameClock.Follow(desktop.MainWindow);
            start.Start();
            if (desktop.Args is ["--console"])
            {
                AppConsole.Instance.Listen(Console.In);
            }

            LeaveInOrder(PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP);
        }

        base.OnFrameworkInitializationCompleted();
    }

    /// <summary>The system asks the game to end: it closes its window, which saves the world first.</summary>
    private void LeaveInOrder(params IEnumerable<PosixSignal> signals) => leaving = [.. signals.Select(signal =>
        PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            Dispatcher.UIThread.Post(Desktop.Quit);
        }))];
}
