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
            var cell = new RewardNode();
            cell.SetData(type, num);
            ItemContent.Children.Add(cell);
        }

        return true;
    }
}
