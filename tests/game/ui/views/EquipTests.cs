/*
 * Checks the equipment view from its three openers, a worn set, a bag and the family's warehouse,
 * and follows its selection, costs, spirit gain and renaming. The constructor adds one owner with
 * id 7. Give puts things on that owner by a server message, and AddItem on the family puts them in
 * the warehouse. Tests then click and compare the requests that Asked returns with the piece that
 * was meant. The view takes its owner and its worn-or-bag mode from static fields, so OpenWorn
 * sets them before opening it.
 */
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.item;

namespace Cangming.Game.Tests.UI;

/// <summary>A person's bag and the equipment view: whose things they show, and which piece a click reaches.</summary>
public sealed class EquipTests : IDisposable
{
    private const int Sword = 102111;
    private const int Seed = 104011;

    private readonly TestFamily family = new();
    private readonly ActorData owner;
    private readonly EquipView view;

    public EquipTests()
    {
        // These 9 points are the gain that tended spirits share; the +4 expected further down
        // comes from them.
        owner = family.AddActor(7, "剑客", it => it.attr[AttrShowType.attr_sprite_exp] = 9);
        view = family.Prepare<EquipView>();
    }

    private IEnumerable<int> Listed => view.itemView.All<ItemData>().Select(it => it.id);

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Each_opener_gets_its_own_pieces_also_while_the_view_is_open()
    {
        // One sword lies in the warehouse, one is worn and one is in the bag, so the id that is
        // listed tells which source the view used.
        family.AddItem(1, Sword);
        Give(2, pos: 1);
        Give(3, pos: 0);
        Give(4, pos: 0, Seed).num = 10;

        family.Open<RoleInfoView>(owner);
        family.Click("炼养");
        Assert.Equal([2], Listed);

        var bag = family.Open<BagView>(owner);
        // The count is of entries, not pieces: the sword and the stack of ten seeds make 2.
        Assert.Equal("2/300", bag.emptyTxt.Text);
        family.Click(bag.equip);
        Assert.Equal([3], Listed);

        family.Click(family.Open<WarehouseView>().equip);
        Assert.Equal([1], Listed);
    }

    [AvaloniaFact]
    public void A_bag_acts_for_its_owner_and_closes_when_they_die()
    {
        Give(3, pos: 0);
        Give(4, pos: 0, Seed);
        family.AddActor(8, "旁人");
        var bag = family.Open<BagView>(owner);
        family.Click(bag.tab.GetTabItem(GSConstants.IT_Equip)!);
        Assert.Equal([3], bag.ItemContent.All<ItemData>().Select(it => it.id));
        family.Click(bag.ItemContent.GetItemControl(0)!);
        family.Click("装备");
        Assert.Equal([(7, 3)], family.Asked<C2S_EquipUp>().Select(it => (it.actorId, it.itemId)));

        family.Click(bag.equip);
        // The death of a bystander comes first, to show that the views close for their own owner
        // and not for just any removal.
        DataCache.Instance.RemoveActor(8);
        Assert.True(bag.IsOpened && view.IsOpened);
        DataCache.Instance.RemoveActor(7);
        Assert.False(bag.IsOpened || view.IsOpened);
    }

    [AvaloniaFact]
    public void The_selection_follows_its_piece_and_a_press_ends_with_it()
    {
        foreach (var id in new[] { 1, 2, 3 })
        {
            family.AddItem(id, Sword);
        }

        family.Open<EquipView>();
        family.Click(view.itemView.GetItemControl(2)!);
        // Piece 1 vanishes between press and release, and the request must still name piece 3,
        // which was selected.
        family.ClickWhile(view.spiritBtn, () => Lose(1));
        Assert.Equal([3], family.Asked<C2S_EquipSpirit>().Select(it => it.itemId));

        // Where the first lay, nothing can be chosen.
        family.Click(view.itemView.GetItemControl(0)!);
        // The index is still 2 after a piece before it was lost: the list keeps a gap at place 0
        // instead of moving the others up.
        Assert.Equal(2, view.itemView.SelectedIndex);

        // Here the selected piece itself goes during the press, so the release must send nothing;
        // the click after the last loss must not either.
        family.ClickWhile(view.spiritBtn, () => Lose(3));
        Lose(2);
        family.Click(view.spiritBtn);
        Assert.Empty(family.Sent);
        Assert.Equal((null, "没有可炼养的法器。"), (view.nameText.Text, view.spiritText.Text));

        static void Lose(int id) => DataPool.Instance.RemoveItem(id, 0, TestFamily.Force.id, 0);
    }

    [AvaloniaFact]
    public void Only_tended_spirits_share_the_gain_and_the_best_has_no_cost()
    {
        // An equip item with nextEquipId 0 has nothing to be upgraded to, and the largest key of
        // the spirit table is the last level, so piece 3 can rise in neither way.
        var (highest, best) = (EquipSpiritualTmpl.configs.Keys.Max(), ItemTmpl.configs.Values.First(it => it is { type: GSConstants.IT_Equip, nextEquipId: 0 }));
        family.AddItem(9, EquipSpiritualTmpl.Find(2)!.costItem[0], 5);
        Give(1, pos: 1, spirit: 1).spriteDevelop = true;
        Give(2, pos: 2, spirit: 1);
        Give(3, pos: 3, best.id, highest).spriteDevelop = true;
        OpenWorn();
        // Pieces 1 and 3 are tended, so 9 points are split in two and rounded down: 9 / 2 = 4.
        // Piece 2 is not tended, counts for nothing in the split and shows +0.
        Assert.Equal("0/600 +4", view.expText.Text);
        Assert.EndsWith(" 5/8", view.spiritText.Text);

        family.Click(view.itemView.GetItemControl(1)!);
        Assert.Equal("0/600 +0", view.expText.Text);
        family.Click(view.developToggle);
        family.Click(view.developToggle);
        Assert.Equal([(7, 2, true), (7, 2, false)], family.Asked<C2S_EquipSpiritDevelop>().Select(it => (it.actorId, it.itemId, it.isDevelop)));

        family.Click(view.itemView.GetItemControl(2)!);
        Assert.DoesNotContain("所需", view.spiritText.Text);
        family.Click(view.tab.GetTabItem(1)!);
        // Right after the tab change a piece with a cost is selected, so the best one has to be
        // clicked again before its missing cost can be checked.
        Assert.Contains("所需", view.upgradeText.Text);
        family.Click(view.itemView.GetItemControl(2)!);
        Assert.DoesNotContain("所需", view.upgradeText.Text);
        Assert.False(view.upgradeBtn.IsEnabled);
    }

    [AvaloniaTheory]
    [InlineData(" 一二三四五六七 ", "确定", "一二三四五六七", false)]
    [InlineData("一二三四五六七八", "确定", null, true)]
    [InlineData("  ", "确定", null, false)]
    [InlineData("听潮", "取消", null, false)]
    public void A_name_goes_to_the_piece_it_was_asked_for(string typed, string answer, string? sent, bool isTooLong)
    {
        // Spaces around the name are cut before it is measured: seven characters pass, eight bring
        // up the message box, and a blank name or a cancelled one ends without either.
        Give(1, pos: 1, spirit: 1);
        Give(2, pos: 2, spirit: 1);
        OpenWorn();
        family.Click("改名");
        // The selection moves on while the input box is open; the name must still go to piece 1,
        // for which the box was opened.
        view.itemView.SelectedIndex = 1;
        AppGUI.Instance.MessageInputBoxView.content.Text = typed;
        family.Click(answer);
        Assert.Equal(sent is null ? [] : [(1, sent)], family.Asked<C2S_ChangeEquipName>().Select(it => (it.itemId, it.name!)));
        Assert.Equal(isTooLong, AppGUI.Instance.MessageBoxView.IsVisible);
    }

    private void OpenWorn()
    {
        (EquipView.actor, EquipView.isEquip) = (owner, true);
        family.Open<EquipView>();
    }

    /// <summary>
    /// Place 0 puts the thing in the bag and a higher one on the body. The result is the record
    /// that the owner holds afterwards, not the one sent, so that callers can set num or
    /// spriteDevelop on what the views read.
    /// </summary>
    private ItemData Give(int id, byte pos, int tmplId = Sword, int spirit = 0)
    {
        family.Tell("GS.AddItem", new ItemData { id = id, itemTmplId = tmplId, num = 1, playerId = owner.id, pos = pos, spriteLv = (byte)spirit });
        return owner.items.Concat(owner.equips).Single(it => it.id == id);
    }
}
