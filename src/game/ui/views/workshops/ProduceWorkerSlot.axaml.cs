namespace Cangming.Game.UI.Views;

/// <summary>A place in a workshop, small enough for a row of the list.</summary>
public sealed partial class ProduceWorkerSlot : ActorDataPanel
{
    public ProduceWorkerSlot()
    {
        InitializeComponent();
        new PointerGestures(this).Clicked += _ => Clicked?.Invoke();
    }

    public event Action? Clicked;

    /// <summary>0 for an empty place; the skill is in hundredths of a percent.</summary>
    public void Show(int actorId, int skill)
    {
        if (mActorDataId != actorId)
        {
            SetData(actorId);
        }

        worker.IsVisible = actorId != 0;
        select.IsVisible = actorId == 0;
        num.Text = $"+{skill / 100}%";
    }
}
