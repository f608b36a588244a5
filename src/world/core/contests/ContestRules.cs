namespace Cangming.World;

/// <summary>Who may fight in a contest, for the world and for the window.</summary>
public static class ContestRules
{
    public static bool Admits(ActivityTmpl row, int realm, int age, int state) =>
        row.minState <= realm && realm <= row.maxState && age <= row.maxAge && state != GSConstants.EAST_BuildWorkLife;
}
