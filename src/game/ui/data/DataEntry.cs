namespace Cangming.Game.UI;

/// <summary>Shows something of a record, within a <see cref="DataPanel{T}"/> that keeps it up to date.</summary>
public interface DataEntry<in T>
{
    /// <summary>The flags of the fields that it shows.</summary>
    long listenDataTypesMask => GetListenDataFieldsMask();

    /// <summary>Called once, when its panel has found it.</summary>
    void InitComponent()
    {
    }

    long GetListenDataFieldsMask();

    /// <summary>False while a name is missing: it is shown again when names have come.</summary>
    bool Show(T? data);
}
