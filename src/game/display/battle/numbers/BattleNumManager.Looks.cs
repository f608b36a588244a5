/*
 * Holds the sprites, spacing and motion for each kind of number or hint, which the other methods
 * of the class read when they add a row. Glyph looks up a sprite in the "numbers" atlas, DigitsOf
 * and HintsOf group them, and Rising builds a motion from the shared curves, varying just the
 * scale. The properties can be replaced at run time: later rows take the new look, while those in
 * the air keep the motion they were given.
 */
using Avalonia;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

/// <summary>How each kind of number looks and moves.</summary>
partial class BattleNumManager
{
    public sealed record BattleNumberConfig(BattleNumMotion? motion, Sprite?[] sprites, double numFontSpace);

    public sealed record BattleHintConfig(Sprite? parry, Sprite? miss, Sprite? magicMiss, Sprite? poisonMiss, Sprite? absorb, Sprite? immunity);

    public sealed record BattleExpConfig(Sprite? expSprite, BattleNumMotion? motion, Sprite?[] numSprites, double numFontSpace);

    // The dark rims of neighbouring digits overlap.
    private const double DigitSpace = -3;

    /// <summary>
    /// Climbs fast at first: at 0.12 of its life a number has risen by 0.45 of 44, which is 19.8.
    /// </summary>
    private static readonly Curve slowing = new((0, 0), (0.12, 0.45), (0.35, 0.75), (1, 1));
    /// <summary>
    /// Overshoots before it rests: for Rising(1.3, 0.85) the scale is 1.3 - 0.45 * 1.08 = 0.814 at
    /// t 0.1, then 0.85 from 0.18 on.
    /// </summary>
    private static readonly Curve settling = new((0, 0), (0.1, 1.08), (0.18, 1));
    /// <summary>
    /// Opaque for 0.7 of the life, which is 0.665 s of 0.95, then fades until the end.
    /// </summary>
    private static readonly Gradient fading = new((0.7, Colors.White), (1, Colors.Transparent));

    public BattleNumberConfig? enemyTakedDamageConfig { get; set; } = new(Rising(1.3, 0.85), DigitsOf("damage"), DigitSpace);

    public BattleNumberConfig? enemyTakedCritDamageConfig { get; set; } = new(Rising(2, 1.2), DigitsOf("crit"), DigitSpace);

    public BattleNumberConfig? friendTakedDamageConfig { get; set; } = new(Rising(1.3, 0.85), DigitsOf("own"), DigitSpace);

    public BattleNumberConfig? friendTakedCritDamageConfig { get; set; } = new(Rising(2, 1.2), DigitsOf("owncrit"), DigitSpace);

    public BattleNumberConfig? healNumberConfig { get; set; } = new(Rising(0.5, 0.8), DigitsOf("heal"), DigitSpace);

    public BattleHintConfig? friendHint { get; set; } = HintsOf("own-");

    public BattleHintConfig? enemyHint { get; set; } = HintsOf("");

    public BattleNumMotion hintMotion { get; set; } = Rising(1.2, 0.85);

    public BattleExpConfig? expNumberConfig { get; set; } = new(Glyph("exp"), Rising(0.5, 0.75), DigitsOf("exp"), DigitSpace);

    private static BattleNumMotion Rising(double fromScale, double toScale) => new()
    {
        lifeTime = 0.95,
        randomOffset = new Vector(10, 0),
        toPosition = new Vector(0, 44),
        yCurve = slowing,
        fromScale = fromScale,
        toScale = toScale,
        scaleCurve = settling,
        color = fading,
    };

    /// <summary>
    /// The index in the array is the digit itself, as Add relies on; a null sprite is skipped
    /// there.
    /// </summary>
    private static Sprite?[] DigitsOf(string set) => [.. Enumerable.Range(0, Digits).Select(digit => Glyph($"{set}-{digit}"))];

    private static BattleHintConfig HintsOf(string side) => new(
        Glyph(side + "parry"), Glyph(side + "miss"), Glyph(side + "magicmiss"), Glyph(side + "poisonmiss"), Glyph(side + "absorb"), Glyph(side + "immunity"));

    private static Sprite? Glyph(string name) => SpriteAtlasMgr.InitInstance().GetSprite("numbers", name);
}
