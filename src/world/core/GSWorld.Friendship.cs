/*
 * Stores one signed value for each pair of forces, whichever way round the ids are given.
 * TryGetPair packs the two ids into one int key, and the three methods that alter a value all go
 * through Change, which looks up, computes, clamps to a short and stores. A pair without an entry
 * counts as 0, and ExistForcesFriendship tells it from a stored 0.
 */
namespace Cangming.World;

/// <summary>How forces stand to each other: one value a pair, below 0 for enemies.</summary>
partial class GSWorld
{
    private readonly OrderedDictionary<int, int> forcesFriendship = [];

    /// <summary>
    /// Also 0 for a force with itself and for id 0, which never form a pair.
    /// </summary>
    public int GetForcesFriendship(int force1Id, int force2Id) =>
        TryGetPair(force1Id, force2Id, out var pair) ? forcesFriendship.GetValueOrDefault(pair) : 0;

    public bool ExistForcesFriendship(int force1Id, int force2Id) =>
        TryGetPair(force1Id, force2Id, out var pair) && forcesFriendship.ContainsKey(pair);

    /// <summary>Adds to the friendship; answers the change asked for.</summary>
    public int ChangeForcesFriendship(int force1Id, int force2Id, int value) =>
        Change(force1Id, force2Id, nameof(ChangeForcesFriendship), old => (long)old + value) ? value : 0;

    /// <summary>Makes enemies worse enemies, and all others enemies; answers the change asked for.</summary>
    public int DecreaseEnemyForcesFriendship(int force1Id, int force2Id, int value) =>
        Change(force1Id, force2Id, nameof(DecreaseEnemyForcesFriendship), old => Math.Min(old, 0L) - value) ? value : 0;

    public void SetForcesFriendship(int force1Id, int force2Id, short value) =>
        Change(force1Id, force2Id, nameof(SetForcesFriendship), _ => value);

    /// <summary>Appends one entry for each force that this one has a history with.</summary>
    public void GetForceFriendshipData(int forceId, ForceFriendShip data)
    {
        foreach (var (pair, value) in forcesFriendship)
        {
            // Undoes the packing of TryGetPair: 458755 is 7 * 65536 + 3, so low is 3 and high is
            // 7.
            var low = pair & 0xFFFF;
            var high = pair >>> 16;
            // Where this force is in neither half, other becomes 0, an id that no pair can hold,
            // and the entry is passed over.
            var other = low == forceId ? high : high == forceId ? low : 0;
            if (GetForce(other) is { } force)
            {
                data.AddToData(new FriendShipData
                {
                    forceId = (short)other,
                    friendShip = (short)value,
                    forcePower = force.GetPower(),
                    forceType = (byte)force.tmpl.forcesType,
                });
            }
        }
    }

    public void ClearForceFriendship(int forceId)
    {
        // The keys are copied into an array first, because the dictionary must not change while it
        // is being enumerated.
        foreach (var pair in forcesFriendship.Keys.Where(it => (it & 0xFFFF) == forceId || it >>> 16 == forceId).ToArray())
        {
            forcesFriendship.Remove(pair);
        }
    }

    /// <summary>
    /// Answers false and logs under the caller's name when the ids form no pair; the callers then
    /// report a change of 0.
    /// </summary>
    private bool Change(int force1Id, int force2Id, string operation, Func<int, long> change)
    {
        if (!TryGetPair(force1Id, force2Id, out var pair))
        {
            Logger.Error(operation + " force1Id == {0}, force2Id == {1}", force1Id, force2Id);
            return false;
        }

        // The change works on a long, so the sum cannot wrap before the clamp: 30000 plus 10000 is
        // stored as 32767. For DecreaseEnemyForcesFriendship with 10, an old value of 40 becomes
        // -10 and one of -20 becomes -30.
        var value = change(forcesFriendship.GetValueOrDefault(pair));
        forcesFriendship[pair] = (int)Math.Clamp(value, short.MinValue, short.MaxValue);
        return true;
    }

    private static bool TryGetPair(int force1Id, int force2Id, out int pair)
    {
        // The smaller id takes the low 16 bits and the larger the high ones, so (7, 3) and (3, 7)
        // share a key. Ids must fit 16 bits, or the halves would run into each other. The keys are
        // saved as they are, so another packing would not match older saves.
        pair = Math.Min(force1Id, force2Id) | Math.Max(force1Id, force2Id) << 16;
        return force1Id != force2Id && force1Id != 0 && force2Id != 0;
    }
}
