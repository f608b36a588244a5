/*
 * Arranges a marriage between a member of this force and one of another, and moves the wife to her
 * husband's force and island. ForeignMarry checks the offer and rolls the chance, the other force
 * picks a partner through FindForeignMarryActor, and then either Marry or Refuse changes the
 * friendship and tells the outcome. An offer that fails the first checks ends silently and costs
 * nothing.
 */
namespace Cangming.World;

/// <summary>Marriages between forces. The wife goes to live with her husband.</summary>
partial class GSForce
{
    /// <summary>How likely an offer is to be heard, where there is somebody to marry.</summary>
    internal static int GetForeignMarryChance(ForcesLvTmpl mine, ForcesLvTmpl theirs, int envoyRealm, int sex, int flair) =>
        GetForeignChance(mine, theirs, RoleState.GetRealm(envoyRealm)?.marriageSuccess ?? 0, static level => level.marriageSuccess)
        + (sex == GSConstants.ES_Woman ? GAMECFG.Instance.foreignMarryProb + flair * mine.addQualificationSuccess : 0);

    /// <summary>An envoy offers the other force a marriage.</summary>
    public void ForeignMarry(int foceId, int actorId, int marryId)
    {
        if (foceId == id
            || world.GetForce(foceId) is not { } other
            || FindActor(actorId) is not { } envoy
            || FindActor(marryId) is not { spouse: 0, age: >= MarriageAge } marry || !marry.IsRole()
            || ForcesLvTmpl.GetPowerLvTmpl(GetPower()) is not { } mine
            || ForcesLvTmpl.GetPowerLvTmpl(other.GetPower()) is not { } theirs)
        {
            return;
        }

        var chance = GetForeignMarryChance(mine, theirs, envoy.realm, marry.sex, marry.flair);
        // The roll comes first, and a partner is looked for only if it hits. A hit without a
        // fitting partner is refused like a miss, with the loss still taken from the chance.
        if (GSWorld.ran.Hits(chance) && other.FindForeignMarryActor(marry) is { } partner)
        {
            Marry(other, envoy, marry, partner, mine.marriageTransition);
        }
        else
        {
            Refuse(other, chance);
        }
    }

    /// <summary>Somebody here for a candidate of another force.</summary>
    public GSActor? FindForeignMarryActor(GSActor marry)
    {
        // Runs on the force that gets the offer, so actors are its own members. Nobody of a higher
        // realm than the one offered is taken, and the choice among the rest is even.
        var partners = actors.FindAll(it => it is { IsDead: false, isDying: false, spouse: 0, age: >= MarriageAge }
            && it.IsRole() && it.sex != marry.sex && it.realm <= marry.realm);
        return partners.Count == 0 ? null : partners[GSWorld.ran.Next(partners.Count)];
    }

    private void Marry(GSForce other, GSActor envoy, GSActor marry, GSActor partner, int friendship)
    {
        var welcome = $"联姻成功，<color=#D2691E>{other.name}</color>接受了你的联姻，";
        int gain;
        if (marry.sex == GSConstants.ES_Man)
        {
            partner.SetIsland(marry.island);
            partner.SetForce(this);
            // A son brings a member in and earns about half. The halving is whole-number division:
            // with friendship 101 and a talent of 0.5, this gives 1.5 * 50 = 75, while a daughter
            // earns 1.5 * 101, cut to 151.
            gain = (int)((envoy.GetTalentForeignFriendly() + 1) * (friendship / 2));
            welcome += $"对方弟子<color=#D2691E>{partner.name}</color>加入了你的势力，友好度增加{gain}";
        }
        else
        {
            marry.SetIsland(partner.island);
            marry.SetForce(other);
            gain = (int)((envoy.GetTalentForeignFriendly() + 1) * friendship);
            welcome += $"<color=#D2691E>{marry.name}</color>嫁入了对方势力，友好度增加{gain}";
        }

        ChangeForcesFriendship(other.id, gain);
        // Both sides have to be set, since a spouse of 0 on either would leave that one free to
        // marry again.
        marry.SetSpouse(partner.id);
        partner.SetSpouse(marry.id);

        // A paused world tells nothing more, and the window would offer them again.
        marry.SendSyncActorData();
        partner.SendSyncActorData();
        TellOfForeign(welcome);
    }

    private void Refuse(GSForce other, int chance)
    {
        // The less likely the offer was, the more it offends. A chance of 7001 costs 10, 7000 and
        // 4000 both cost 50, and 3999 costs 100.
        var (loss, words) = chance switch
        {
            > 7000 => (10, "，友好度降低10"),
            < 4000 => (100, "，并告知你，以后再敢有次想法，必不轻饶，友好度下降100"),
            _ => (50, "，并认为你的联姻请求侮辱了对方，友好度下降50"),
        };
        ChangeForcesFriendship(other.id, -loss);
        TellOfForeign($"联姻失败，<color=#D2691E>{other.name}</color>拒绝了你的联姻请求{words}");
    }
}
