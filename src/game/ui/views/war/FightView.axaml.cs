using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>A page for a fight told in words. Nothing writes on it: fights are replayed instead.</summary>
public sealed partial class FightView : GameView
{
    public FightView()
    {
        InitializeComponent();
        NeedsFrames = true;
        panel.CloseClicked += (_, _) => Close();
        textView.itemBinding = (row, _, item) => ((TextBlock)row).Text = item as string;
    }

    public S2C_FightResult? recv { get; private set; }

    /// <summary>Those whose names are not known yet.</summary>
    public List<int> waitName { get; } = [];

    public override bool OnBeforeOpen(object? param)
    {
        recv = param as S2C_FightResult;
        return true;
    }

    protected override void OnFrame()
    {
        if (waitName is [var first, ..] && DataPool.Instance.RequestActorName(first) is not null)
        {
            waitName.RemoveAt(0);
        }
    }
}
