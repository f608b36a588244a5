using Avalonia;

namespace Cangming.Game.Display;

/// <summary>A place on the stage of a replay, and the fighter who stands in it.</summary>
public sealed partial class BattleViewActor : Node
{
    /// <summary>Seconds for which an effect is given its place.</summary>
    private const double EffectDuration = 1.5;

    private readonly BattleActorRing ring;

    public BattleViewActor()
    {
        ring = Add(new BattleActorRing { Layer = BattleStage.GroundLayer });
        Plate = Add(new BattleActorPlate { Layer = BattleStage.PlateLayer });
    }

    public int uid { get; private set; }

    /// <summary>0 for those who began the fight, 1 for the others.</summary>
    public int camp { get; private set; }

    public byte sex { get; private set; } = 1;

    public int hp { get; private set; }

    public int hpMax { get; private set; }

    public int mpMax { get; private set; }

    public BattleView mBattle { get; private set; } = null!;

    public BattleActorPlate Plate { get; }

    public bool IsDown => hp <= 0;

    /// <summary>Higher on the stage is drawn first.</summary>
    public static int Compare(BattleViewActor x, BattleViewActor y) => y.Position.Y.CompareTo(x.Position.Y);

    public void InitComponent(BattleView view) => mBattle = view;

    public void Init(FightActorData data, int camp, bool isPlayerForce)
    {
        (uid, this.camp, sex, hpMax, mpMax) = (data.id, camp, data.sex, data.hpMax, data.mpMax);
        Position = new Point(data.x, data.y);
        (Plate.Camp, Plate.Text) = (camp, data.name ?? "");
        buffList.Clear();
        Mark(BattleRole.None);
        SetHp(data.hp);
        LoadModelShow(GetModelId(data));

        // A model that stays from the last replay may have fought for the other side.
        TakeStand();
    }

    public void SetHp(int v)
    {
        var wasDown = IsDown;
        hp = v;
        Plate.Fill = hpMax > 0 ? Math.Clamp((double)hp / hpMax, 0, 1) : IsDown ? 0 : 1;
        if (IsDown)
        {
            PlayAnim(Die, loop: false);
        }
        else if (wasDown)
        {
            PlayAnim(Idle, loop: true);
        }
    }

    /// <summary>The stage does not show it.</summary>
    public void SetMp(int v)
    {
    }

    /// <inheritdoc cref="SetMp"/>
    public void SetSp(int v)
    {
    }

    private void Mark(BattleRole role) => ring.Role = Plate.Role = role;
}
