/*
 * Turns layer names into numbers and one-bit masks: a name's place in one list is its number, and
 * Init copies both into public fields. NameToLayer works without Init.
 */
namespace Cangming.Game.Client;

/// <summary>The numbers of <see cref="Node.HitLayer"/>, each with the mask that finds it alone. All are 0 before <see cref="Init"/>.</summary>
public static class LayerHelper
{
    /// <summary>
    /// The order is the numbering: an entry put in the middle moves the number and mask of all
    /// after it.
    /// </summary>
    private static readonly string[] names =
        ["Default", "TransparentFX", "Ground", "Unit", "Player", "OtherPlayer", "UI", "RoundBattleUnit", "RoundBattleFX"];

    public static int fxLayerValue, fxLayerMask;
    public static int groundLayerValue, groundLayerMask;
    public static int unitLayerValue, unitLayerMask;
    public static int playerLayerValue, playerLayerMask;
    public static int otherPlayerLayerValue, otherPlayerLayerMask;
    public static int uiLayerValue, uiLayerMask;
    public static int roundBattleUnitLayerValue, roundBattleUnitLayerMask;
    public static int roundBattleFXLayerValue, roundBattleFXLayerMask;

    /// <summary>-1 for a name that no layer has.</summary>
    public static int NameToLayer(string name) => Array.IndexOf(names, name);

    public static void Init()
    {
        (fxLayerValue, fxLayerMask) = Resolve("TransparentFX");
        (groundLayerValue, groundLayerMask) = Resolve("Ground");
        (unitLayerValue, unitLayerMask) = Resolve("Unit");
        (playerLayerValue, playerLayerMask) = Resolve("Player");
        (otherPlayerLayerValue, otherPlayerLayerMask) = Resolve("OtherPlayer");
        (uiLayerValue, uiLayerMask) = Resolve("UI");
        (roundBattleUnitLayerValue, roundBattleUnitLayerMask) = Resolve("RoundBattleUnit");
        (roundBattleFXLayerValue, roundBattleFXLayerMask) = Resolve("RoundBattleFX");
    }

    /// <summary>
    /// Ground is at index 2, so it gives (2, 4). An unlisted name, or one in another case, would
    /// give -1, and 1 &lt;&lt; -1 is the sign bit alone, so Init must pass listed names.
    /// </summary>
    private static (int Value, int Mask) Resolve(string name) => (NameToLayer(name), 1 << NameToLayer(name));
}
