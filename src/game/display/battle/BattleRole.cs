namespace Cangming.Game.Display;

/// <summary>What a fighter has to do with the action that is being played.</summary>
public enum BattleRole
{
    None,
    Acting,
    Struck,
    Helped,
}
