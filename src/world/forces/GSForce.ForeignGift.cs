namespace Cangming.World;

/// <summary>Gifts to other forces.</summary>
partial class GSForce
{
    /// <summary>The chance from which a gift is taken even where it earns nothing.</summary>
    internal const int TakenChance = 3000;
    private const int PoliteChance = 7001; // and from which at least politely

    /// <summary>How likely a gift is to please, unless it is so small that it insults.</summary>
    internal static int GetGiftChance(ForcesLvTmpl mine, ForcesLvTmpl theirs, int envoyRealm, int money) =>
        Narrow.ToInt(GetForeignChance(mine, theirs, RoleState.GetRealm(envoyRealm)?.giftSuccess ?? 0, static level => level.giftSuccess)
            + (long)(money / mine.addLingshiSuccess));

    /// <summary>An envoy brings the other force spirit stones.</summary>
    public void ForeignGift(int foceId, int actorId, int money)
    {
        if (foceId == id || money < 1 || money > this.money
            || world.GetForce(foceId) is not { } other
            || FindActor(actorId) is not { } envoy
            || ForcesLvTmpl.GetPowerLvTmpl(GetPower()) is not { } mine
            || ForcesLvTmpl.GetPowerLvTmpl(other.GetPower()) is not { } theirs)
        {
            return;
        }

        if (money < theirs.transitionLingShi)
        {
            var insult = GAMECFG.Instance.foreignInsultFriendship;
            ChangeForcesFriendship(foceId, -insult);
            TellOfForeign($"赠礼失败，{other.name}对于你赠送的灵石数量感受到了侮辱，你们的关系恶化了，友好度降低{insult}");
            return;
        }

        var chance = GetGiftChance(mine, theirs, envoy.realm, money);
        var isPleased = GSWorld.ran.Hits(chance);
        var gain = isPleased ? (int)((envoy.GetTalentForeignFriendly() + 1) * (money / theirs.transitionLingShi)) : 0;
        if (gain >= 1 || chance >= TakenChance)
        {
            DecreaseMoney(money);
            other.AddMoney(money);
        }

        if (gain >= 1)
        {
            ChangeForcesFriendship(foceId, gain);
        }

        var name = $"<color=#D2691E>{other.name}</color>";
        TellOfForeign(gain >= 1 ? $"赠礼成功，{name}接受了你的赠礼，并且表示出了善意，友好度增加{gain}"
            : chance < TakenChance ? $"赠礼失败，{name}拒绝了你的赠礼，友好度没有任何变化"
            : chance < PoliteChance ? $"赠礼失败，{name}接受了你的赠礼，但是并没有任何回应，友好度没有任何变化"
            : $"赠礼失败，{name}接受了你的赠礼，但是并没有表达善意，友好度没有任何变化");
    }
}
