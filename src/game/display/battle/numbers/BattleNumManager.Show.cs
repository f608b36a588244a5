/*
 * Offers a method for each kind of number or hint and picks the matching look. They go through
 * ShowNumber, ShowHint or ShowExpNumber, which turn the window point into the layer's own by
 * ToLayer and pass it to AddNumber, AddHint or AddExpNumber. Where ToLayer gives null, nothing is
 * shown or logged.
 */
using Avalonia;

namespace Cangming.Game.Display;

/// <summary>What can be shown, each at a point of the window.</summary>
partial class BattleNumManager
{
    public void ShowEnemyTakedDamage(int dmgNum, Point src_pos) => ShowNumber(enemyTakedDamageConfig, dmgNum, src_pos);

    /// <summary>
    /// The look is the one for critical damage that an enemy has taken.
    /// </summary>
    public void ShowCritDamageByEnemy(int dmgNum, Point src_pos) => ShowNumber(enemyTakedCritDamageConfig, dmgNum, src_pos);

    public void ShowFriendTakedDamage(int dmgNum, Point src_pos) => ShowNumber(friendTakedDamageConfig, dmgNum, src_pos);

    public void ShowCritDamageByFriend(int dmgNum, Point src_pos) => ShowNumber(friendTakedCritDamageConfig, dmgNum, src_pos);

    public void ShowHeal(int dmgNum, Point src_pos) => ShowNumber(healNumberConfig, dmgNum, src_pos);

    public void ShowFriendParryHint(Point src_pos) => ShowHint(friendHint?.parry, src_pos);

    public void ShowEnemyParryHint(Point src_pos) => ShowHint(enemyHint?.parry, src_pos);

    public void ShowFriendMissHint(Point src_pos) => ShowHint(friendHint?.miss, src_pos);

    public void ShowEnemyMissHint(Point src_pos) => ShowHint(enemyHint?.miss, src_pos);

    public void ShowFriendMagicMissHint(Point src_pos) => ShowHint(friendHint?.magicMiss, src_pos);

    public void ShowEnemyMagicMissHint(Point src_pos) => ShowHint(enemyHint?.magicMiss, src_pos);

    public void ShowFriendPoisonMissHint(Point src_pos) => ShowHint(friendHint?.poisonMiss, src_pos);

    public void ShowEnemyPoisonMissHint(Point src_pos) => ShowHint(enemyHint?.poisonMiss, src_pos);

    public void ShowFriendAbsorbHint(Point src_pos) => ShowHint(friendHint?.absorb, src_pos);

    public void ShowEnemyAbsorbHint(Point src_pos) => ShowHint(enemyHint?.absorb, src_pos);

    public void ShowFriendImmunityHint(Point src_pos) => ShowHint(friendHint?.immunity, src_pos);

    public void ShowEnemyImmunityHint(Point src_pos) => ShowHint(enemyHint?.immunity, src_pos);

    /// <summary>
    /// Passes no look, because AddExpNumber reads expNumberConfig itself.
    /// </summary>
    public void ShowExpNumber(int expNum, Point src_pos)
    {
        if (ToLayer(src_pos) is { } place)
        {
            AddExpNumber(expNum, place);
        }
    }

    private void ShowNumber(BattleNumberConfig? config, int number, Point src_pos)
    {
        if (ToLayer(src_pos) is { } place)
        {
            AddNumber(config, number, place);
        }
    }

    /// <summary>
    /// The sprite is null when a side has no hints or lacks this one; AddHint then adds nothing.
    /// </summary>
    private void ShowHint(Sprite? sprite, Point src_pos)
    {
        if (ToLayer(src_pos) is { } place)
        {
            AddHint(sprite, place);
        }
    }

    /// <summary>
    /// Null while canvas is unset, as before attaching and after detaching, or when no transform
    /// links window and layer. The y is flipped, since rows count it from the lower edge: in a
    /// layer 600 high, 150 from the top becomes 450.
    /// </summary>
    private Point? ToLayer(Point src_pos) => canvas?.TranslatePoint(src_pos, this) is { } point ? point.WithY(Bounds.Height - point.Y) : null;
}
