using Avalonia;
using Cangming.Game.Client;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>Plays the log of a fight on a stage. The world waits meanwhile.</summary>
public sealed partial class BattleView : GameView
{
    /// <summary>By the state of the speed button.</summary>
    private static readonly double[] timeScales = [1, 3, 5];

    private readonly List<BattleViewActor> init_cache_actors = [];
    private bool hadCallPauseGame;

    public BattleView()
    {
        InitializeComponent();
        playSpeed.Click += (_, _) => OnPlaySpeedChanged();
        btnClose.Click += (_, _) => Close();
        stage.SizeChanged += (_, _) => FitStage();
    }

    public BattleEffectManager effectManager => stage.Effects;

    /// <summary>The slots in use, in the order in which they are drawn.</summary>
    public List<BattleViewActor> actors { get; } = [];

    /// <summary>Multiplies the pace of what fighters do; the speed button leaves it alone.</summary>
    public double PlayingSpeed { get; set; } = 1;

    /// <summary>How fast the replay's own clock runs.</summary>
    public double TimeScale { get; private set; } = 1;

    public override bool OnBeforeOpen(object? param)
    {
        if (param is not S2C_FightResult record)
        {
            return false;
        }

        SetPlaySpeedState(0);
        Init(record);
        return true;
    }

    public override void OnOpend()
    {
        hadCallPauseGame = !GameApp.Instance.IsPausingGame;
        if (hadCallPauseGame)
        {
            GameApp.Instance.PauseGame();
        }
    }

    public override void OnClosed()
    {
        SetPlaySpeedState(0);
        effectManager.Clear();
        if (hadCallPauseGame)
        {
            hadCallPauseGame = false;
            GameApp.Instance.ResumeGame();
        }
    }

    public void SetPlaySpeedState(int stv)
    {
        if (stv >= 0 && stv < timeScales.Length)
        {
            effectManager.TimeScale = TimeScale = timeScales[stv];
            actors.ForEach(it => it.FollowTimeScale());
            playSpeed.Content = $"速度 {TimeScale}×";
        }
    }

    public void OnPlaySpeedChanged() => SetPlaySpeedState((Array.IndexOf(timeScales, TimeScale) + 1) % timeScales.Length);

    public BattleViewActor? GetActor(int actorId) => actors.Find(it => it.uid == actorId);

    public void InitActorList()
    {
        if (init_cache_actors.Count == 0)
        {
            init_cache_actors.AddRange(stage.Root.Find("ActorList")!.All().OfType<BattleViewActor>());
            init_cache_actors.ForEach(it => it.InitComponent(this));
        }

        init_cache_actors.ForEach(it => it.IsActive = false);
        actors.Clear();
    }

    /// <summary>Takes the next slot; none when all are in use.</summary>
    public BattleViewActor? SpawnActor()
    {
        var slot = init_cache_actors.Find(it => !actors.Contains(it));
        if (slot is not null)
        {
            actors.Add(slot);
        }

        return slot;
    }

    public void SortActorList()
    {
        actors.Sort(BattleViewActor.Compare);
        foreach (var (index, actor) in actors.Index())
        {
            actor.Order = index;
        }
    }

    internal void FitStage() => stage.Fit(actors);

    internal Point ToScreen(Point place, double raised) => stage.ToScreen(place, raised);

    // Late, after the models have moved: an animation and its behaviour then count the same frames.
    protected override void OnEnable()
    {
        FrameClock.LateUpdate += Play;
        stage.Root.IsActive = true;
        GameUI.Instance?.ShowSea(false);
    }

    protected override void OnDisable()
    {
        FrameClock.LateUpdate -= Play;
        stage.Root.IsActive = false;
        GameUI.Instance?.ShowSea(!GameUI.IsViewOpened(nameof(UI.Views.IslandDetailView)));
    }

    private void LineUp(List<FightActorData> side, int camp, bool isPlayerForce)
    {
        foreach (var data in side)
        {
            if (SpawnActor() is { } slot)
            {
                slot.Init(data, camp, isPlayerForce);
                slot.IsActive = true;
            }
        }
    }
}
