using Avalonia.Controls;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>One contest in <see cref="ContestListView"/>.</summary>
public sealed partial class ContestNode : ScrollItemsViewItem
{
    private static readonly string[] places = ["头名", "次名", "第三"];

    private ContestData? data;

    public ContestNode()
    {
        InitializeComponent();
        Action<bool>[] joins = [OnJoinClicked0, OnJoinClicked1, OnJoinClicked2];
        foreach (var (toggle, join) in Toggles.Zip(joins))
        {
            toggle.Click += (_, _) => join(toggle.IsChecked == true);
        }

        infoBtn.Click += (_, _) => OnInfoClicked();
    }

    /// <summary>In the order of the ways to take part.</summary>
    private IEnumerable<ChoiceButton> Toggles => joinToggles.Children.OfType<ChoiceButton>();

    public void SetData(ContestData record)
    {
        data = record;
        if (ActivityTmpl.Find(record.id) is { } tmpl)
        {
            (nameText.Text, conditionText.Text, deadly.IsVisible) = (tmpl.name, tmpl.conditionText, tmpl.isDie != 0);
            levelText.Text = tmpl.forcesLv > 1 ? $"家族须到「{ForcesLvTmpl.Find(it => it.id == tmpl.forcesLv)?.forcesType1}」" : "";
            timeText.Text = StringConfig.GetTimeString(record.time * GSWorld.PeriodsOfYear);
            Toggles.ElementAtOrDefault(record.joinState)?.IsChecked = true;
            var prizes = tmpl.activityReward.Zip(places, (reward, place) => $"{place}得{RewardText.Describe(reward)}").ToList();
            prizeText.Text = prizes.FirstOrDefault();
            ToolTip.SetTip(prizeText, string.Join('\n', prizes));
            ShowTeam();
        }
    }

    public void ShowTeam() => teamText.Text = data is not null && ActivityTmpl.Find(data.id) is { } tmpl ? ContestTeam.Describe(tmpl, data) : "";

    public void OnJoinClicked0(bool isSelect) => SendJoinState(0, isSelect);

    public void OnJoinClicked1(bool isSelect) => SendJoinState(1, isSelect);

    public void OnJoinClicked2(bool isSelect) => SendJoinState(2, isSelect);

    /// <summary>Every click is sent: the record may not know of the last one yet.</summary>
    public void SendJoinState(int index, bool isSelect)
    {
        if (isSelect && data is not null)
        {
            GameApp.Instance.Send(new C2S_ChangeJionContest { id = data.id, state = (byte)index });
        }
    }

    public void OnInfoClicked()
    {
        if (data is not null && ActivityTmpl.Find(data.id) is { } tmpl)
        {
            ContestListView.Instance?.ShowDesc(tmpl.playText);
        }
    }

    protected override void OnItemSourceChanged() => SetData((ContestData)ItemSource!);
}
