/*
 * Gives the fighter its figure. LoadModelShow notes the wanted bundle in modelAb and asks the pool
 * for it; OnLoadFinish accepts the answer if it is still the wanted one, and OnModelObjectLoadOk
 * hangs it under the fighter. TakeStand then measures the figure, turns it by camp and starts its
 * pose. Without a model, playing does nothing and the measures fall back to usualSize.
 */
using Avalonia;
using Cangming.Engine.Bundles;

namespace Cangming.Game.Display;

/// <summary>The fighter's figure.</summary>
partial class BattleViewActor : ABObjectPool.ILoadObjectCallback
{
    private const string Idle = "act_idle";
    private const string Run = "act_run";
    private const string Die = "act_die";

    // A person, for a fighter whose model is not there.
    private static readonly Rect usualSize = new(-45, -150, 90, 150);

    /// <summary>
    /// Kept apart from the model's own speed, so that the product can be formed anew when the
    /// replay's clock changes: 1.5 at a TimeScale of 3 plays at 4.5.
    /// </summary>
    private double animSpeed = 1;

    public string? modelAb { get; private set; }

    public Node? baseModel { get; private set; }

    public ModelNode? skeleton { get; private set; }

    /// <summary>What it covers around its feet while it stands; y counts downwards.</summary>
    public Rect Standing { get; private set; } = usualSize;

    /// <summary>The same, together with where it will lie.</summary>
    public Rect Room { get; private set; } = usualSize;

    /// <summary>
    /// The kind's own model goes first, then that of the realm, where sex 1 takes entry 0 and any
    /// other value entry 1. Model 1 is the last resort.
    /// </summary>
    public static int GetModelId(FightActorData data) =>
        UnitCreateTmpl.Find(data.typeId) is { monsterRes: not 0 } kind ? kind.monsterRes
        : RoleState.GetRealm(data.realm) is { } realm ? realm.roleRes[data.sex == 1 ? 0 : 1]
        : 1;

    public void LoadModelShow(int modelId)
    {
        var name = modelId == 0 ? null : $"units/{modelId}";
        // The same model stays, or stays on its way, and nothing is called back for it; Init
        // therefore calls TakeStand itself.
        if (name == modelAb)
        {
            return;
        }

        // Has to be set before Load, because OnLoadFinish compares the answer with it.
        modelAb = name;
        ReleaseBaseModel();
        if (name is not null)
        {
            ABObjectPool.Instance.Load(name, this);
        }
    }

    public void ReleaseBaseModel()
    {
        // Must come before the node goes back to the pool, or its next user could get this
        // fighter's skin.
        skeleton?.ResetSkin();
        ABObjectPool.Instance.TryRecycleOrDestory(baseModel);
        (baseModel, skeleton) = (null, null);
    }

    public bool OnLoadFinish(Node? go, string abName)
    {
        // If units/3 was asked for and then units/7, the late answer for 3 is turned down here.
        if (go is null || abName != modelAb)
        {
            return false;
        }

        OnModelObjectLoadOk(go);
        return true;
    }

    public void OnModelObjectLoadOk(Node go)
    {
        // One that was asked for, given up and asked for again comes twice.
        ReleaseBaseModel();
        (go.Position, go.Turn, go.Scale, go.Layer, go.Order) = (default, 0, Vector.One, null, -1);
        baseModel = Add(go);
        skeleton = go.All().OfType<ModelNode>().FirstOrDefault();
        TakeStand();
    }

    /// <summary>False without a model.</summary>
    public bool TrySetFlipX(bool flip)
    {
        skeleton?.IsFlipped = flip;
        return skeleton is not null;
    }

    public ModelAnimation? PlayAnim(string name, bool loop) => skeleton?.Play(name, loop);

    public void SetAnimSpeed(double speed)
    {
        animSpeed = speed;
        FollowTimeScale();
    }

    public void SetSkin(string skinName, IEnumerable<string> slots) => skeleton?.SetSkin(skinName, slots);

    public void SetDefaultSkin() => skeleton?.ResetSkin();

    public void SetDefaultAttachment(string slot) => skeleton?.ResetPicture(slot);

    public void SetSlotTexture(string slot, Texture texture) => skeleton?.SetPicture(slot, Sprite.Of(slot, texture));

    internal void FollowTimeScale() => skeleton?.Speed = animSpeed * mBattle.TimeScale;

    /// <summary>The fallen do nothing but lie there.</summary>
    private ModelAnimation? Act(string name, bool loop) => IsDown ? null : PlayAnim(name, loop);

    private void TakeStand()
    {
        TrySetFlipX(camp == 0);
        Standing = skeleton?.Measure(Idle, 0) ?? usualSize;
        // Without a model the second Rect is empty, and the union leaves Standing as it is.
        Room = Standing.Union(skeleton?.Measure(Die, 1) ?? default);
        // A width of 200 gives 90; the usual 90 would give 24 and is raised to 56.
        ring.Radius = Math.Max(56, Standing.Width * 0.6 - 30);
        skeleton?.Stop();
        // Not through Act, which would refuse the fallen their pose. Hit points must be set before
        // this.
        PlayAnim(IsDown ? Die : Idle, loop: !IsDown);
        SetAnimSpeed(1);
        mBattle.FitStage();
    }
}
