using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>A recipe, with how many batches the warehouse has the materials for.</summary>
public sealed partial class ProduceNode : ScrollItemsViewItem
{
    public ProduceNode() => InitializeComponent();

    /// <summary>The list itself gives a row its recipe and its mark.</summary>
    public void SetData(MakingItemInfo data, bool bSelect)
    {
    }

    public void RefreshUI()
    {
        if (ItemSource is MakingItemInfo recipe)
        {
            icon.SetIconId(ItemTmpl.Find(recipe.itemId)?.iconId ?? -1);
            nameText.Text = recipe.itemName;
            num.Text = CountBatches(recipe) is >= 1 and var batches ? $"够做{batches}份" : "";
        }
    }

    protected override void OnItemSourceChanged() => RefreshUI();

    protected override void OnPointerClick() => ParentView!.SelectedIndex = ItemIndex;

    private static int CountBatches(MakingItemInfo recipe) => recipe.needItem.Zip(recipe.needItemNum)
        .Where(it => it.First > 0 && it.Second > 0)
        .Select(it => DataPool.Instance.GetForceItemNum(it.First) / it.Second)
        .DefaultIfEmpty()
        .Min();
}
