namespace Cangming.World;

/// <summary>What events can do to one kind of executor, by number. A function that finds nothing to do answers false.</summary>
sealed class EventFunctions<T>(string kind) where T : IEventExecutor
{
    public delegate bool Function(T executor, int param1, int param2, int param3, EventNode context);

    private readonly Dictionary<int, Function> functions = [];

    public IEnumerable<int> Numbers => functions.Keys;

    public Function this[int number]
    {
        set => functions.Add(number, value);
    }

    public bool Run(T executor, int number, int param1, int param2, int param3, EventNode context)
    {
        if (functions.TryGetValue(number, out var function))
        {
            return function(executor, param1, param2, param3, context);
        }

        Logger.Error("[" + kind + "]不支持的事件类型-{0}", number);
        return false;
    }

    /// <summary>Runs the event's functions; the first that answers false ends it.</summary>
    public bool RunAll(T executor, EventNode context)
    {
        var calls = context.eventTmpl!.execFunc;
        for (var i = 0; i + 4 <= calls.Length; i += 4)
        {
            if (!executor.ExecFunc(calls[i], calls[i + 1], calls[i + 2], calls[i + 3], context))
            {
                return false;
            }
        }

        return true;
    }
}
