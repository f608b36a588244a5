namespace Cangming.World;

/// <summary>Who fights when their island is attacked, for the world and for the window.</summary>
public static class DefenceRules
{
    /// <summary>Neither those who are away nor those in retreat.</summary>
    public static bool Admits(int state) => state is not
        ((>= GSConstants.EAST_Explore and <= GSConstants.EAST_Dispatch) or GSConstants.EAST_BuildWorkLife);
}
