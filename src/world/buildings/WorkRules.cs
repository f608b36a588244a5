namespace Cangming.World;

/// <summary>What keeps a building from its work, in the order in which it is told.</summary>
public enum WorkLack
{
    None,
    Leader,
    Realm,
    Profession,
    OtherLeader,    // what one does once in a life, the present leader has done
    Formula,
    Items,
    Money,
    Reiki,
    Resource,
}

/// <summary>What a building draws on, in the world or in the window.</summary>
public interface IWorkshop
{
    int Money { get; }

    /// <summary>That of the island.</summary>
    int Reiki { get; }

    int Resource { get; }

    /// <summary>In the host's warehouse.</summary>
    int CountItem(int itemId);
}

/// <summary>Somebody who might lead the work, in the world or in the window.</summary>
public interface IWorkLeader
{
    int Realm { get; }

    /// <summary>The level in the profession that any of its level ids names.</summary>
    int GetProduceProfessionId(int id);

    bool HasItem(int itemId);

    bool HasDone(int eventGroup);
}

/// <summary>What work at a recipe needs, and how fast it goes.</summary>
public static class WorkRules
{
    /// <summary>The points of somebody who works neither well nor badly.</summary>
    public const int FullSpeed = 10000;

    /// <summary>The first thing that is lacking; of a batch that is paid neither items nor money are.</summary>
    public static WorkLack FindLack(BuildingInfo row, MakingItemInfo recipe, IWorkshop place, IWorkLeader? leader, bool isPaid)
    {
        for (var lack = WorkLack.Leader; lack <= WorkLack.Resource; lack++)
        {
            if (!(isPaid && lack is WorkLack.Items or WorkLack.Money) && Lacks(lack, row, recipe, place, leader))
            {
                return lack;
            }
        }

        return WorkLack.None;
    }

    public static bool Lacks(WorkLack what, BuildingInfo row, MakingItemInfo recipe, IWorkshop place, IWorkLeader? leader)
    {
        // Where nobody is needed, whoever helps does not lead.
        leader = row.minPeople >= 1 ? leader : null;
        return what switch
        {
            WorkLack.Leader => row.minPeople >= 1 && leader is null,
            WorkLack.Realm => row.minPeople >= 1 && recipe.needState >= 1 && !(leader?.Realm >= recipe.needState),
            WorkLack.Profession => !HasProfession(recipe, leader),
            WorkLack.OtherLeader => HasDone(recipe, leader),
            WorkLack.Formula => recipe.formulaItemId >= 1 && place.CountItem(recipe.formulaItemId) < 1 && leader?.HasItem(recipe.formulaItemId) != true,
            WorkLack.Items => !HasItems(recipe, place),
            WorkLack.Money => place.Money < recipe.lingShiCost,
            WorkLack.Reiki => row.reikiCost >= 1 && place.Reiki < 1,
            WorkLack.Resource => place.Resource < recipe.costResource,
            _ => false,
        };
    }

    public static bool CanLead(MakingItemInfo recipe, IWorkLeader leader) =>
        leader.Realm >= recipe.needState && HasProfession(recipe, leader) && !HasDone(recipe, leader);

    public static bool HasItems(MakingItemInfo recipe, IWorkshop place)
    {
        for (var i = 0; i < Math.Min(recipe.needItem.Length, recipe.needItemNum.Length); i++)
        {
            if (recipe.needItem[i] > 0 && place.CountItem(recipe.needItem[i]) < recipe.needItemNum[i])
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>The points that a worker of a helping building adds to those who are helped.</summary>
    public static int HelpOf(int skill, BuildingInfo helper) => skill * helper.efficiencyRatio / 100;

    /// <summary>The work done in a period, from the points of all who work or help.</summary>
    public static float SpeedOf(BuildingInfo row, int points) => (points + (row.minPeople == 0 ? FullSpeed : 0)) / (float)FullSpeed;

    private static bool HasProfession(MakingItemInfo recipe, IWorkLeader? leader) =>
        recipe.lifeProfessionId <= 0 || leader?.GetProduceProfessionId(recipe.lifeProfessionId) >= recipe.lifeProfessionId;

    private static bool HasDone(MakingItemInfo recipe, IWorkLeader? leader) => recipe.eventTypeGroup > 0 && leader?.HasDone(recipe.eventTypeGroup) == true;
}
