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

    void Show(T? data);
}
