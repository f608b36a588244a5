namespace Cangming.Game.UI.Views;

/// <summary>A place for one member of the family. Whom it may take is for its view to say.</summary>
public partial class MemberSlot : ActorDataPanel
{
    public MemberSlot()
    {
        InitializeComponent();
        new PointerGestures(this).Clicked += _ => Clicked?.Invoke();
    }

    public Action? Clicked { get; set; }

    public void Show(ActorData? actor)
    {
        SetData(actor);
        select.IsVisible = actor is null;
        face.IsVisible = actor is not null;
    }
}
