/*
 * Shows one talent with its price and passes the player's clicks to the CreateRoleTalentPanel
 * above it. The panel keeps the choice and may refuse it with a text, which turns the toggle off
 * again. For some talents a button plays an advert, and OnVideoPlayFinish then has the panel count
 * the talent as free.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>One talent on offer, with its price.</summary>
public sealed partial class CreateRoleTalentItem : UserControl, GameApp.IPlayAdCallback
{
    private const int AdvertId = 4;
    private const int FreeByAdvert = 2;

    private RoleTalent? data;

    public CreateRoleTalentItem()
    {
        InitializeComponent();
        toggle.IsCheckedChanged += (_, _) => OnSelectChanged(toggle.IsChecked == true);
        palyBtn.Click += (_, _) => OnPlayAdVideoClicked();
        SetData(null);
    }

    /// <summary>
    /// Searched for at each use, because the ancestor exists only while the item is in the visual
    /// tree.
    /// </summary>
    private CreateRoleTalentPanel mCreateRoleTalentPanel => this.FindAncestorOfType<CreateRoleTalentPanel>()!;

    public void SetData(RoleTalent? row)
    {
        data = row;
        talentName.Text = row?.name;
        talentDescribe.Text = row?.describe;
        talentNeedMerits.Text = row is null ? "" : $"{row.costMerit}";
        palyBtn.IsVisible = row?.playerTalent == FreeByAdvert;
    }

    public void OnPlayAdVideoClicked() => GameApp.Instance.PlayAdVideo(AdvertId, this, 0);

    public void OnVideoPlayFinish()
    {
        // MakeFree answers false for an id that is free already, so a second advert for it leaves
        // the button and price alone.
        if (data is not null && mCreateRoleTalentPanel.MakeFree(data))
        {
            talentNeedMerits.Text = "0";
            (palyBtn.Content, palyBtn.IsEnabled) = ("已免费", false);
        }
    }

    public void ShowSelect(bool isOn) => toggle.IsChecked = isOn;

    public void OnSelectChanged(bool isOn)
    {
        if (data is null)
        {
            return;
        }

        // Comes before the choice is judged, so a talent that is refused or switched off is
        // described too.
        mCreateRoleTalentPanel.ShowTalentDesc(data);
        if (!isOn)
        {
            mCreateRoleTalentPanel.OnRemoveSelectTalent(data);
        }
        else if (mCreateRoleTalentPanel.OnAddSelectTalent(data) is { } refusal)
        {
            ShowSelect(false);
            Tip.Show(refusal);
        }
    }
}
