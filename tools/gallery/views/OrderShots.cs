/*
 * Describes the photographs of building, planting, the skill pavilion, automatic awards, bags and
 * equipment. The Arrange methods change the world itself, under the lock that Shot.ArrangeWorld
 * holds, and Studio settles before opening the view so that the client can catch up. Studio also
 * starts a new game after such a shot, so filled lists and added items do not carry over.
 */
using Avalonia.VisualTree;
using Cangming.Game.UI.Views;
using Cangming.World;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

/// <summary>The views that give orders for many buildings, people or things.</summary>
sealed class OrderShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(BuildView)),
        new(nameof(BuildLevelView)) { Param = () => Home },
        new(nameof(SelectSeedView)) { Param = () => Home },
        new(nameof(CangjingGeView)),
        new(nameof(CangjingGeView), "full") { Arrange = FillPavilion },
        new(nameof(AutoRewardView)),
        new(nameof(AutoRewardView), "full") { Arrange = FillAwards },
        new(nameof(BagView)) { Param = () => Members.MaxBy(it => it.items.Count) },
        new(nameof(EquipView)),
        new(nameof(EquipView), "spirit") { Arrange = ArmLeader, Param = OfLeader },
        new(nameof(EquipView), "upgrade")
        {
            Arrange = ArmLeader,
            Param = OfLeader,
            Then = window => window.GetVisualDescendants().OfType<EquipView>().Single().GetVisualDescendants().OfType<TabView>().Single().SelectedIndex = 1,
        },
    ];

    /// <summary>
    /// EquipView reads its actor from static fields, so this sets them just before opening and
    /// returns null as the parameter.
    /// </summary>
    private static object? OfLeader()
    {
        (EquipView.actor, EquipView.isEquip) = (Leader, true);
        return null;
    }

    /// <summary>
    /// At most 13 templates, longest names first, to test how much text the views can hold.
    /// </summary>
    private static IEnumerable<ItemTmpl> Longest(Func<ItemTmpl, bool> isMeant) =>
        ItemTmpl.configs.Values.Where(isMeant).OrderByDescending(it => it.name.Length).Take(13);

    private static void FillPavilion(GSWorld world)
    {
        var family = world.playerForce!;
        // Emptied first, so that the lists hold nothing but the chosen books and start from zero.
        Array.ForEach(family.skillLearns, it => it.skills.Clear());
        foreach (var (i, book) in Longest(it => it.skillId > 0).Index())
        {
            // Integer division fills one list after another. If the limit were 5, books 0 to 4
            // would go to list 0 and books 5 to 9 to list 1.
            family.skillLearns[i / GSConstants.MaxSkillLearn].skills.Add(book.skillId);
        }

        family.SetSkillLearnLvLimit(0, 5);
        family.SetSkillLearnStatusLimit(1, 1);
    }

    private static void FillAwards(GSWorld world)
    {
        var family = world.playerForce!;
        Array.ForEach(family.itemAwards, it => it.items.Clear());
        foreach (var (i, item) in Longest(_ => true).Index())
        {
            // Split as in FillPavilion, by the award limit; there must be enough lists for 13
            // items.
            family.itemAwards[i / GSConstants.MaxItemAwardNum].items.Add(item.id);
        }

        family.ChangeItemAwardLimit(0, 14, 2, 1, 11, 1);
        // Comes last, when both the lists and the limit have been changed.
        family.PushInitItemAwardData();
    }

    private static void ArmLeader(GSWorld world)
    {
        var (family, first) = (world.playerForce!, EquipSpiritualTmpl.Find(1)!);
        // Leader is the client's data, so the world's own actor is looked up by id to be changed.
        var worn = family.actors.First(it => it.id == Leader.id).itemMgr;
        // The first cost of the template is put in the family's store before the equipment is
        // worked on.
        family.itemMgr.AddNewItem(first.costItem[0], first.costNum[0]);
        // A leader without equipment is left as he is; otherwise the first piece is used.
        if (Leader.equips is [var piece, ..])
        {
            worn.EquipSpirit(piece.id);
            worn.EquipSpriteDevelop(piece.id, true);
        }
    }
}
