using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>The picture and the name of a monster or a relic, and what is told of it.</summary>
public sealed partial class EntityCard : UserControl
{
    public EntityCard() => InitializeComponent();

    public void Show(EntityTmpl? tmpl)
    {
        iconImage.SetIconId(tmpl?.icon ?? 0);
        (nameText.Text, desc1Text.Text, desc2Text.Text) = (tmpl?.name ?? "", tmpl?.describe1 ?? "", tmpl?.describe2 ?? "");
    }
}
