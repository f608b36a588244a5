namespace Cangming.World;

/// <summary>One kind of contest, and the next one of it.</summary>
public sealed class GSContest(ActivityTmpl proto)
{
    public readonly ActivityTmpl proto = proto;
    public readonly int id = proto.id;

    /// <summary>The year in which it is held; 0 when none is announced.</summary>
    public int time;

    /// <summary>By force: 0 stays away, 1 sends its best, 2 sends whom chance picks.</summary>
    public readonly OrderedDictionary<int, byte> joinForce = [];
}
