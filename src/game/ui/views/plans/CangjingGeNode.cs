/*
 * Shows one skill of a group, or the button that adds one from the family's books. Adding goes
 * from OnSelectClicked through CheckItemList and Pick to OnSelectSkillCallBack, which sends the
 * request. The slot itself changes only when SetData is called again.
 */
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>A place on a shelf of the scripture pavilion.</summary>
public sealed class CangjingGeNode() : GroupSlot("＋ 添功法")
{
    public int skillTypeId { get; private set; }

    public static void OnSelectSkillCallBack(byte isOk, object? param)
    {
        // isOk plays no part: the request needs a selected book and the group number that Pick
        // handed along.
        if (SelectItemView.selectItem is { } book && param is int group)
        {
            GameApp.Instance.Send(new C2S_AddSkillLearn { group = group, itemId = book.id });
        }
    }

    public void SetData(int group, int skillTypeId)
    {
        this.skillTypeId = skillTypeId;
        Show(group, skillTypeId, SkillInfo.Find(skillTypeId)?.name, null);
    }

    /// <summary>The family's books whose skill the group does not hold yet.</summary>
    public List<ItemData> CheckItemList()
    {
        var family = DataCache.Instance.playerForceData;
        var held = family.skillLearnData[group].skills;
        // The group holds skill ids and the warehouse holds items, so each book is compared by the
        // skillId of its template, which must exist.
        return ItemShelf.OneOfEach(ItemShelf.OfType(family.items, GSConstants.IT_Gongfu).Where(it => !held.Contains(ItemTmpl.Find(it.itemTmplId)!.skillId)));
    }

    public override void OnSelectClicked() => Pick(CheckItemList(), OnSelectSkillCallBack);

    /// <summary>
    /// Removing names the skill, whereas adding names the book by its item id.
    /// </summary>
    public override void OnRemoveClicked() => GameApp.Instance.Send(new C2S_RemoveSkillLearn { group = group, skillTypeId = skillTypeId });

    public override void OnShowClicked()
    {
        if (SkillInfo.Find(skillTypeId) is { } skill)
        {
            DescView.Show(skill.skillDescribe);
        }
    }
}
