namespace Cangming.World;

/// <summary>To whom an event may happen.</summary>
partial class GSActor
{
    public bool MatchEventCondition(EventTmpl e, EventNode? context) =>
        (e.includeSpiritBeast == 1 || !IsPet())
        && (e.onlyTrigOnce == 0 || !completeEvents.Contains(e.eventGroupId))
        && IsOfForceType(e)
        && IsInStatus(e.status)
        && realm >= e.minState && realm <= e.maxState
        && age >= e.ageMin && age <= e.ageMax
        && MatchTalentCondition(e)
        && MatchCharacterCondition(e)
        && MatchAttrCondition(e)
        && world.MatchVarCondition(e);

    /// <summary>Whether the actor does one of these works; none means any.</summary>
    public bool IsInStatus(int[] status) => status.Length == 0 || status.AsSpan().Contains(state);

    public bool MatchTalentCondition(EventTmpl tmpl)
    {
        var pairs = tmpl.talentCdt;
        if (pairs.Length % 2 != 0)
        {
            throw new InvalidDataException("触发器模板 天赋条件配置错误!");
        }

        for (var i = 0; i < pairs.Length; i += 2)
        {
            if (pairs[i] is 0 or 1 && ExistedTalent(pairs[i + 1]) != (pairs[i] == 1))
            {
                return false;
            }
        }

        return true;
    }

    public bool MatchCharacterCondition(EventTmpl tmpl)
    {
        foreach (var character in tmpl.characterCdt)
        {
            if (FindCharacter(character) == null)
            {
                return false;
            }
        }

        return true;
    }

    public bool MatchAttrCondition(EventTmpl e) =>
        EventAttributes.Match(e, this, static (actor, index) => actor.GetAttValue(index));

    private bool IsOfForceType(EventTmpl e) =>
        e.triggerForceType == 0 || GSForce.IsMathTriggerForceType(force, e.triggerForceType);
}
