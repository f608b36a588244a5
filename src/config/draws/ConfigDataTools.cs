namespace Cangming.Config;

/// <summary>Draws of names, and of order.</summary>
public static class ConfigDataTools
{
    public static string RandomSurname(RandomSource random) => SurName.Draw(random)?.surName ?? "";

    /// <summary>A given name; for neither sex one of either.</summary>
    public static string RandomShortName(RandomSource random, int sex)
    {
        var woman = sex == GSConstants.ES_Woman || (sex != GSConstants.ES_Man && random.Next(100) < 50);
        return (woman ? FemaleName.Draw(random)?.name : MaleName.Draw(random)?.name) ?? "";
    }

    public static string RandomFullName(RandomSource random, int sex) => RandomSurname(random) + RandomShortName(random, sex);

    /// <summary>So many different generation characters, or all there are.</summary>
    public static string RandomGenealogy(RandomSource random, int len)
    {
        var characters = SecondName.configs.Where(row => row.name != "").Select(row => row.name[0]).ToList();
        RandomReorderList(random, characters);
        return string.Concat(characters.Distinct().Take(len));
    }

    public static void RandomReorderList<T>(RandomSource random, List<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var j = random.Next(i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>Which of several chances out of 10000 hits, by one draw for all; −1 for none.</summary>
    public static int SelectByChance(RandomSource random, params ReadOnlySpan<int> chances)
    {
        var rest = random.Next(10000);
        for (var i = 0; i < chances.Length; i++)
        {
            rest -= chances[i];
            if (rest < 0)
            {
                return i;
            }
        }
        return -1;
    }
}
