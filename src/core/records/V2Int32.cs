/*
 * Pairs two integers that compare and hash by value, so that equal pairs find the same dictionary
 * entry, and moves them through a buffer as two Int32 values.
 */
using System.Globalization;

namespace tovu.CoreModule;

/// <summary>The key of a grid cell.</summary>
public struct V2Int32(int v1, int v2) : DataObject, IEquatable<V2Int32>
{
    public static readonly V2Int32 Zero;

    public int v1 = v1;
    public int v2 = v2;

    public static bool operator ==(V2Int32 left, V2Int32 right) => left.Equals(right);

    public static bool operator !=(V2Int32 left, V2Int32 right) => !left.Equals(right);

    public readonly bool Equals(V2Int32 other) => v1 == other.v1 && v2 == other.v2;

    public override readonly bool Equals(object? obj) => obj is V2Int32 other && Equals(other);

    /// <summary>
    /// Wraps on overflow instead of throwing: &lt;1,0&gt; gives 1525428226.
    /// </summary>
    public override readonly int GetHashCode() => unchecked(v1 * -1521134295 + v2 - 1248404775);

    public readonly void Encode(IWritableBuffer bw)
    {
        bw.WriteInt32(v1);
        bw.WriteInt32(v2);
    }

    public void Decode(IReadableBuffer br)
    {
        // Must read in the order in which Encode writes, or the two numbers change places.
        v1 = br.ReadInt32();
        v2 = br.ReadInt32();
    }

    public readonly string ToFormatString(string nlIndent) => string.Create(CultureInfo.InvariantCulture, $"<{v1},{v2}>");

    /// <summary>Leaves the pair as it is: a cell has no empty state.</summary>
    public readonly void Clear()
    {
    }
}
