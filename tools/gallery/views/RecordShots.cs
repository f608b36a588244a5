/*
 * Describes the photographs of rankings, the family log, quests and dealings with other forces.
 * The gift and marriage views open with a neighbour found in the world, and Then fills in their
 * members and money as a player would.
 */
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

/// <summary>What is written down about the family and its neighbours.</summary>
sealed class RecordShots : IShots
{
    /// <summary>
    /// Builds a new object at each read, holding only the force's id. It needs another force with
    /// at least one actor, or First throws.
    /// </summary>
    private static FriendShipData Neighbour => new()
    {
        forceId = (short)GameApp.Instance.CustomGSWorld!.forces.Values.First(it => it.id != Family.id && it.actors.Count > 0).id,
    };

    public IEnumerable<Shot> Shots =>
    [
        new(nameof(RankListView)),
        new(nameof(FamilyLogView)),
        new(nameof(QuestView)) { Param = () => DataCache.Instance.quest },
        new(nameof(WJForceView)),
        new(nameof(WJGiftView))
        {
            Param = () => Neighbour,
            Then = _ =>
            {
                var view = GameUI.FindView<WJGiftView>()!;
                view.Member.Show(Leader);
                view.moneyInputField.Value = 5000;
            },
        },
        new(nameof(WJMarryView))
        {
            Param = () => Neighbour,
            Then = _ =>
            {
                var view = GameUI.FindView<WJMarryView>()!;
                view.Member.Show(Leader);
                // The first member other than the leader who has no spouse and is of marriageable
                // age; null if there is none.
                view.Member2.Show(Members.FirstOrDefault(it => it != Leader && it is { spouse: 0, age: >= GSForce.MarriageAge }));
            },
        },
    ];
}
