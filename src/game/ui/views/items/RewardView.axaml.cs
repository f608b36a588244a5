using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Cangming.Game.UI.Views;

/// <summary>What the family has just received.</summary>
public sealed partial class RewardView : GameView
{
    public RewardView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        ok.Click += (_, _) => Close();
    }

    public override bool OnBeforeOpen(object? param)
    {
        if (param is not S2C_ShowRewardItem reward)
        {
            return false;
        }

        money.IsVisible = reward.money > 0;
        lingshiTxt.Text = $"{reward.money}";
        ItemContent.Children.Clear();
        foreach (var (type, num) in reward.itemTypeId.Zip(reward.num))
        {
            ItemContent.Children.Add(MakeCell(ItemTmpl.Find(type), num));
        }

        return true;
    }

    private static Control MakeCell(ItemTmpl? proto, int num)
    {
        var cell = new ItemShow { Margin = new Thickness(4), Cursor = new Cursor(StandardCursorType.Hand) };
        cell.Show(proto, num);
        cell.PointerReleased += (_, _) =>
        {
            if (proto is not null)
            {
                GameUI.Instance?.itemPopupBox.ShowItem(proto, cell);
            }
        };
        return cell;
    }
}
