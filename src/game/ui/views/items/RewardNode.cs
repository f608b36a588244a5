using Avalonia;
using Avalonia.Input;

namespace Cangming.Game.UI.Views;

/// <summary>One kind of item in <see cref="RewardView"/>. A click tells about it.</summary>
public sealed class RewardNode : ItemShow
{
    public RewardNode()
    {
        Margin = new Thickness(4);
        Cursor = new Cursor(StandardCursorType.Hand);
        PointerReleased += (_, _) => OnClicked();
    }

    public int itemTypeId { get; private set; }

    public void SetData(int typeId, int num)
    {
        itemTypeId = typeId;
        Show(ItemTmpl.Find(typeId), num);
    }

    public void OnClicked()
    {
        if (ItemTmpl.Find(itemTypeId) is { } proto)
        {
            GameUI.Instance?.itemPopupBox.ShowItem(proto, this);
        }
    }
}
