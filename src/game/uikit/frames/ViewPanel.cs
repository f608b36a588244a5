using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Interactivity;

namespace Cangming.Game.UIKit;

/// <summary>The body of a view: a panel with its name in the title strip, and a button that closes it.</summary>
public class ViewPanel : HeaderedContentControl
{
    public event EventHandler<RoutedEventArgs>? CloseClicked;

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        e.NameScope.Get<Button>("PART_Close").Click += (_, args) => CloseClicked?.Invoke(this, args);
    }
}
