/*
 * Fills a CreateRoleData for a new game, with fixed values in Make and with random ones in Draw.
 */
namespace Cangming.Player;

/// <summary>Founders as a player might make them.</summary>
public static class Founder
{
    /// <summary>Always the same one.</summary>
    public static CreateRoleData Make(byte difficulty = 0) => new()
    {
        surname = "林",
        shortName = "清月",
        sex = GSConstants.ES_Woman,
        genealogy = "文明德泽永昌继世传家宝",
        difficultyLevel = difficulty,
    };

    /// <summary>
    /// Draws from the shared Roll source, so each call advances it.
    /// </summary>
    public static CreateRoleData Draw(byte difficulty)
    {
        var random = Roll.GetRandom();
        // The upper bound is exclusive, so this gives 1 or 2. Short name and face are drawn for
        // the same value.
        var sex = random.Next(1, 3);
        return new CreateRoleData
        {
            surname = ConfigDataTools.RandomSurname(random),
            shortName = ConfigDataTools.RandomShortName(random, sex),
            sex = sex,
            faceValue = FaceDataHelper.RandomFaceValue(0, (byte)sex),
            genealogy = ConfigDataTools.RandomGenealogy(random, 18),
            difficultyLevel = difficulty,
        };
    }
}
