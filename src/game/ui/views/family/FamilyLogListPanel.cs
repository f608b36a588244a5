using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>The entries of the chronicle, each as high as its text.</summary>
public sealed class FamilyLogListPanel : CustomListView
{
    public override double GetItemSpace(object item) =>
        item is string { Length: > 0 } text ? RichText.HeightOf(text, FamilyLogListItem.TextSize, Math.Max(Across, 1)) : 0;
}
