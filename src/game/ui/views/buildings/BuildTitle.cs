namespace Cangming.Game.UI.Views;

/// <summary>The kind of a building, and what it is called at its level.</summary>
public static class BuildTitle
{
    public static string Of(BuildingInfo row) => row.name == row.teamName ? row.name : $"{row.teamName} · {row.name}";
}
