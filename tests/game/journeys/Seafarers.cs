using Avalonia.Controls;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using tovu.CoreModule;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>What a player does on the sea.</summary>
internal static class Seafarers
{
    private const int NascentSoul = 19;

    public static GameScene Map => GameScene.Current!;

    public static GSWorld Sea => GameApp.Instance.CustomGSWorld!;

    /// <summary>The world answers, but its time passes only by <see cref="SkipTo"/>: no army arrives between two slow clicks.</summary>
    public static async Task<Estate> Embark()
    {
        var estate = await Estate.Enter();
        GameApp.Instance.PauseGame();
        return estate;
    }

    /// <summary>Two idle members whom nothing near home can beat.</summary>
    public static async Task<ActorData[]> AddChampions(this Estate estate)
    {
        int[] ids = [];
        Estate.Change((family, home) => ids = [.. Enumerable.Range(0, 2).Select(_ =>
        {
            Sea.AddSupplementaryActor(UnitCreateTmpl.SelectUnitCreateTmpl(Roll.GetRandom(), NascentSoul)!, family, home);
            return family.actors[^1].id;
        })]);
        await estate.Window.Until(() => ids.All(it => DataCache.Instance.TryGetActor(it)?.islandId > 0));
        return [.. ids.Select(it => DataCache.Instance.TryGetActor(it)!)];
    }

    public static async Task<GameEntity> AddEntity(this Estate estate, int tmplId)
    {
        var id = 0;
        Estate.Change((_, _) => id = WarAtSea.AddEntity(Sea, tmplId).id);
        await estate.Window.Until(() => Map.GetEntity(id) is not null);
        return Map.GetEntity(id)!;
    }

    /// <summary>Looks at something on the map, clicks it, and chooses from its menu.</summary>
    public static async Task<T> Choose<T>(this Estate estate, Node target, string entry) where T : GameView
    {
        Map.SetLookAtPointPosition(target.Position.X, target.Position.Y);
        Frames.Pass();
        estate.Window.Click(Map.View.Camera.ToView(target.Position));
        estate.Window.Click(entry);
        return await estate.See<T>();
    }

    public static void ClickPlace(this Estate estate, Control view, int index) =>
        estate.Window.Click(view.GetVisualDescendants().OfType<ExploreRoleNode>().ElementAt(index));

    /// <summary>Fills the places of a party one by one.</summary>
    public static async Task Enlist(this Estate estate, Control view, params ActorData[] party)
    {
        foreach (var (index, member) in party.Index())
        {
            estate.ClickPlace(view, index);
            await estate.Pick<ActorData>(it => it == member);
            await estate.Window.Until(() => view.GetVisualDescendants().OfType<ExploreRoleNode>().ElementAt(index).actor == member);
        }
    }

    /// <summary>Lets the world hurry until that time.</summary>
    public static Task SkipTo(this Estate estate, int time)
    {
        Estate.Change((_, _) => WarAtSea.PassUntil(Sea, time));
        return estate.Window.Until(() => Map.nowWorldTime >= time);
    }

    /// <summary>Waits until an army of that force is on the map.</summary>
    public static async Task<FightTeamData> SeeArmy(this Estate estate, int force)
    {
        await estate.Window.Until(() => Army() is not null);
        return Army()!;

        FightTeamData? Army() => DataPool.Instance.fightCache.Values.FirstOrDefault(it => it.attackForce == force);
    }

    public static GameIsland FindFreeIsland()
    {
        var home = Map.GetPlayerForceHomeCenterIsland()!.Position;
        return DataPool.Instance.GetIslandMap().Values.Where(it => it.hostForce == 0).Select(it => Map.FindIsland(it.id)!)
            .MinBy(it => Avalonia.Point.Distance(it.Position, home))!;
    }
}
