using System.Text.Json;

namespace Cangming.Bench;

/// <summary>An elder who has seen and collected a lot.</summary>
internal static class Samples
{
    public static ActorData Actor()
    {
        var actor = new ActorData
        {
            id = 10234,
            tmplId = 17,
            name = "沧溟真人",
            faceValue = 0x0102030405060708,
            forceId = 1,
            islandId = 33,
            x = 120,
            y = 87,
            father = 9001,
            mother = 9002,
            spouse = 9003,
            master = 9004,
            isAttention = true,
            autoEquip = true,
            autoProfessionLvUp = true,
            sex = 1,
            dead = 0,
            position = 3,
            type = 1,
            rank = 2,
            fightLevel = 12,
            flair = 850,
            merits = 4200,
            exp = 123456,
            age = 214,
            realm = 24,
            root = 5,
            official = 0,
            state = 12,
            money = 98765,
            fightExp = 5400,
            learnSkillTypeId = 1203,
            learnExp = 77,
            loyalty = 9800,
            adVideoBuffNum = 1,
            familyBlood = 4,
        };
        actor.GetChildren(true).AddRange([11001, 11002, 11003]);
        actor.GetPupils(true).AddRange([12001, 12002]);
        actor.GetAttr(true).AddRange(Enumerable.Range(0, 54).Select(i => i * 137));
        actor.GetRootType(true).AddRange([20, 21, 22]);
        actor.GetRootValue(true).AddRange([40, 35, 25]);
        actor.GetBloodTalents(true).AddRange([301, 302]);
        actor.GetTalent(true).AddRange([1, 5, 9, 14]);
        actor.GetCharacters(true).AddRange([2, 7]);
        actor.GetProduceProfessionId(true).AddRange([1001, 2003, 3002, 4001, 5005, 6001]);
        actor.GetProduceProfessionExp(true).AddRange([10, 250, 90, 0, 700, 3]);
        actor.GetCompleteEvents(true).AddRange([3, 8, 21]);
        for (var i = 0; i < 20; i++)
        {
            Fill(i < 14 ? actor.AddNewToItems() : actor.AddNewToEquips(), i);
        }

        for (var i = 0; i < 10; i++)
        {
            Fill(actor.AddNewToSkills(), i);
        }

        actor.AddNewToBuffs().tmplId = 31;
        var blood = actor.AddNewToBloods();
        blood.tmplId = 4;
        blood.value = 66;
        return actor;
    }

    public static ActorData Change() => new() { id = 10234, age = 215, exp = 123999 };

    /// <summary>The same values in a class of another library, which names its fields alike.</summary>
    public static T ToPeer<T>(ActorData actor) => JsonSerializer.Deserialize<T>(JsonSerializer.Serialize(actor))!;

    private static void Fill(ItemData item, int i)
    {
        item.id = 50000 + i;
        item.itemTmplId = 700 + i;
        item.num = 1 + i;
        item.pos = (short)i;
        item.playerId = 10234;
        item.forceId = 0;
        item.score = 1500;
        item.spriteExp = 20;
        item.spriteLv = 2;
        item.spriteDevelop = true;
        item.name = i % 5 == 0 ? "青锋剑" : null;
        item.GetSpriteAtt(true);
        for (var n = 0; n < 3; n++)
        {
            var effect = item.AddNewToAtt();
            effect.type = n;
            effect.value = 100 * n + i;
        }
    }

    private static void Fill(SkillData skill, int i)
    {
        skill.typeId = 100 * i + 3;
        skill.exp = 450;
        skill.actorId = 10234;
        skill.state = 2;
        skill.isLock = false;
    }
}
