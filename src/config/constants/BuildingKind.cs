/*
 * Numbers the kinds of buildings and converts between a kind, a level and the id of a BuildingInfo
 * row. An id packs both numbers, so Of and LevelOf take apart what FirstLevel puts together. A
 * level has to stay below 1000, or it would spill into the kind.
 */
namespace Cangming.Config;

/// <summary>The kinds of buildings. A row of <see cref="BuildingInfo"/> is numbered kind × 1000 + level.</summary>
public static class BuildingKind
{
    public const int Herbary = 1;
    public const int QuenchingPool = 2;
    public const int Canal = 3;
    public const int PaperMill = 4;
    public const int ElixirRoom = 5;
    public const int Forge = 6;
    public const int Field = 7;
    public const int TalismanRoom = 8;
    public const int FormationStage = 9;
    public const int Mine = 10;
    public const int Warehouse = 11;
    public const int Pasture = 12;
    public const int Forest = 13;
    public const int SecretPlace = 14;
    public const int Fountain = 15;
    public const int Observatory = 16;
    public const int Market = 17;
    public const int Spring = 18; // of the island's reiki
    public const int Scriptures = 19;
    public const int QuietRoom = 20;
    public const int MeritHall = 21;
    /// <summary>
    /// Same number as GSConstants.EAST_BuildWorkLife, as Rebirth matches EAST_BuildWorkReborn: a
    /// person's building work is stored as the kind, so kinds must stay within 1 to 99.
    /// </summary>
    public const int Retreat = 22;
    public const int Orchard = 23;
    public const int Rebirth = 24;
    public const int PetGarden = 25;
    public const int Brewery = 26;
    public const int SaltFlat = 27;
    public const int SeaAltar = 28;
    public const int Dormitory = 32;
    public const int HotBath = 33;
    public const int AncestralHall = 34;
    public const int IslandWard = 35;
    public const int DrillGround = 36;

    private const int Levels = 1000;

    /// <summary>
    /// Integer division drops the level: 32005 gives 32, and LevelOf gives 5.
    /// </summary>
    public static int Of(int id) => id / Levels;

    public static int LevelOf(int id) => id % Levels;

    /// <summary>The row of a kind's first level.</summary>
    public static int FirstLevel(int kind) => kind * Levels + 1;
}
