/*
 * Keeps the spouse ids of two actors in step. SetSpouse changes one side only, so
 * LookingToGeMarried must set or clear both.
 */
namespace Cangming.World;

/// <summary>Marriage and divorce.</summary>
partial class GSActor
{
    /// <summary>Divorces (0) or looks for somebody in the force (1).</summary>
    public bool LookingToGeMarried(int randomType)
    {
        if (randomType == 0)
        {
            // Must come before SetSpouse(0), since it finds the partner by the id that call
            // erases.
            FreeSpouse();
            SetSpouse(0);
            return true;
        }

        if (randomType != 1 || IsGone || isDying || spouse != 0
            || force?.RandomDistributionSpouse(this) is not { } partner)
        {
            return false;
        }

        SetSpouse(partner.id);
        partner.SetSpouse(id);
        return true;
    }

    private void FreeSpouse()
    {
        // A partner who no longer points back to this actor keeps the spouse it has.
        if (world.FindActor(spouse) is { } partner && partner.spouse == id)
        {
            partner.SetSpouse(0);
        }
    }

    /// <summary>Nobody marries twice at a time.</summary>
    public void SetSpouse(int spouseId)
    {
        if (spouseId == spouse)
        {
            return;
        }

        // A change from one spouse to another has to go through 0 first.
        if (spouseId != 0 && spouse != 0)
        {
            throw new InvalidOperationException("设置道侣失败! 已存在道侣!");
        }

        spouse = spouseId;
        syncData?.spouse = spouseId;
    }
}
