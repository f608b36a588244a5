namespace Cangming.Player;

/// <summary>What a careful player does for the head, before anybody else: pills, a quiet room, methods.</summary>
partial class ScriptedPlayer
{
    private const int PillsAYear = 4;
    private const int StockOfPills = 10 * PillsAYear;   // the shop has new goods every ten years
    private const double NearlyThere = 0.8;
    private const int Major = 1;

    private readonly HashSet<int> supplies = [];    // what is made for the head

    private void TendHead()
    {
        if (!isCareful || copy.Actors.GetValueOrDefault(copy.Force.actorLeaderId) is not { islandId: > 0 } head)
        {
            return;
        }

        ItemTmpl[] pills = [.. ItemTmpl.configs.Values.Where(it => it.type == GSConstants.IT_Medicine && it.state[0] <= head.realm && it.state[1] >= head.realm)
            .OrderByDescending(static it => it.price)];
        int[] food = [.. pills.Where(GivesExperience).Select(static it => it.id)];
        int[] help = [.. pills.Where(static it => it.childType == HelpToRise).Select(static it => it.id)];
        supplies.Clear();
        foreach (var pill in food.Take(1).Concat(help).Concat(food.Skip(1)))
        {
            Supply(pill, PillsAYear);
        }

        foreach (var herb in food.Take(1).SelectMany(IngredientsOf))
        {
            Supply(herb, 2 * PillsAYear);
        }

        if (GSWorld.NowWorldTime % Season == 0)
        {
            BuyFor(head, help, food);
            if (head.exp > NearlyThere * RoleState.GetRealm(head.realm)?.exp)
            {
                Feed(head, help);
            }

            Feed(head, food);
            Seat(head);
            Instruct(head);
        }
    }

    /// <summary>Workshops make it, and learn to if need be: what nobody is up to yet begins with something simpler.</summary>
    private void Supply(int typeId, int num)
    {
        if (RecipeFor(typeId) is not { } wanted)
        {
            needs = [.. needs, (typeId, num)];
            return;
        }

        var recipe = wanted;
        while (!AtHand.Any(it => it.type == GSConstants.EAT_Role && CanLead(it, recipe))
            && MakingItemInfo.Find(LifeProfessionInfo.Find(recipe.lifeProfessionId - 1)?.lifeMakeId ?? 0) is { } simpler)
        {
            recipe = simpler;
        }

        var workshops = OwnBuilds.Count(it => IsInRange(it.typeId, recipe.id));
        var lowest = LowestFor(recipe)!;
        if (workshops == 0 || (workshops == 1 && lowest.upgradeMoney < Spare / 2))
        {
            SaveForLevel(lowest.id);
        }

        if (workshops > 0)
        {
            TryProcure([(recipe.itemId, recipe == wanted ? num : Stock(recipe.itemId) + 1)]);
            supplies.Add(recipe.itemId);
            supplies.UnionWith(recipe.needItem);
        }
    }

    /// <summary>Whether it makes what the head lacks, and must not be disturbed.</summary>
    private bool WorksForHead(BuildData build) => supplies.Count > 0 && build.produces.Exists(team => team.endTime > 0
        && MakingItemInfo.Find(team.produceId) is { } recipe && supplies.Contains(recipe.itemId) && Stock(recipe.itemId) < 2 * PillsAYear);

    /// <summary>A method better than all that the head knows is saved for; it and what helps to rise are worth all the money.</summary>
    private void BuyFor(ActorData head, int[] help, int[] food)
    {
        int[] books = [.. copy.Shop.Select(static it => it.typeId).Where(it => Stock(it) == 0 && IsStepUp(head, it))];
        if (copy.Shop.Find(it => it.buyNum > 0 && books.Contains(it.typeId)) is { } book && PriceOf(book) > Money)
        {
            savings = PriceOf(book);
            return;
        }

        Buy(books, 1, Money);
        Buy(help, PillsAYear, Money);
        Buy(food, StockOfPills, Money / 4);
        Buy([.. food.SelectMany(IngredientsOf).SelectMany(IngredientsOf)], PillsAYear, Money / 4);
    }

    private void Buy(int[] goods, int most, int budget)
    {
        foreach (var offer in copy.Shop.Where(it => it.buyNum > 0 && goods.Contains(it.typeId)).ToArray())
        {
            if (Math.Min(Math.Min(offer.buyNum, most - Stock(offer.typeId)), Math.Min(budget, Money) / PriceOf(offer)) is > 0 and int num)
            {
                window.Ask(new C2S_BuyShopItem { index = offer.index, typeId = offer.typeId, buyNum = (short)num });
            }
        }
    }

    /// <summary>One after the other: what would be too much is refused, and stays in store.</summary>
    private void Feed(ActorData head, int[] pills)
    {
        foreach (var pill in pills)
        {
            for (var i = 0; i < PillsAYear && FindItem(pill) is { } held; i++)
            {
                window.Ask(new C2S_UseItem { itemId = held.id, actorId = head.id, num = 1 });
            }
        }
    }

    /// <summary>In the best quiet room that the family has, on whichever island; when there is money, it becomes a better one.</summary>
    private void Seat(ActorData head)
    {
        if (OwnBuilds.Where(static it => BuildingKind.Of(it.typeId) == BuildingKind.QuietRoom).OrderByDescending(static it => it.typeId)
            .ThenByDescending(it => it.islandId == head.islandId).FirstOrDefault() is not { } room)
        {
            SaveForLevel(BuildingKind.FirstLevel(BuildingKind.QuietRoom));
            return;
        }

        if (head.islandId != room.islandId)
        {
            window.Ask(new C2S_UnsetActorProduce { actorId = head.id });
            window.Ask("GS.DispatchActorToIsland", new ActorDispatchToIsland { actorId = head.id, islandId = room.islandId });
        }
        else if (!room.produces.Exists(it => it.actorId.Contains(head.id)))
        {
            window.Ask(new C2S_UnsetActorProduce { actorId = head.id });
            window.Ask(new C2S_ChangeBuildTeamActor { islandId = room.islandId, buildId = room.buildId, index = 0, actorId = head.id });
        }

        if (BuildingInfo.Find(room.typeId + 1) is { } next && next.upgradeMoney < Money / 2 && TryProcure(next.Needs()))
        {
            TryRaise(room, Money / 2);
        }
    }

    /// <summary>The best method that the family has a book of, in place of the least if need be; the best is practised most.</summary>
    private void Instruct(ActorData head)
    {
        SkillInfo[] methods = [.. MethodsOf(head)];
        if (methods.Where(static it => it.nextSkillId > 0).MaxBy(static it => it.skillScore) is { } best
            && head.skills.Find(it => it.typeId == best.id) is { state: not Major })
        {
            window.Ask(new C2S_SkillChangeState { actorId = head.id, skillId = GSSkill.GetIdFromTypeId(best.id), state = Major });
        }

        if (head.learnSkillTypeId > 0
            || copy.Force.items.Where(it => LessonOf(it.itemTmplId) is { } lesson && CanLearn(head, lesson)
                && !Array.Exists(methods, held => GSSkill.GetIdFromTypeId(held.id) == GSSkill.GetIdFromTypeId(lesson.id)))
                .MaxBy(static it => LessonOf(it.itemTmplId)!.skillScore) is not { } book)
        {
            return;
        }

        if (methods.Length >= GSConstants.MaxGongfaSkill)
        {
            var least = methods.MinBy(static it => it.skillQuality)!;
            if (least.skillQuality >= LessonOf(book.itemTmplId)!.skillQuality)
            {
                return;
            }

            window.Ask(new C2S_RemoveSkill { actorId = head.id, skillId = GSSkill.GetIdFromTypeId(least.id) });
        }

        window.Ask(new C2S_LearnSkill { actorId = head.id, itemId = book.id });
    }

    private static bool GivesExperience(ItemTmpl pill) =>
        RoleAttributeUp.Find(BuffInfo.Find(pill.buffId)?.instantAttribute ?? 0)?.attributeType.Contains(AttrShowType.attr_exp) == true;

    private static MakingItemInfo? RecipeFor(int typeId) => MakingItemInfo.configs.Values.FirstOrDefault(it => it.itemId == typeId && it.makingTime > 0);

    private static int[] IngredientsOf(int typeId) => RecipeFor(typeId)?.needItem ?? [];

    private static SkillInfo? LessonOf(int typeId) => SkillInfo.Find(ItemTmpl.Find(typeId)!.skillId);

    private static IEnumerable<SkillInfo> MethodsOf(ActorData actor) =>
        actor.skills.Select(static it => SkillInfo.Find(it.typeId)).OfType<SkillInfo>().Where(static it => it.skillCategory != SkillDefine.ST_Fight);

    private static bool CanLearn(ActorData pupil, SkillInfo skill) => skill.skillCategory != SkillDefine.ST_Fight && skill.reloRoot.Length == 0
        && skill.skillState <= pupil.realm && skill.comprehension <= Attribute(pupil, AttrShowType.attr_wuxin);

    private static bool IsStepUp(ActorData head, int typeId) =>
        LessonOf(typeId) is { } lesson && CanLearn(head, lesson) && MethodsOf(head).All(it => it.skillQuality < lesson.skillQuality);
}
