namespace Cangming.World;

/// <summary>The columns of events that speak of attributes, read alike for whomever they happen to.</summary>
static class EventAttributes
{
    /// <summary>What the executor's attributes add to the event's chance, in ten-thousandths.</summary>
    public static int ProbabilityAdd<T>(EventTmpl e, T executor, Func<T, int, int> value)
    {
        var pairs = e.proAdd;
        Check(pairs, 2, "触发器模板 事件概率加成配置错误!");
        long sum = 0;
        for (var i = 0; i < pairs.Length; i += 2)
        {
            sum += (long)value(executor, pairs[i]) * pairs[i + 1];
        }

        return Narrow.ToInt(sum);
    }

    /// <summary>Whether the executor's attributes are as the event wants them.</summary>
    public static bool Match<T>(EventTmpl e, T executor, Func<T, int, int> value)
    {
        var triples = e.attrCdt;
        Check(triples, 3, "触发器模板 属性条件配置错误!");
        for (var i = 0; i < triples.Length; i += 3)
        {
            if (!EventTools.MatchCondition(value(executor, triples[i]), triples[i + 1], triples[i + 2]))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Changes the executor's attributes as the event says.</summary>
    public static void Reward<T>(EventTmpl e, T executor, Action<T, int, int> set, Action<T, int, int> add)
    {
        var triples = e.rewardAttr;
        Check(triples, 3, "触发器模板 属性奖励配置错误!");
        for (var i = 0; i < triples.Length; i += 3)
        {
            var value = triples[i + 2];
            switch (triples[i + 1])
            {
                case 0:
                    set(executor, triples[i], value);
                    break;
                case 1:
                    add(executor, triples[i], value);
                    break;
                case 2:
                    add(executor, triples[i], -value);
                    break;
            }
        }
    }

    private static void Check(int[] groups, int size, string error)
    {
        if (groups.Length % size != 0)
        {
            throw new InvalidDataException(error);
        }
    }
}
