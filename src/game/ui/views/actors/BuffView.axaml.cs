namespace Cangming.Game.UI.Views;

/// <summary>The buffs that a person carries at the moment of opening.</summary>
public sealed partial class BuffView : GameView
{
    private ActorData? actor;

    public BuffView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
    }

    public override bool OnBeforeOpen(object? param) => (actor = param as ActorData) is not null;

    public override void OnOpend()
    {
        panel.Header = $"{actor!.name}的增益";

        // Rows of the table, as the person's own records are used again when they change.
        buffContent.SetItems(actor.buffs.Select(it => BuffInfo.Find(it.tmplId)).OfType<BuffInfo>());
        buffContent.SetScrollPosition(0, 1);
        emptyTxt.IsVisible = buffContent.ItemCount == 0;
    }
}
