/*
 * Builds actors for every way into the world and decides where they stand. Each path takes an id,
 * settles the name, constructs the GSActor and ends in AddActor. Members go through Place, which
 * sets island and force. Newcomers to the player's force are only marked as recruits by
 * PlaceDisciple or AddChildActor and get no island or force here, while other forces take them in
 * at once.
 */
namespace Cangming.World;

/// <summary>How new people, pets and the reborn come into the world.</summary>
partial class GSWorld
{
    /// <summary>The founder, as the player made them.</summary>
    public GSActor AddNewActor(UnitCreateTmpl tmpl, GSForce force, CreateRoleData crd)
    {
        // The id comes first, because the name is registered under it.
        var id = GenActorId();
        var name = crd.surname + crd.shortName;
        SetActorName(id, name);
        var actor = new GSActor(this, id, tmpl, name, force.familyBlood, (short)force.GetCurrentFamilyGeneration(), crd);
        return Place(actor, force.GetHomeCenterIsland(), force);
    }

    /// <summary>A member of the family from a starting package.</summary>
    public GSActor AddNewActor(UnitCreateTmpl tmpl, GSForce force) =>
        PlaceMember(NewFamilyMember(tmpl, force), force);

    /// <summary>Somebody from outside: a candidate of the player's family, a member of any other.</summary>
    public GSActor AddOutsiderDiscipleActor(GSForce force, int tmplId)
    {
        // A missing template throws here, before an id is used up.
        var tmpl = FindUnit(tmplId);
        var id = GenActorId();
        var sex = GetSex(tmpl);
        var name = GenActorName(id, sex, null, null);
        // Blood and generation are 0, where NewFamilyMember passes those of the force; this is
        // what sets an outsider apart from the family.
        return PlaceDisciple(new GSActor(this, id, tmpl, name, 0, 0, null, sex), force);
    }

    /// <summary>
    /// Differs from AddOutsiderDiscipleActor only in the person made: this one has the family's
    /// surname, blood and generation, but must still be recruited when the force is the player's.
    /// </summary>
    public GSActor AddFamilyDiscipleActor(GSForce force, UnitCreateTmpl tmpl) =>
        PlaceDisciple(NewFamilyMember(tmpl, force), force);

    /// <summary>A new member who fills a gap on an island of its force.</summary>
    public GSActor AddSupplementaryActor(UnitCreateTmpl tmpl, GSForce force, GSIsland island) =>
        Place(NewFamilyMember(tmpl, force), island, force);

    public GSActor? AddPet(GSForce force, int tmplId, int blood, int islandId)
    {
        // The template must exist and be of the pet kind; otherwise nothing is made and no id is
        // used.
        if (UnitCreateTmpl.Find(tmplId) is not { eventType: GSConstants.EAT_Pet } tmpl)
        {
            return null;
        }

        var id = GenActorId();
        SetActorName(id, tmpl.mosterName);
        var pet = new GSActor(this, id, tmpl, tmpl.mosterName, blood, (short)force.GetCurrentFamilyGeneration(), null);
        return Place(pet, GetIsland(islandId), force);
    }

    public GSActor AddChildActor(GSActor fatherActor, GSActor motherActor, int tmplId)
    {
        var tmpl = FindUnit(tmplId);
        // The father's force decides, and the mother's counts only when he has none. The
        // generation is then taken from the same parent.
        var force = fatherActor.force ?? motherActor.force;
        var chosen = fatherActor.force != null ? fatherActor : motherActor;
        // A parent of generation 3 gives the name of generation 4; a parent of generation 0 is
        // outside the line, and 0 is passed on.
        var generationName = force?.GetFamilyGenerationName(chosen.generation == 0 ? 0 : chosen.generation + 1);
        var id = GenActorId();
        var sex = ran.Next(100) < 50 ? (byte)GSConstants.ES_Man : (byte)GSConstants.ES_Woman;
        var share = ran.Next(30, 75);
        // One parent of the line is enough for the family's surname. Without such a parent, or
        // without a force, the child takes the father's.
        var ofTheLine = fatherActor.generation >= 1 || motherActor.generation >= 1;
        var surname = ofTheLine && force != null ? force.GetFamilySurnname() : fatherActor.GetSurnname();
        var name = GenActorName(id, sex, generationName, surname);
        // The share is a percentage of both parents' scores together: a share of 50 with scores of
        // 60 and 80 gives 50 * 140 / 100 = 70. Multiplying first keeps the integer division from
        // losing the share.
        var faceScore = share * (fatherActor.faceScore + motherActor.faceScore) / 100;
        var child = new GSActor(this, id, tmpl, name, sex, faceScore, fatherActor, motherActor,
            tmpl.talentId, tmpl.roleTalentNum, tmpl.roleTalentPro, tmpl.spiritRoot);

        // The player chooses whom to take in, so the child gets only the recruit mark;
        // CheckAutoRecruitActor then has its say before the child joins the world's list.
        if (force is { isPlayerForce: true })
        {
            child.SetForceRecruit(force.id);
            force.CheckAutoRecruitActor(child);
        }
        else
        {
            // The parents may have gone to different forces since they married.
            child.SetIsland((motherActor.force == force ? motherActor : fatherActor).island);
            child.SetForce(force);
        }

        fatherActor.AddChild(child);
        motherActor.AddChild(child);
        AddActor(child);
        return child;
    }

    /// <summary>Who a dead actor becomes; null when the template has no rules of rebirth.</summary>
    public GSActor? AddRebornActor(GSActor oldActor, int tmplId)
    {
        // Checks the rules before an id is used; the wuxin step below reads the rule at index 1.
        if (UnitCreateTmpl.Find(tmplId) is not { reincarnationRules.Length: >= 3 } tmpl)
        {
            return null;
        }

        var id = GenActorId();
        // The generation follows from the world's time and not from the old actor, who may have
        // died without a force.
        var generation = GSForce.GetFamilyGeneration(nowWorldTime);
        var actor = new GSActor(this, id, tmplId, oldActor.name, oldActor.sex, oldActor.faceScore, oldActor.faceValue,
            0, 0, (short)generation)
        { realm = tmpl.state };
        SetActorName(id, oldActor.name);
        // What is inherited or drawn is settled first; InitEnd, InitAttValue and InitAge close the
        // work, so a new trait belongs before them.
        actor.RebornRoot(oldActor, tmpl);
        actor.RebornTalent(oldActor, tmpl);
        actor.RanodmWuxin(tmpl.reincarnationRules[1], oldActor.baseAtt[AttrShowType.attr_wuxin]);
        actor.InitRandomSkill(tmpl);
        actor.InitRandomCharacter(tmpl);
        actor.InitRandomBloods(tmpl, oldActor.force?.familyBlood ?? 0);
        actor.InitEnd();
        actor.InitAttValue();
        actor.InitAge(tmpl);
        // The reborn returns to the old actor's island and force, either of which may be null.
        return Place(actor, oldActor.island, oldActor.force);
    }

    /// <summary>
    /// The generation is read once and used for both the name and the actor, so that the two agree.
    /// </summary>
    private GSActor NewFamilyMember(UnitCreateTmpl tmpl, GSForce force)
    {
        var id = GenActorId();
        var sex = GetSex(tmpl);
        var generation = force.GetCurrentFamilyGeneration();
        var name = GenActorName(id, sex, force.GetFamilyGenerationName(generation), force.GetFamilySurnname());
        return new GSActor(this, id, tmpl, name, force.familyBlood, (short)generation, null, sex);
    }

    /// <summary>
    /// Splits by owner: the player's force gets a candidate without island or force, any other
    /// force a full member at once.
    /// </summary>
    private GSActor PlaceDisciple(GSActor actor, GSForce force)
    {
        if (!force.isPlayerForce)
        {
            return PlaceMember(actor, force);
        }

        actor.SetForceRecruit(force.id);
        force.CheckAutoRecruitActor(actor);
        AddActor(actor);
        return actor;
    }

    private GSActor PlaceMember(GSActor actor, GSForce force)
    {
        // The force may have no island to offer; the actor still joins it, and only the log line
        // is left out.
        var island = force.GetNewActorToIsland();
        Place(actor, island, force);
        if (island != null)
        {
            Logger.OnDebug?.Invoke(island.GetAllActorsRealmInfo());
        }

        return actor;
    }

    /// <summary>
    /// Island and force are set before AddActor, so the actor is complete when it enters the
    /// world's list.
    /// </summary>
    private GSActor Place(GSActor actor, GSIsland? island, GSForce? force)
    {
        actor.SetIsland(island);
        actor.SetForce(force);
        AddActor(actor);
        return actor;
    }

    /// <summary>
    /// For templates that must exist. AddPet and AddRebornActor look theirs up with Find instead
    /// and answer null.
    /// </summary>
    internal static UnitCreateTmpl FindUnit(int tmplId) =>
        UnitCreateTmpl.Find(tmplId) ?? throw new InvalidOperationException($"UnitCreateTmpl {tmplId} is missing.");
}
