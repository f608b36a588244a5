namespace Cangming.Sim;

/// <summary>A founder as a player might make one.</summary>
static class Founder
{
    public static CreateRoleData Draw(byte difficulty)
    {
        RandomSource random = Roll.GetRandom();
        int sex = random.Next(1, 3);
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
