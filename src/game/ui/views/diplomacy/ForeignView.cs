using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The base of the views that send somebody to another force.</summary>
public abstract class ForeignView : GameView
{
    protected ForeignView() => NeedsFrames = true;

    /// <summary>The force that is courted.</summary>
    protected FriendShipData data { get; private set; }

    public override bool OnBeforeOpen(object? param)
    {
        if (param is FriendShipData force)
        {
            data = force;
        }

        return param is FriendShipData;
    }

    protected static void Refuse(string key) => Tip.Show(StringConfig.GetValue(key));

    /// <summary>The idle of the family, the highest realm first; before them all the one who is chosen, busy or not.</summary>
    protected static IEnumerable<ActorData> Candidates(int selectId) => DataCache.Instance.GetActorList()
        .Where(it => it.forceId == DataCache.Instance.playerForceData.id && it.islandId != 0 && (it.state < 1 || it.id == selectId))
        .OrderByDescending(it => it.id == selectId)
        .ThenByDescending(it => it.realm);

    protected static void Pick(MemberSlot slot, string question, List<ActorData> candidates) => SelectRoleListView.Ask(
        candidates, new SelectRolePost(question, "没有闲着又合适的人。", null), slot.mActorDataId, chosen => slot.Show(DataCache.Instance.TryGetActor(chosen)));

    /// <summary>Whoever has died or left gives up their place.</summary>
    protected static void DropGone(MemberSlot slot)
    {
        if (slot.Data is { } chosen && DataCache.Instance.TryGetActor(chosen.id) is null)
        {
            slot.Show(null);
        }
    }

    /// <summary>The world's own rule, in per cent.</summary>
    protected int GetChance(Func<ForcesLvTmpl, ForcesLvTmpl, int> rule) =>
        ForcesLvTmpl.GetPowerLvTmpl(DataCache.Instance.GetTotalActorsPower()) is { } mine && ForcesLvTmpl.GetPowerLvTmpl(data.forcePower) is { } theirs
            ? Math.Clamp(rule(mine, theirs) / 100, 0, 100)
            : 0;

    protected void ShowForce(PooledNameLabel name, TextBlock level)
    {
        name.ShowName(PooledNameLabel.NameType.forceName, data.forceId);
        level.Text = ForcesLvTmpl.GetPowerLvDesc(data.forceType, data.forcePower);
    }
}
