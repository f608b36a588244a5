/*
 * Lets the player rename and redefine the offices of the family and assigns members to them.
 * Offices are addressed by their index in positionProduces, while an actor stores that index plus
 * one, with 0 for none. An accepted edit sends the complete list again through
 * PushForcePositionData.
 */
namespace Cangming.World;

/// <summary>The offices of the player's family.</summary>
partial class GSForce
{
    private const int LongestPositionName = 5;

    // Cultivation, the last of the production attributes, earns no office.
    private const int EarningAttributes = 7;

    public void ChangePositionName(int index, string? name)
    {
        // An unknown index, a null or empty name, one of 6 characters or more and an unchanged
        // name are all ignored without a push.
        if (FindPosition(index) is { } office && name is { Length: >= 1 and <= LongestPositionName } && name != office.name)
        {
            office.name = name;
            PushForcePositionData();
        }
    }

    public void ChangePositionProduce(int index, PositionData data)
    {
        // A null name passes this test, as does one of exactly LongestName; only a longer one is
        // refused.
        if (FindPosition(index) is { } office && data.name is not { Length: > SaveBlock.LongestName })
        {
            office.Change(data);
            PushForcePositionData();
        }
    }

    public void PushForcePositionData() => Push(static (it, data) => it.PutPositions(data));

    /// <summary>Gives a member without an office the first one that its best skills earn.</summary>
    public void AutoSetPosition(GSActor actor)
    {
        if (!isPlayerForce || actor.position != 0 || actor.IsPet())
        {
            return;
        }

        // Tries the attributes from the highest value down. The sort is stable, so of equal values
        // the lower index comes first.
        foreach (var i in Enumerable.Range(0, EarningAttributes).OrderByDescending(ValueOf))
        {
            // An attribute counts only where the office has it switched on, and the bound itself
            // is not enough: an attValue of 50 refuses 5000 and accepts 5001. The long factor
            // keeps the product from overflowing.
            var office = positionProduces.FindIndex(it => it.attType[i] && ValueOf(i) > it.attValue[i] * 100L);
            if (office >= 0)
            {
                // Plus one because 0 stands for no office: the office at index 0 is stored as 1.
                actor.ChangePosition((byte)(office + 1));
                return;
            }
        }

        int ValueOf(int index) => actor.GetAttValue(AttrShowType.attr_search + index);
    }

    private GSPosition? FindPosition(int index) =>
        index >= 0 && index < positionProduces.Count ? positionProduces[index] : null;

    private void PutPositions(ForceData data)
    {
        var positions = data.GetPositions(true);
        foreach (var office in positionProduces)
        {
            positions.Add(office.GetSnapData().CopyForSend());
        }
    }
}
