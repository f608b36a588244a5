/*
 * Drives the warehouse, the bags, the item card and the two choosing lists in headless Avalonia
 * and checks what they show and which requests they send. A test puts in items and actors through
 * TestFamily, opens a view, clicks cells found by Cell or buttons found by their text, then reads
 * the controls, or the requests through Asked and Sent. Answers of the world are played by the
 * test itself, through TestFamily or DataPool, so a click that sends a request does not change the
 * stock by itself. TestFamily.Pass lets time go by before checks that depend on layout or a delay.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.actor;
using vrel.game.item;

namespace Cangming.Game.Tests.UI;

public sealed class ItemTests : IDisposable
{
    /// <summary>
    /// Template ids, not ids of stacks: the card names this one 青露草 and the next 珠玉稻.
    /// </summary>
    private const int Herb = 100011;
    private const int Rice = 100014;

    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so a theory's rows do not share
    /// a family, and Dispose ends it after the case.
    /// </summary>
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    /// <summary>
    /// The flags are sums of bits. The rows with owner 0 contain 128 and 1, those with owner 3
    /// contain 4 instead; equipment adds 8 in both places and IT_Gongfu adds 32. Medicine gives 129
    /// = 128 + 1 without a buff and 6 = 4 + 2 with one.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(GSConstants.IT_Medicine, 0, 129)]
    [InlineData(GSConstants.IT_Medicine, 3, 6)]
    [InlineData(GSConstants.IT_Equip, 0, 137)]
    [InlineData(GSConstants.IT_Equip, 3, 12)]
    [InlineData(GSConstants.IT_Gongfu, 0, 161)]
    [InlineData(GSConstants.IT_Material, 3, 4)]
    public void What_can_be_done_depends_on_the_kind_and_the_place(int type, int owner, int flags)
    {
        // A pill that only feeds has no effect to use.
        var proto = new ItemTmpl { type = type, buffId = owner };
        // The owner number also served as buffId above, so the row with owner 0 is the medicine
        // without an effect and the row with owner 3 the one with an effect.
        var item = new ItemData { playerId = owner };
        Assert.Equal(flags, WarehouseItem.GetMenuFlags(item, proto));
        proto.eatItem = 1;
        Assert.Equal(flags | GameItemPopupBox.kMenuFlagEat, WarehouseItem.GetMenuFlags(item, proto));
        // A reward overrides the rest: 258 = 256 + 2 comes out for each row, whatever its type and
        // owner, and the eat flag is gone although eatItem is still 1.
        proto.rewardId = 1;
        Assert.Equal(258, WarehouseItem.GetMenuFlags(item, proto));
    }

    /// <summary>
    /// Goes through the life of the card: a click on another cell switches it, a click beside it
    /// closes it, and a confirmed sale closes it too.
    /// </summary>
    [AvaloniaFact]
    public void A_click_on_the_next_item_shows_that_one()
    {
        family.AddItem(1, Herb, 3);
        family.AddItem(2, Rice, 5);
        var view = family.Open<WarehouseView>();
        var box = GameUI.Instance!.itemPopupBox;
        family.Click(Cell(Rice));
        Assert.Equal("珠玉稻", box.itemName.Text);
        family.Click(Cell(Herb));
        TestFamily.Pass(0.2);
        Assert.Equal("青露草", box.itemName.Text);
        Assert.True(box.IsVisible);

        family.ClickAt(new Point(640, 640));
        TestFamily.Pass(0.2);
        TestFamily.Pass();
        Assert.False(box.IsVisible);

        family.Click(Cell(Rice));
        Assert.False(box.menuPanel.IsVisible);
        // The menu appears a moment after the card. The height is taken before that and must be
        // the same afterwards, so the card has to keep room for the menu from the start or it
        // would jump under the pointer.
        var height = box.popupPanel.Bounds.Height;
        TestFamily.Pass(0.1);
        Assert.Equal((true, height), (box.menuPanel.IsVisible, box.popupPanel.Bounds.Height));
        family.Click($"全部卖出5件，得{5 * ItemTmpl.Find(Rice)!.salePrice}灵石");
        // The button only opens the confirmation; the request goes out after 确认.
        Assert.Empty(family.Asked<C2S_SellItem>());
        Assert.Equal("珠玉稻×5", AppGUI.Instance.MessageBoxView.panel.Header);
        family.Click("确认");
        Assert.Equal([2], family.Asked<C2S_SellItem>().Select(it => it.itemId));
        Assert.False(box.IsVisible);
        // The tab still counts two stacks because the sale has only been asked for and no answer
        // has removed the rice.
        Assert.Equal("材料 2", view.tab.GetTabItem(2)!.Content);
    }

    [AvaloniaFact]
    public void A_card_and_the_list_of_who_gets_the_item_follow_its_stack()
    {
        family.AddActor(7, "林阿满");
        family.AddItem(1, Herb, 3);
        family.AddItem(2, Rice, 48);
        family.Prepare<SelectRoleListView>();
        family.Open<WarehouseView>();
        var box = GameUI.Instance!.itemPopupBox;
        family.Click(Cell(Rice));
        TestFamily.Pass(0.1);
        // The button is fetched before the stack changes and read afterwards, so the card has to
        // update this very control; building a new menu would leave the old text here.
        var sale = box.menuPanel.Children.OfType<Button>().Last();
        // Adding id 2 again replaces the stack's number, 48 by 96, rather than adding a second
        // stack. It happens in the course of a click on the card, which must survive it.
        family.ClickWhile(box.itemName, () => family.AddItem(2, Rice, 96));
        Assert.Equal($"全部卖出96件，得{96 * ItemTmpl.Find(Rice)!.salePrice}灵石", sale.Content);

        family.Click("赏赐");
        // Losing another stack leaves the list of receivers open; only the loss of the stack being
        // given away closes it.
        Lose(1);
        Assert.True(GameUI.IsViewOpened(nameof(SelectRoleListView)));
        Lose(2);
        Assert.False(GameUI.IsViewOpened(nameof(SelectRoleListView)));

        family.AddItem(3, Herb);
        TestFamily.Pass();
        family.Click(Cell(Herb));
        Assert.True(box.IsVisible);
        Lose(3);
        Assert.False(box.IsVisible);
    }

    /// <summary>
    /// The chest takes one place in the store. With size 1 all three ways of bringing something in
    /// are refused; with size 2 all three send a request, hence 0 and then 3.
    /// </summary>
    [AvaloniaFact]
    public void Nothing_is_sent_to_a_full_store()
    {
        const int Chest = 107101;
        family.AddActor(7, "林阿满");
        family.AddItem(1, Chest, 2);
        Give(2, Herb, 1);
        foreach (var size in new[] { 1, 2 })
        {
            family.ChangeForce(it => it.wareSize = size);
            family.Open<WarehouseView>();
            foreach (var way in new[] { "使用", "全部使用" })
            {
                family.Click(Cell(Chest));
                family.Click(way);
            }

            GameUI.CloseAllView();
            family.Open<BagView>(DataPool.Instance.TryGetActorData(7));
            family.Click(Cell(Herb));
            family.Click("入库");
            GameUI.CloseAllView();
            // Compared in both rounds, so a request that does go out must not put another text in
            // place of the refusal from the first.
            Assert.Equal(StringConfig.GetValue("Tip_3"), AppGUI.Instance.TippingView.Text);
            Assert.Equal(size == 1 ? 0 : 3, family.Sent.Count);
        }
    }

    /// <summary>
    /// Nine wines cost 9000 loyalty, 1000 apiece. Talent 1071 brings that to 70 percent, 6300, and
    /// talent 1058 to 140 percent, 12600. Actor 1 pays nothing, so the button carries no number.
    /// The click looks for the exact text, which makes it the check of the sum.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(7, 0, "入库，失忠诚9000")]
    [InlineData(7, 1071, "入库，失忠诚6300")]
    [InlineData(7, 1058, "入库，失忠诚12600")]
    [InlineData(1, 0, "入库")]
    public void What_is_taken_back_costs_loyalty_except_the_head_s(int owner, int talent, string text)
    {
        const int Wine = 101705;
        var actor = family.AddActor(owner, "林阿满", it => it.talent.Add(talent));
        Give(2, Wine, 9, owner);
        family.Open<BagView>(actor);
        family.Click(Cell(Wine));
        family.Click(text);
        Assert.Equal(owner, Assert.Single(family.Asked<C2S_ItemChangePos>()).srcActorId);
    }

    [AvaloniaFact]
    public void Who_cannot_wear_a_piece_is_told_so()
    {
        const int Sword = 102211;
        family.AddItem(1, Sword);
        // The number is both the actor's id and the realm, so the id in a request tells which
        // realm was let through. Realm 1 is refused with Item_7 and realm 11 sends the request;
        // the sword stays in the store for the second round because nothing answers.
        foreach (var realm in new[] { 1, 11 })
        {
            family.AddActor(realm, "林阿满", it => it.realm = realm);
            // Has to be set before the view is opened, which then equips for this actor.
            WarehouseView.actorId = realm;
            family.Open<WarehouseView>();
            family.Click(Cell(Sword));
            family.Click("装备");
            GameUI.CloseAllView();
            Assert.Equal(StringConfig.GetValue("Item_7"), AppGUI.Instance.TippingView.Text);
        }

        Assert.Equal([11], family.Asked<C2S_EquipUp>().Select(it => it.actorId));
    }

    [AvaloniaFact]
    public void A_row_of_the_open_store_is_gone_through_by_clicking()
    {
        const int Pill = 101501;
        family.AddItem(1, Herb);
        family.AddItem(2, Rice);
        var view = family.Open<WarehouseView>();
        // Arrives while the store is open and therefore goes to the end; 整理 at the end of the test
        // brings it to the front.
        family.AddItem(3, Pill);
        TestFamily.Pass();
        Assert.Equal(3, view.ItemContent.All<ItemData>().Last().id);
        foreach (var item in view.ItemContent.All<ItemData>())
        {
            family.Click(Cell(item.itemTmplId));
            Assert.Equal(ItemTmpl.Find(item.itemTmplId)!.name, GameUI.Instance!.itemPopupBox.itemName.Text);
        }

        family.Click("整理");
        Assert.Equal(3, view.ItemContent.All<ItemData>().First().id);
    }

    /// <summary>
    /// A lost stack leaves an empty cell, so the others do not shift under the pointer. Ids shows
    /// such a gap as 0: after the loss of the first of three stacks it reads 0, second, third.
    /// </summary>
    [AvaloniaFact]
    public void Every_item_of_an_open_store_keeps_its_cell()
    {
        const int Pill = 101501;
        family.AddItem(1, Pill);
        family.AddItem(2, Herb);
        family.AddItem(3, Rice);
        var grid = family.Open<WarehouseView>().ItemContent;
        var before = Ids();
        Lose(before[0]);
        Assert.Equal([0, before[1], before[2]], Ids());
        // A gap is still a control that can be clicked, but it must neither open the card nor
        // become the selection.
        family.Click(grid.GetItemControl(0)!);
        Assert.Equal((false, -1), (GameUI.Instance!.itemPopupBox.IsVisible, grid.SelectedIndex));
        Assert.Equal([false, true, true], grid.All<object>().Select((_, i) => ((WarehouseItem)grid.GetItemControl(i)!).show.IsVisible));

        // What comes back finds its cell, and other kinds follow.
        family.AddItem(5, 106001);
        // The pill goes into the gap left by the first pill, although the book was added before
        // it. The book is of another kind and goes behind the last cell.
        family.AddItem(6, Pill);
        TestFamily.Pass();
        Assert.Equal([6, before[1], before[2], 5], Ids());

        // The world merges the stacks only after the click.
        Lose(before[1]);
        family.Click("整理");
        family.Click(grid.GetItemControl(ItemShelf.IndexOf(grid, 5))!);
        // Shortly after 整理 a loss closes up at once, so no 0 is left and the selection has to move
        // along with item 5. Once a second has passed, the next loss leaves a gap again.
        Lose(before[2]);
        Assert.Equal([5, 6], Ids().Order());
        Assert.Equal(5, (grid.SelectedItem as ItemData)?.id);
        TestFamily.Pass(1);
        Lose(6);
        Assert.Equal([0, 5], Ids().Order());

        int[] Ids() => [.. grid.All<object>().Select(it => (it as ItemData)?.id ?? 0)];
    }

    [AvaloniaFact]
    public void Gaps_close_up_out_of_sight_and_nothing_in_sight_moves()
    {
        const int Sword = 102111;
        for (var id = 1; id <= 200; id++)
        {
            family.AddItem(id, Sword);
        }

        var grid = family.Open<WarehouseView>().ItemContent;
        grid.ScrollView!.Offset = new Vector(0, 730);
        TestFamily.Pass();
        // Every sixth cell is kept, indexes 0 to 198, which makes 34 of 200.
        var kept = grid.All<ItemData>().Where((_, i) => i % 6 == 0).Select(it => it.id).ToHashSet();
        var before = InSight();
        // ToList takes a snapshot, since the removals change the collection being walked. Time
        // passes after ids divisible by ten, so the grid is laid out in the middle of the losses
        // and not just at the end.
        foreach (var item in grid.All<ItemData>().Where(it => !kept.Contains(it.id)).ToList())
        {
            DataPool.Instance.RemoveItem(item.id, 0, TestFamily.Force.id, 0);
            if (item.id % 10 == 0)
            {
                TestFamily.Pass();
            }
        }

        TestFamily.Pass();
        TestFamily.Pass();
        // Kept items in sight have the same positions as before, and no other item may have slid
        // into sight. Gaps may remain, but at most 60 beside the 34 items.
        Assert.Equal(before.Where(it => kept.Contains(it.Key)), InSight());
        Assert.Equal(kept.Order(), grid.All<object>().OfType<ItemData>().Select(it => it.id).Order());
        Assert.InRange(grid.ItemCount, kept.Count, kept.Count + 60);

        // Maps the id of each filled cell near the visible part to its place relative to the
        // scroll view, so that a shift made up for by scrolling does not count as movement.
        Dictionary<int, Point> InSight() => grid.Children.OfType<WarehouseItem>()
            .Where(it => it is { IsVisible: true, ItemSource: ItemData } && it.TranslatePoint(default, grid.ScrollView!) is { Y: > -90 and < 400 })
            .ToDictionary(it => ((ItemData)it.ItemSource!).id, it => it.TranslatePoint(default, grid.ScrollView!)!.Value);
    }

    [AvaloniaFact]
    public void The_box_is_placed_by_its_own_height_and_not_by_that_of_the_last()
    {
        const int pill = 101101;
        family.Open<WarehouseView>();
        var box = GameUI.Instance!.itemPopupBox;
        // The herb comes before and after the pill, so the card changes from each to the other.
        // Placed by the height of the previous item, its lower edge would miss 600 by the
        // difference.
        foreach (var item in new[] { Herb, pill, Herb })
        {
            box.ShowItem(ItemTmpl.Find(item)!, new Point(300, 600));
            TestFamily.Pass();
            Assert.Equal(600, box.popupPanel.Bounds.Bottom, 1.0);
        }
    }

    [AvaloniaFact]
    public void A_warehouse_opened_for_somebody_serves_them_even_if_it_was_open()
    {
        // The list pattern asks for exactly two numbers with 1 between them or equal to one of
        // them. With a buff and no reward the pill offers 使用 rather than the reward's menu.
        var pill = ItemTmpl.configs.Values.First(it => it is { type: GSConstants.IT_Medicine, buffId: > 0, rewardId: 0, state: [<= 1, >= 1] });
        family.AddItem(1, pill.id, 2);
        family.AddActor(7, "林阿满");
        family.Prepare<SelectRoleListView>();
        family.Open<WarehouseView>();
        WarehouseView.actorId = 7;
        // The view is already open here, so opening it again has to take up the new actorId.
        GameUI.OpenView(nameof(WarehouseView), GSConstants.IT_Medicine);
        Use();
        Assert.Equal([7], family.Asked<C2S_UseItem>().Select(it => it.actorId));

        // From the bar it is the family's again, and somebody has to be chosen.
        GameUI.CloseAllView();
        GameUI.OpenView(nameof(WarehouseView), null);
        Use();
        // Opening with null must drop actor 7; otherwise a request would go out at once instead of
        // the list of actors appearing.
        Assert.Empty(family.Sent);
        Assert.True(GameUI.IsViewOpened(nameof(SelectRoleListView)));

        void Use()
        {
            TestFamily.Pass();
            family.Click(Cell(pill.id));
            family.Click("使用");
        }
    }

    [AvaloniaFact]
    public void A_book_is_said_to_be_begun_only_when_the_world_says_so()
    {
        const int Book = 106001;
        var tip = AppGUI.Instance.TippingView;
        family.AddItem(1, Book);
        family.AddActor(7, "林阿满");
        family.Prepare<SelectRoleListView>();
        family.Open<WarehouseView>();
        family.Click(Cell(Book));
        family.Click("研习");
        SelectRoleListView.Choose(7);
        Assert.Null(tip.Text);

        // The update carries only the id and the skill, yet the tip names the actor, so the name
        // cannot be read from this message.
        family.Tell("GS.AddOrUpdateActor", new ActorData { id = 7, learnSkillTypeId = 100101 });
        Assert.Equal("林阿满开始研习《引潮诀》。", tip.Text);
    }

    [AvaloniaFact]
    public void A_pill_is_said_to_be_taken_only_when_the_world_has_taken_it()
    {
        const int Pill = 101101;
        var tip = AppGUI.Instance.TippingView;
        family.AddItem(1, Pill, 2);
        family.AddItem(2, Rice);
        family.AddActor(7, "林阿满");
        family.Prepare<SelectRoleListView>();
        var view = family.Open<WarehouseView>();
        family.Click(Cell(Pill));
        family.Click("使用");

        SelectRoleListView.Choose(7);
        // A change to another stack must not be taken for the answer; the tip waits for the pill's
        // own stack to go from 2 to 1.
        family.AddItem(2, Rice, 9);
        Assert.Null(tip.Text);
        family.AddItem(1, Pill, 1);
        Assert.Equal("林阿满用了引气丹，还剩1。", tip.Text);
        Assert.True(GameUI.IsViewOpened(nameof(SelectRoleListView)));

        // One that fills the measure leads straight to the next realm.
        family.Tell("GS.AddOrUpdateActor", new ActorData { id = 7, realm = 1, exp = RoleState.Find(1)!.exp - 1 });
        SelectRoleListView.Choose(7);
        DataPool.Instance.RemoveItem(1, 0, TestFamily.Force.id, 0);
        Assert.Equal("林阿满用了引气丹，修为已满，当即冲击下一境。", tip.Text);
        // The drop in experience is the sign of a failed attempt, and its sentence is added to the
        // tip already shown.
        family.ChangeActor(7, it => it.exp = 5);
        Assert.Equal("林阿满用了引气丹，修为已满，当即冲击下一境。冲关没成，修为又要从头积起。", tip.Text);
        Assert.False(GameUI.IsViewOpened(nameof(SelectRoleListView)));

        TestFamily.Pass();

        // Nothing else was ever chosen.
        Assert.Null(view.ItemContent.SelectedItem);
    }

    [AvaloniaFact]
    public void Awards_are_not_for_those_at_the_gate()
    {
        family.AddItem(1, Rice, 5);
        family.AddActor(7, "林阿满");
        // Differs from actor 7 in having no island, islandId 0, which keeps him off the list.
        family.AddActor(8, "卫长风", it => it.islandId = 0);
        family.Prepare<SelectRoleListView>();
        family.Open<WarehouseView>();
        family.Click(Cell(Rice));
        family.Click("赏赐");
        Assert.Equal([7], SelectRoleListView.allActorList.Select(it => it.id));
    }

    [AvaloniaFact]
    public void A_choice_is_made_before_the_opener_hears_of_it()
    {
        var items = new[] { family.AddItem(1, Herb), family.AddItem(2, Rice) }.ToList();
        family.Prepare<SelectItemView>();
        List<ItemData?> chosen = [];
        // Records the item only if the context comes through as x, so the single expected entry
        // proves three things: selectItem is set before the callback, the context is passed on,
        // and the callback runs once.
        SelectItemView.SetData(items, (_, context) => chosen.Add(context as string == "x" ? SelectItemView.selectItem : null), "x");
        GameUI.OpenView(nameof(SelectItemView), null);
        TestFamily.Pass();
        family.Click(Cell(Rice));
        Assert.Equal([items[1]], chosen);

        // Also clears the choice left from the first half, which the null check after the click
        // relies on.
        SelectItemView.SetData(items, null, null);
        var view = family.Open<SelectItemView>();
        family.AddItem(2, Rice, 7);
        DataPool.Instance.RemoveItem(1, 0, TestFamily.Force.id, 0);
        TestFamily.Pass();
        // The lost herb keeps its place, so there are still two cells, while the stock counts only
        // the 7 rice. A click on the emptied cell chooses nothing.
        Assert.Equal((2, "现有7"), (view.ItemContent.ItemCount, view.stock.Text));
        family.Click(view.ItemContent.GetItemControl(0)!);
        Assert.Null(SelectItemView.selectItem);
        view.Close();
        Assert.False(GameUI.IsViewOpened(nameof(SelectItemView)));
        SelectItemView.SetData(items, null, null);
        Assert.Null(SelectItemView.selectItem);
    }

    /// <summary>
    /// Beyond 100000000 in either direction the rest is hundredths of a percent: 100001234 leaves
    /// 1234, shown as +12.34%, and -100001500 leaves -1500, shown as -15%. Smaller values such as
    /// 300 are shown as they are.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(100000050, "+0.5%")]
    [InlineData(100001234, "+12.34%")]
    [InlineData(-100001500, "-15%")]
    [InlineData(300, "+300")]
    [InlineData(-300, "-300")]
    public void Large_values_are_percentages(int value, string text)
    {
        // An attribute with its own format or another value type could be worded differently, so
        // one without either is looked up.
        var plain = UnitAttrTmpl.configs.First(it => it.valueType == 0 && it.descFmt.Length == 0);
        Assert.Equal($"{plain.name}: {text}", ItemPopupTextBuilder.DescribeAttribute(plain.id, value));
    }

    /// <summary>
    /// Takes a stack from the family's store and lets the views react. Tests that must check before
    /// time passes, or remove many at once, call RemoveItem directly.
    /// </summary>
    private static void Lose(int id)
    {
        DataPool.Instance.RemoveItem(id, 0, TestFamily.Force.id, 0);
        TestFamily.Pass();
    }

    /// <summary>
    /// Puts a stack in an actor's bag by setting playerId, actor 7 unless told otherwise.
    /// </summary>
    private void Give(int id, int tmplId, int num, int owner = 7) =>
        family.Tell("GS.AddItem", TestFamily.Flagged(new ItemData { id = id, itemTmplId = tmplId, num = num, playerId = owner }));

    /// <summary>
    /// Searches anew at each call, because a control may have been given another item since. Gaps
    /// and cells of hidden views are passed over; of several stacks of a kind the first is taken,
    /// and First throws if there is none.
    /// </summary>
    private ScrollItemsViewItem Cell(int tmplId) => family.Window.GetVisualDescendants().OfType<ScrollItemsViewItem>()
        .First(it => it.IsEffectivelyVisible && it.ItemSource is ItemData item && item.itemTmplId == tmplId);
}
