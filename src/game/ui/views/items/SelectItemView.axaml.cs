using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>
/// Lets the player choose one item. Whoever opens it calls <see cref="SetData"/> first, and reads
/// <see cref="selectItem"/> when called back.
/// </summary>
public sealed partial class SelectItemView : GameView
{
    private static List<ItemData> itemList = [];
    private static Action<byte, object?>? resultCallback;
    private static object? obj;

    public SelectItemView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
    }

    /// <summary>The choice; none until there is one.</summary>
    public static ItemData? selectItem { get; private set; }

    /// <summary>Prepares the next opening: the items offered, who hears of the choice, and what is handed back to them.</summary>
    public static void SetData(List<ItemData> list, Action<byte, object?>? callback, object? context)
    {
        selectItem = null;
        (itemList, resultCallback, obj) = (list, callback, context);
    }

    internal static void Choose(ItemData item)
    {
        selectItem = item;
        resultCallback?.Invoke(MessageBox.Confirmed, obj);
        GameUI.CloseView(nameof(SelectItemView));
    }

    protected override void OnEnable()
    {
        ItemContent.SetItems(itemList);
        emptyTxt.IsVisible = itemList.Count == 0;
    }
}
