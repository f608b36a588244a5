using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>All about one person, and for the family's own what can be done for them.</summary>
public sealed partial class RoleInfoView : GameView, DataPool.IItemListener, DataPool.ISkillListener, DataCache.IActorListDataListener
{
    private const int MethodPlaces = 5;
    private const int FightSkillPlaces = 15;
    private const int Professions = 5;

    private const long ShownFlags = 1L << ActorData._FLAG_SKILLS | 1L << ActorData._FLAG_LEARNSKILLTYPEID | 1L << ActorData._FLAG_LEARNEXP
        | 1L << ActorData._FLAG_PRODUCEPROFESSIONID | 1L << ActorData._FLAG_PRODUCEPROFESSIONEXP | 1L << ActorData._FLAG_ISLANDID;

    private const long SettingFlags = 1L << ActorData._FLAG_POSITION | 1L << ActorData._FLAG_AUTOEQUIP | 1L << ActorData._FLAG_AUTOPROFESSIONLVUP;

    private const long BloodFlags = 1L << ActorData._FLAG_BLOODS | 1L << ActorData._FLAG_BLOODTALENTS | 1L << ActorData._FLAG_FAMILYBLOOD;

    private static readonly string[] parts = ["兵刃", "衣袍", "冠帽", "鞋履", "佩饰", "法宝", "奇珍", "攻符", "守符", "行符"];

    private static int wantedId; // whom the player asked for last

    private readonly SkillNode[] gongfaNodes = [.. Enumerable.Range(0, MethodPlaces).Select(_ => new SkillNode())];
    private readonly SkillNode[] skillNodes = [.. Enumerable.Range(0, FightSkillPlaces).Select(_ => new SkillNode())];
    private ActorData actor = new();
    private bool isFilling;

    public RoleInfoView()
    {
        InitializeComponent();
        gongfaTrans.Children.AddRange(gongfaNodes);
        skillTrans.Children.AddRange(skillNodes);
        equipNodes.Children.AddRange(parts.Select(it => new RoleEquipItem { part = it }));
        professions.Children.AddRange(Enumerable.Range(0, Professions).Select(_ => new ActorDataProfessionLabel()));
        panel.CloseClicked += (_, _) => Close();
        InitCommands();
    }

    private static ForceData Family => DataCache.Instance.playerForceData;

    /// <summary>Shows somebody as they are now: of strangers the window has only what it was told when it saw them last.</summary>
    public static void Look(int id)
    {
        if (DataCache.Instance.TryGetActor(id) is { } member)
        {
            GameUI.Open<RoleInfoView>(member);
        }
        else
        {
            wantedId = id;
            GameApp.Instance.Send(new C2S_LookActor { actorId = id });
        }
    }

    /// <summary>
    /// The world has told of somebody, too late if the player has gone on. Whoever is shown already is only drawn anew:
    /// opening is heard and seen.
    /// </summary>
    public static void OnLooked(ActorData actor)
    {
        if (actor.id != wantedId)
        {
            return;
        }

        if (GameUI.FindOpenView<RoleInfoView>() is { } view && view.actor.id == actor.id)
        {
            view.SetActor(actor);
            view.SetTop();
        }
        else
        {
            GameUI.Open<RoleInfoView>(actor);
        }
    }

    /// <summary>Takes a person's record, or their id as text.</summary>
    public override bool OnBeforeOpen(object? param)
    {
        var found = param as ActorData ?? (param is string text && int.TryParse(text, out var id) ? DataPool.Instance.TryGetActorData(id) : null);
        if (found is not null)
        {
            SetActor(found);
        }

        return found is not null;
    }

    public override void OnClosed() => wantedId = 0;

    public void SetActor(ActorData actor)
    {
        this.actor = actor;
        wantedId = actor.id;
        actorDataPanel.SetData(actor);
        npc.IsVisible = actor.forceId != Family.id;
        btnKickOut.IsVisible = actor.id != Family.actorLeaderId;
        ShowOrders();
        ShowEquips();
        ShowSkills();
        ShowProfessions();
        ShowBloods();
        ShowOffices();
        ShowSettings();
    }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    void DataPool.ISkillListener.OnUpdated(SkillData data) => RedrawSoon(data.actorId == actor.id);

    void DataPool.ISkillListener.OnRemove(SkillData data) => RedrawSoon(data.actorId == actor.id);

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    // Their last record stays to be read.
    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon(id == actor.id);

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
        if (updateData.id != actor.id)
        {
            return;
        }

        RedrawSoon(updateData.TestMaskValue(ShownFlags));
        if (updateData.TestMaskValue(SettingFlags))
        {
            // Whoever is taken in gets an office and the family's habits with it.
            ShowSettings();
        }

        if (updateData.TestMaskValue(BloodFlags))
        {
            ShowBloods();
        }
    }

    protected override void OnEnable()
    {
        if (actor.id != 0)
        {
            SetActor(actor);
        }
    }

    protected override void Redraw()
    {
        pill.Show(actor);
        ShowOrders();
        ShowEquips();
        ShowSkills();
        ShowProfessions();
    }

    private void ShowOrders() => own.IsVisible = commands.IsVisible = Household.Has(actor.id);

    private void ShowEquips()
    {
        foreach (var (index, place) in equipNodes.Children.OfType<RoleEquipItem>().Index())
        {
            place.SetData(actor.equips.Find(it => it.pos == index + 1), actor.id);
        }
    }

    private void ShowSkills()
    {
        var known = actor.skills.Where(it => SkillInfo.Find(it.typeId) is not null).ToLookup(it => IsFightSkill(it.typeId));
        var isStudyingFight = IsFightSkill(actor.learnSkillTypeId);
        Show(gongfaNodes, [.. known[false]], isStudyingFight ? 0 : actor.learnSkillTypeId, Household.Has(actor.id) && actor.learnSkillTypeId == 0);
        Show(skillNodes, [.. known[true]], isStudyingFight ? actor.learnSkillTypeId : 0, false);
    }

    private static bool IsFightSkill(int typeId) => SkillInfo.Find(typeId)?.skillCategory == SkillDefine.ST_Fight;

    // The skills known, then the one under study, or while there is none a place for the next book. Books teach
    // methods, which bring the fight skills, so only methods invite to take one.
    private void Show(SkillNode[] nodes, SkillData[] skills, int studied, bool isInviting)
    {
        var hasNext = studied > 0 || isInviting;
        for (var i = 0; i < nodes.Length; i++)
        {
            nodes[i].SetData(actor, skills.ElementAtOrDefault(i), i == skills.Length ? studied : 0);
            nodes[i].ShowSpare(i > skills.Length || (i == skills.Length && !hasNext));
        }
    }

    private void ShowProfessions()
    {
        foreach (var (index, label) in professions.Children.OfType<ActorDataProfessionLabel>().Index())
        {
            label.SetData(actor.produceProfessionId.ElementAtOrDefault(index), actor.produceProfessionExp.ElementAtOrDefault(index));
        }
    }

    private void ShowBloods()
    {
        bloodContent.Children.Clear();
        foreach (var blood in actor.bloods)
        {
            AddBlood(blood.tmplId, blood.value);
        }

        if (actor.bloods.Count == 0 && actor.familyBlood > 0)
        {
            AddBlood(actor.familyBlood, 0);
        }

        foreach (var talent in actor.bloodTalents)
        {
            var label = new ActorDataTalentLabel();
            label.SetData(talent);
            bloodContent.Children.Add(label);
        }

        bloodNode.IsVisible = bloodContent.Children.Count > 0;
    }

    private void AddBlood(int id, int value)
    {
        var label = new ActorDataBloodLabel();
        label.SetData(id, value);
        bloodContent.Children.Add(label);
    }

    private void ShowOffices()
    {
        isFilling = true;
        positionDropdown.ItemsSource = Offices.GetNames();
        isFilling = false;
    }

    private void ShowSettings()
    {
        isFilling = true;
        positionDropdown.SelectedIndex = actor.position;
        autoEquipToggle.IsChecked = actor.autoEquip;
        professionLvUpToggle.IsChecked = actor.autoProfessionLvUp;
        isFilling = false;
    }
}
