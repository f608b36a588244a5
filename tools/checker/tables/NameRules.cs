/*
 * Checks that there are enough different names for the world, and that given names hold no refused
 * word, alone or behind a surname. Check loads the given names once for CheckGivenNames and
 * CheckRefusedWords, then counts the first characters of SecondName. The numbers of islands and
 * forces come from scene 1; without that row Check ends early, so a test that doesn't need the
 * scene belongs above that point.
 */
using System.Text;

namespace Cangming.Checker.Tables;

/// <summary>The tables from which people, islands and forces get their names.</summary>
static class NameRules
{
    private const int Generations = 18;
    private const int CornerIslands = 4;

    public static void Check(Content content)
    {
        // The row goes along as an object, because the names of two tables are later checked as
        // one list and a report needs the row.
        var male = content.Rows<MaleName>().Select(row => (row.name, (object)row)).ToList();
        var female = content.Rows<FemaleName>().Select(row => (row.name, (object)row)).ToList();
        CheckGivenNames<MaleName>(content, [.. male.Select(name => name.name)]);
        CheckGivenNames<FemaleName>(content, [.. female.Select(name => name.name)]);
        CheckRefusedWords(content, male.Concat(female));

        // Names that begin alike count once, so many rows may still be too few. Empty names must
        // go first, as they have no character at index 0.
        var characters = content.Rows<SecondName>().Where(row => row.name.Length > 0).Select(row => row.name[0]).Distinct().Count();
        if (content.TableOf<SecondName>().IsRead && characters < Generations)
        {
            content.Report<SecondName>($"the names must begin with at least {Generations} different characters, not {characters}, or creating a world never ends");
        }

        if (content.Find<SceneTmpl>(1) is not { } scene)
        {
            return;
        }

        CheckCount<IslandName>(content, content.Rows<IslandName>().Select(row => row.name), "islands",
            1 + CornerIslands + scene.createSmallNum + scene.createCentreNum + scene.createBigNum);
        CheckCount<FamilyName>(content, content.Rows<FamilyName>().Select(row => row.name), "forces", CornerIslands + scene.npcForcesNum);
    }

    private static void CheckCount<TRow>(Content content, IEnumerable<string> names, string what, int count)
    {
        var different = names.Distinct().Count();
        // A quarter more than the map needs must be there, rounded down: 25 islands give 25 * 5 /
        // 4 = 31, so 30 different names are too few and 31 pass.
        if (content.TableOf<TRow>().IsRead && different < count * 5 / 4)
        {
            content.Report<TRow>($"there must be clearly more names than the map has {what}, {count}; there are {different}");
        }
    }

    private static void CheckGivenNames<TRow>(Content content, string[] names)
    {
        // Without names there is no share to work out, and the division below would fail on 0.
        if (names.Length == 0)
        {
            return;
        }

        if (names.Length < 200)
        {
            content.Report<TRow>($"there must be several hundred names, not {names.Length}");
        }

        // The share is in whole percent, rounded down: of 200 names, 131 short ones give 65 and
        // pass, 132 give 66 and are reported.
        var share = names.Count(name => name.Length == 1) * 100 / names.Length;
        if (share is < 35 or > 65)
        {
            content.Report<TRow>($"about half of the names must have one character, not {share} %: only those show the family's generation");
        }
    }

    /// <summary>No surname and name together may hold a word that the game refuses in players' names.</summary>
    private static void CheckRefusedWords(Content content, IEnumerable<(string Name, object Row)> names)
    {
        // Without the file there are no bytes and no words, and nothing is refused. Empty lines
        // must be removed, as each name contains the empty word and would be reported.
        var words = Encoding.UTF8.GetString(content.Files.GetValueOrDefault("texts/textFilter.txt", []))
            .Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries);
        var surnames = content.Rows<SurName>().ToList();
        foreach (var surname in surnames)
        {
            if (words.FirstOrDefault(word => Has(surname.surName, word)) is { } word)
            {
                content.Report(surname, nameof(surname.surName), $"holds a refused word of textFilter.txt: {word}");
            }
        }
        // Surnames are tried only with a name that holds no refused word itself, so a name gets
        // one report at most.
        foreach (var (name, row) in names)
        {
            if (words.FirstOrDefault(word => Has(name, word)) is { } word)
            {
                content.Report(row, nameof(MaleName.name), $"holds a refused word of textFilter.txt: {word}");
            }
            else if (words.Select(refused => Completing(refused, name, surnames)).FirstOrDefault(surname => surname != null) is { } surname)
            {
                content.Report(row, nameof(MaleName.name), $"makes a refused word of textFilter.txt with the surname {surname.surName}");
            }
        }
    }

    private static bool Has(string name, string word) => name.Contains(word, StringComparison.Ordinal);

    /// <summary>The surname that ends as the word begins, where the name begins with the word's rest.</summary>
    private static SurName? Completing(string word, string name, List<SurName> surnames)
    {
        // Each cut leaves at least one character on both sides: for abc, a surname ending in a
        // with a name beginning with bc, then ab with c. A word of one character has no cut; Has
        // finds it in the surname or the name alone.
        for (var split = 1; split < word.Length; split++)
        {
            if (name.StartsWith(word[split..], StringComparison.Ordinal)
                && surnames.Find(surname => surname.surName.EndsWith(word[..split], StringComparison.Ordinal)) is { } surname)
            {
                return surname;
            }
        }
        return null;
    }
}
