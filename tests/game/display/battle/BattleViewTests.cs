using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.Tests.UI;
using Cangming.Game.UI;
using vrel.game;
using static Cangming.Game.Tests.Display.Theatre;

namespace Cangming.Game.Tests.Display;

public sealed class BattleViewTests : IDisposable
{
    private readonly Theatre theatre = new();

    private BattleView View => theatre.View;

    private BattleViewActor One => View.GetActor(1)!;

    private BattleViewActor Two => View.GetActor(2)!;

    private static BattleNumManager Numbers => BattleNumManager.Instance!;

    [AvaloniaTheory]
    [InlineData(0, 1)]
    [InlineData(1, 3)]
    [InlineData(2, 5)]
    [InlineData(3, 1)]
    public async Task The_blow_lands_at_its_share_of_the_animation_by_the_replays_own_clock(int clicks, double speed)
    {
        await theatre.Open(Duel(Blow(new() { changeHP2 = -30, hp2 = 70 })));
        for (var i = 0; i < clicks; i++)
        {
            View.OnPlaySpeedChanged();
        }

        Assert.InRange(PlayUntil(() => One.playingBehaviour is not null, () => 0.001) * speed, 0.999, 1.03);
        Assert.Equal(("act_attack", BattleRole.Acting, BattleRole.Struck), (One.skeleton!.Playing, One.Plate.Role, Two.Plate.Role));
        Assert.InRange(PlayUntil(() => Two.hp == 70, () => 0.001) * speed, 0.649, 0.66);
        Assert.Equal(2, Assert.Single(Numbers.drawList).drawCount);
        Assert.Equal((speed, speed, 1), (One.skeleton.Speed, Two.skeleton!.Speed, FrameClock.TimeScale));

        theatre.PlayToEnd();
        Assert.Equal("播放结束!", theatre.Family.Window.TakeMessage());
        Assert.False(View.IsOpened);
        Assert.All(View.effectManager.effectList, it => Assert.True(it.IsFree));
        Assert.False(One.IsShown);
    }

    [AvaloniaFact]
    public async Task Both_sides_bear_the_names_of_their_families()
    {
        const int Rivals = 7;
        DataPool.Instance.SetForceName(TestFamily.Force.id, "林氏家族");
        var log = Duel();
        log.isAttack = true;
        await theatre.Open(log);
        Assert.Equal(("攻方　林氏家族", "乙　守方"), (View.attackers.Text, View.defenders.Text));

        theatre.Family.AddActor(2, "乙", it => it.forceId = Rivals);
        DataPool.Instance.SetForceName(Rivals, "白帆盟");
        await theatre.Open(log);
        Assert.Equal("白帆盟　守方", View.defenders.Text);

        // Whoever has married in since fought for the others.
        theatre.Family.ChangeActor(2, it => it.forceId = TestFamily.Force.id);
        await theatre.Open(log);
        Assert.Equal("乙　守方", View.defenders.Text);
    }

    [AvaloniaFact]
    public async Task Hits_look_as_what_they_are()
    {
        await theatre.Open(Duel());
        (FightDmgData Hit, BattleNumMotion?[] Looks, int Life)[] cases =
        [
            (new() { changeHP2 = -5, hp2 = 95 }, [Numbers.enemyTakedDamageConfig!.motion], 95),
            (new() { changeHP2 = -5, hp2 = 90, crit = true }, [Numbers.enemyTakedCritDamageConfig!.motion], 90),
            (new() { changeHP2 = 50, hp2 = 140, crit = true }, [Numbers.healNumberConfig!.motion], 140),
            (new() { miss = true, changeHP2 = -5, hp2 = 80 }, [Numbers.hintMotion], 80),
            (new(), [], 80),
            (WithPill(new() { changeHP2 = -60, hp2 = 50 }), [Numbers.enemyTakedDamageConfig.motion, Numbers.healNumberConfig.motion], 50),
        ];
        foreach (var (hit, looks, life) in cases)
        {
            Numbers.Clear();
            Two.ShowDamageInfo(hit);
            Assert.Equal(looks, Numbers.drawList.Select(it => it.motion));
            Assert.Equal((life, Math.Min(life / 100.0, 1)), (Two.hp, Two.Plate.Fill));
        }

        static FightDmgData WithPill(FightDmgData hit)
        {
            hit.GetAddBuff(true).Add(new FightBuffData { changeHP = 30, hp = 50 });
            return hit;
        }
    }

    [AvaloniaFact]
    public async Task The_fallen_stay_down_until_the_next_replay()
    {
        var costly = Blow(new() { changeHP2 = -130, hp2 = -30 });
        (costly.posX, costly.hp) = (100, 0);
        await theatre.Open(Duel(costly));
        theatre.PlayToEnd(() => 0.2);
        Two.LoadModelShow(21);
        await Loaded();

        Assert.Equal(new Point(100, 0), One.Position);
        Assert.All(View.actors, it => Assert.Equal(("act_die", 0), (it.skeleton!.Playing, it.Plate.Fill)));

        // The first slot keeps its model and changes sides.
        var next = Duel();
        next.actors2[0] = next.actors1[0];
        next.actors1.Clear();
        Assert.True(One.skeleton!.IsFlipped);
        await theatre.Open(next);
        Assert.Equal(("act_idle", false), (One.skeleton.Playing, One.skeleton.IsFlipped));
    }

    [AvaloniaFact]
    public async Task What_cannot_be_played_is_reported_and_skipped()
    {
        FightData[] actions = [Blow(new()), Blow(new()), Blow(new()), Blow(new()), Blow(new() { hp2 = 7 })];
        (actions[0].actorId1, actions[1].skillId, actions[3].dmgs[0].actorId2) = (9, -4, 8);
        actions[2].dmgs.Clear();
        await theatre.Open(Duel(actions));
        theatre.PlayToEnd();

        Assert.Equal(["找不对对象[9]!", "can't find skill tmpl[-4]!", "sDmg 为空!", "找不到目标[8]!"], theatre.Errors);
        Assert.Equal(7, Two.hp);
        GameUI.OpenView(nameof(BattleView), "anything else");
        Assert.False(View.IsOpened);
    }

    [AvaloniaFact]
    public async Task The_largest_monsters_in_every_place_are_in_sight_and_the_lower_ones_in_front()
    {
        var (log, places) = (new S2C_FightResult(), GAMECFG.Instance);
        for (var i = 0; i < 10; i++)
        {
            log.GetActors1(true).Add(new FightActorData { id = i, typeId = 1701, hp = 1, x = places.fightPosX1[i], y = places.fightPosY1[i] });
            log.GetActors2(true).Add(new FightActorData { id = 10 + i, typeId = 1801, hp = 1, x = places.fightPosX2[i], y = places.fightPosY2[i] });
        }

        log.actors2.Add(new FightActorData { id = 99 });
        await theatre.Open(log);

        Assert.Null(View.GetActor(99));
        var sight = theatre.Family.Window.Find<BattleStage>()!.Camera.Sight;
        Assert.All(View.actors, it => Assert.True(it.Room.Width > 250
            && sight.Contains(it.Position + new Point(it.Room.Left, -it.Room.Top)) && sight.Contains(it.Position + new Point(it.Room.Right, -it.Room.Bottom))));
        var heights = One.Parent!.Children.Select(it => it.Position.Y).ToList();
        Assert.Equal(heights.OrderDescending(), heights);
    }

    [AvaloniaFact]
    public async Task A_part_wears_another_picture_until_it_is_taken_off()
    {
        await theatre.Open(Duel());
        var window = theatre.Family.Window;
        var chest = View.ToScreen(One.Position + new Point(0, 80), 0);
        using var red = new RenderTargetBitmap(new PixelSize(4, 4));
        using (var context = red.CreateDrawingContext())
        {
            context.FillRectangle(Brushes.Red, new Rect(0, 0, 4, 4));
        }

        One.SetSlotTexture("nearFore", new Texture(red));
        Assert.Equal(Colors.Red, window.ColourAt(chest));
        One.SetDefaultAttachment("nearFore");
        Assert.NotEqual(Colors.Red, window.ColourAt(chest));
    }

    public void Dispose() => theatre.Dispose();

    /// <summary>1 strikes 2 with a plain attack.</summary>
    private static FightData Blow(FightDmgData hit)
    {
        var action = new FightData { actorId1 = 1, skillId = SkillInfo.configs.Values.First(it => it.skillActionId == 1).id };
        hit.actorId2 = 2;
        action.GetDmgs(true).Add(hit);
        return action;
    }
}
