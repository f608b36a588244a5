namespace Cangming.World;

/// <summary>How an actor comes into being. The caller places it and brings it into the world.</summary>
partial class GSActor
{
    private const int LeastWuxin = 60;
    private const int WuxinBound = 120;
    private const int ChanceOfParentsTalent = 20;

    private GSActor(GSWorld world, int id, int tmplId, UnitCreateTmpl? tmpl, string name)
    {
        this.world = world;
        this.id = id;
        this.tmplId = tmplId;
        this.tmpl = tmpl;
        this.name = name;
        itemMgr = new GSItemMgr(this, null, GSItemMgr.ActorBagSize);
    }

    /// <summary>From what is known of it; the caller fills in the rest.</summary>
    public GSActor(GSWorld world, int id, int tmplId, string name, byte sex, int faceScore, long faceValue,
        int fatherId, int motherId, short generation)
        : this(world, id, tmplId, UnitCreateTmpl.Find(tmplId), name)
    {
        this.sex = sex;
        this.faceScore = faceScore;
        this.faceValue = faceValue;
        father = fatherId;
        mother = motherId;
        this.generation = generation;
    }

    /// <summary>
    /// Somebody new; the founder as the player made them in <paramref name="crd"/>. The sex is drawn unless it is given.
    /// </summary>
    public GSActor(GSWorld world, int id, UnitCreateTmpl createTmpl, string name, int familyBlood, short generation,
        CreateRoleData? crd, byte sex = 0)
        : this(world, id, createTmpl.id, createTmpl, name)
    {
        this.sex = crd != null ? Narrow.ToByte(crd.sex) : sex != 0 ? sex : world.GetSex(createTmpl);
        faceScore = GSWorld.ran.Next(createTmpl.minFaceValue, createTmpl.maxFaceValue);
        faceValue = crd?.faceValue ?? GetFace(createTmpl);
        AddTemplateTalents(createTmpl);
        realm = createTmpl.state;
        root = createTmpl.spiritRoot;
        if (crd != null)
        {
            AddFoundersTalents(crd);
        }

        this.generation = generation;
        RanodmWuxin(0, 0);
        AddBloodTalents(createTmpl.roleTalentNum, createTmpl.roleTalentPro);
        RandomRootAttr();
        UpdateWuxin();
        InitRandomSkill(createTmpl);
        InitRandomCharacter(createTmpl);
        InitRandomBloods(createTmpl, familyBlood);
        InitEnd();
        InitAttValue();
        InitAge(createTmpl);
    }

    /// <summary>A child of two actors.</summary>
    public GSActor(GSWorld world, int id, UnitCreateTmpl createTmpl, string name, byte sex, int faceScore,
        GSActor fatherActor, GSActor motherActor, int[]? fixedTalents, int randomTalentNum, int randomTalentPro,
        int spiritRoot)
        : this(world, id, createTmpl.id, createTmpl, name)
    {
        this.sex = sex;
        this.faceScore = faceScore;
        faceValue = GetFace(createTmpl);
        father = fatherActor.id;
        mother = motherActor.id;
        generation = fatherActor.generation == 0 ? (short)0 : Narrow.ToShort(fatherActor.generation + 1);
        root = spiritRoot;
        SetBloodsFromParent(fatherActor.bloods, motherActor.bloods, bloods);
        InitBloodTalents();
        foreach (var talentId in fixedTalents ?? [])
        {
            AddTalent(talentId);
        }

        AddBloodTalents(randomTalentNum, randomTalentPro);
        InheritTalents(fatherActor);
        InheritTalents(motherActor);
        RanodmWuxin(0, 0);
        RandomRootAttr();
        UpdateWuxin();
        InitRandomSkill(createTmpl);
        InitRandomCharacter(createTmpl);
        InitRandomBloods(createTmpl, 0);
        InitEnd();
        InitAttValue();
    }

    /// <summary>An age within the template's, short of death.</summary>
    public void InitAge(UnitCreateTmpl createTmpl)
    {
        var top = Math.Min(createTmpl.maxAge, GetLife() - 1);
        age = createTmpl.minAge >= top ? top : GSWorld.ran.Next(createTmpl.minAge, top);
    }

    /// <summary>Comprehension: drawn anew (0), exactly the value (1), or drawn from the value upwards.</summary>
    public void RanodmWuxin(int type, int value)
    {
        baseAtt[AttrShowType.attr_wuxin] = type switch
        {
            0 => GSWorld.ran.Next(LeastWuxin, WuxinBound),
            1 => value,
            _ => value < WuxinBound ? GSWorld.ran.Next(value, WuxinBound) : value,
        };
        UpdateWuxin();
    }

    /// <summary>What follows from the rest; once for every actor, after creation or loading.</summary>
    public void InitEnd()
    {
        if (learnSkillTypeId > 0 && SkillInfo.Find(learnSkillTypeId) is { } skill)
        {
            LearnNeedExp = skill.skillExp;
        }

        baseAtt[AttrShowType.attr_exp_addition] += RoleSpiritRoot.Find(root)?.expAdd ?? 0;
        UpdateFlair();
    }

    /// <summary>A person, a monster or a pet; 0 when it is not known.</summary>
    public int GetActorType() => tmpl?.eventType ?? 0;

    public bool IsRole() => GetActorType() == GSConstants.EAT_Role;

    public bool IsPet() => GetActorType() == GSConstants.EAT_Pet;

    /// <summary>The same in a drawn order.</summary>
    public static List<T> ListRandom<T>(T[] sources)
    {
        List<T> list = [];
        foreach (var source in sources)
        {
            list.Insert(GSWorld.ran.Next(list.Count + 1), source);
        }

        return list;
    }

    // Skills ask for comprehension before all attributes are worked out.
    private void UpdateWuxin() =>
        attValue[AttrShowType.attr_wuxin] = CalAttMod(baseAtt[AttrShowType.attr_wuxin], AttrShowType.attr_wuxin);

    private long GetFace(UnitCreateTmpl createTmpl) =>
        createTmpl.monsterHead >= 1 ? createTmpl.monsterHead : FaceDataHelper.RandomFaceValue(faceScore, sex);

    private void AddTemplateTalents(UnitCreateTmpl createTmpl)
    {
        foreach (var talentId in createTmpl.talentId)
        {
            AddTalent(talentId);
        }

        foreach (var type in createTmpl.talentType)
        {
            RoleTalentSelectHelper.AddRandomTalent(this, type);
        }
    }

    private void AddFoundersTalents(CreateRoleData crd)
    {
        foreach (var talentId in crd.talents)
        {
            if (RoleTalent.Find(talentId) is { randomType: >= 1 } surprise)
            {
                RoleTalentSelectHelper.AddRandomTalent(this, surprise.randomType);
            }
            else
            {
                AddTalent(talentId);
            }
        }
    }

    private void InheritTalents(GSActor parent)
    {
        foreach (var talent in parent.talents)
        {
            if (talents.Count >= GAMECFG.Instance.maxTalentCount)
            {
                return;
            }

            if (Roll.Next(100) < ChanceOfParentsTalent)
            {
                AddTalent(talent);
            }
        }
    }
}
