/*
 * Keeps the scores in UnitAttrTmpl neither too low nor too high: each fight attribute needs at
 * least 1, and the total for the highest realm must fit into an int. Score works out that total
 * from the realm's row in RoleState and the score of each attribute. It counts in long, as an int
 * could not show that the limit is passed.
 */
namespace Cangming.Checker.Tables;

static class UnitAttrTmplRules
{
    /// <summary>By these the ranks order people.</summary>
    private static readonly int[] fightAttributes =
    [
        AttrShowType.attr_wuli, AttrShowType.attr_hp_max, AttrShowType.attr_defense, AttrShowType.attr_magic_attack, AttrShowType.attr_magic_defense,
    ];

    public static void Check(Content content)
    {
        // Several rows can be reported, one for each fight attribute with a score of 0 or less.
        foreach (var attribute in content.Rows<UnitAttrTmpl>().Where(attribute => fightAttributes.Contains(attribute.id) && attribute.score < 1))
        {
            content.Report(attribute, nameof(attribute.score), "must be at least 1 for a fight attribute, or the ranks are in no order");
        }

        // Only the highest realm is scored, so the test rests on no lower realm scoring more.
        // Without a row for kMaxRealm it is skipped.
        if (content.Find<RoleState>(RoleState.kMaxRealm) is { } highest && Score(content, highest) > int.MaxValue)
        {
            content.Report<UnitAttrTmpl>($"the scores are too high: somebody of the highest realm has {Score(content, highest)}, and only {int.MaxValue} can be counted");
        }
    }

    /// <summary>The score of a plain person of the realm.</summary>
    private static long Score(Content content, RoleState realm)
    {
        // ToDictionary throws on a repeated id, so DistinctBy keeps the first row of each. The
        // cast makes the products below long: a score of 200000 times 50000 hit points is
        // 10000000000, far beyond an int.
        var scores = content.Rows<UnitAttrTmpl>().DistinctBy(attribute => attribute.id).ToDictionary(attribute => attribute.id, attribute => (long)attribute.score);
        (int Attribute, int Value)[] values =
        [
            (AttrShowType.attr_life, realm.life), (AttrShowType.attr_wuli, realm.forceValue), (AttrShowType.attr_wuxin, 119),
            (AttrShowType.attr_hp, realm.att_hp), (AttrShowType.attr_hp_max, realm.att_hp), (AttrShowType.attr_hp_add, realm.hp_add),
            (AttrShowType.attr_mp, realm.att_mp), (AttrShowType.attr_mp_max, realm.att_mp), (AttrShowType.attr_mp_add, realm.mp_add),
            (AttrShowType.attr_defense, realm.att_defense), (AttrShowType.attr_speed, realm.att_speed),
            (AttrShowType.attr_level_prob, realm.breachProbability), (AttrShowType.attr_search, 10000), (AttrShowType.attr_plant, 10000),
            (AttrShowType.attr_medicine, 10000), (AttrShowType.attr_forging, 10000), (AttrShowType.attr_mining, realm.att_mining),
            (AttrShowType.attr_symbol, 10000), (AttrShowType.attr_zhenfa, 10000), (AttrShowType.attr_cultivate, 10000),
            (AttrShowType.attr_fight_speed, realm.fight_speed), (AttrShowType.attr_hit, 10000), (AttrShowType.attr_dodge, 500),
            (AttrShowType.attr_crit, 500), (AttrShowType.attr_crit_amount, 15000), (AttrShowType.attr_magic_attack, realm.attr_magic_attack),
            (AttrShowType.attr_magic_defense, realm.att_magic_defense), (AttrShowType.attr_spirit_max, realm.att_spirit_max),
            (AttrShowType.attr_drug_max, realm.drug_max), (AttrShowType.attr_sprite_exp, realm.sprite_exp),
        ];
        // Each value is multiplied by its attribute's score: 100 at score 2 and 50 at score 10
        // give 200 + 500 = 700. An attribute without a row counts 0, and one that is not in the
        // list above adds nothing, so a new attribute must be entered there. att_hp and att_mp
        // count twice, as the current value and as the maximum.
        return values.Sum(value => scores.GetValueOrDefault(value.Attribute) * value.Value);
    }
}
