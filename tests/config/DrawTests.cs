/*
 * Fills static tables with short JSON texts through OneFile and checks what the random helpers
 * return from them. Results that allow just one answer are compared exactly. Chances are measured
 * through Draws, which repeats a draw 1000 times and counts the results, so a test can bound a
 * count by a range around its expected value.
 */
using Cangming.Config;

namespace Cangming.Tests.Config;

public sealed class DrawTests
{
    /// <summary>
    /// xUnit builds a new instance for each test, so the draws of one test don't shift those of
    /// another.
    /// </summary>
    private readonly RandomSource random = new(7);

    [Fact]
    public void Weights_decide_how_often_a_thing_is_drawn()
    {
        var selector = new WeightSelector();
        Assert.Equal(-1, selector.RandomSelectKey());
        // Key 6 has weight 0 and must never turn up. Keys 7 and 8 share the draws 1 to 3, so 7 is
        // expected about 250 times in 1000.
        selector.AddWeight(6, 0);
        selector.AddWeight(7, 1);
        selector.AddWeight(8, 3);

        var drawn = Draws(() => selector.Select(random));

        Assert.Equal([7, 8], drawn.Keys.Order());
        Assert.InRange(drawn[7], 200, 300);
    }

    [Fact]
    public void Without_weights_each_is_as_likely()
    {
        // When all weights are 0 the selector falls back to equal chances, about 500 draws for
        // each of the two.
        var drawn = Draws(() => WeightSelector.Of(["甲", "乙"], _ => 0).Select(random)!);

        Assert.InRange(drawn["甲"], 430, 570);
    }

    [Fact]
    public void Generation_characters_are_different_and_never_more_than_there_are()
    {
        // 文 counts once although two rows hold it, the empty name adds nothing, and 武 doesn't
        // appear. Three characters remain, so asking for 18 gives three.
        SecondName.LoadConfigs(new OneFile("""{"data":[{"name":"文武"},{"name":"文"},{"name":""},{"name":"德"},{"name":"永"}]}"""));

        Assert.Equal("德文永", string.Concat(ConfigDataTools.RandomGenealogy(random, 18).Order()));
        Assert.Equal(2, ConfigDataTools.RandomGenealogy(random, 2).Length);
    }

    [Fact]
    public void Names_fit_the_sex()
    {
        SurName.LoadConfigs(new OneFile("""{"data":[{"surName":"李"}]}"""));
        MaleName.LoadConfigs(new OneFile("""{"data":[{"name":"刚"}]}"""));
        FemaleName.LoadConfigs(new OneFile("""{"data":[{"name":"兰"}]}"""));

        Assert.Equal("李刚", ConfigDataTools.RandomFullName(random, GSConstants.ES_Man));
        Assert.Equal("李兰", ConfigDataTools.RandomFullName(random, GSConstants.ES_Woman));
        // Sex 0 draws from both tables, so both given names turn up.
        Assert.Equal(2, Draws(() => ConfigDataTools.RandomShortName(random, 0)).Count);

        MaleName.LoadConfigs(new OneFile(null));
        Assert.Equal("", ConfigDataTools.RandomShortName(random, GSConstants.ES_Man));
    }

    [Fact]
    public void A_face_holds_a_fitting_picture_for_each_part()
    {
        // Each part takes one byte of the value, at bit partId * 8: resId 17 gives 0x11 in the
        // lowest byte, 255 gives 0xFF at bit 48. Row 1 fits up to score 9, row 2 fits women alone,
        // row 3 leaves its byte 0 because 300 exceeds a byte, and row 4 has no weight.
        HeaderImage.LoadConfigs(new OneFile("""
            {"data":[
            {"id":1,"partId":0,"maxFaceScore":9,"resId":17,"weight":1},
            {"id":2,"partId":0,"maxFaceScore":99,"resId":18,"sex":2,"weight":1},
            {"id":3,"partId":2,"maxFaceScore":99,"resId":300,"weight":1},
            {"id":4,"partId":6,"maxFaceScore":99,"resId":5,"weight":0},
            {"id":5,"partId":6,"maxFaceScore":99,"resId":255,"weight":4}]}
            """));

        Assert.Equal(0x00FF_0000_0000_0011, FaceDataHelper.RandomFaceValue(9, GSConstants.ES_Man));
        Assert.Equal(0x00FF_0000_0000_0000, FaceDataHelper.RandomFaceValue(10, GSConstants.ES_Man));
        Assert.Equal(0x00FF_0000_0000_0012, FaceDataHelper.RandomFaceValue(10, GSConstants.ES_Woman));
    }

    [Fact]
    public void Monsters_come_by_their_chances()
    {
        // Chances are parts of 10000: 2000 gives one monster in about 200 of 1000 draws, 4000
        // gives two in about 400, and the rest give none.
        var group = new MonsterGroup { pro1 = 2000, monsterId1 = [1], pro5 = 4000, monsterId5 = [5, 5] };

        var drawn = Draws(() => group.DrawMonsters(random).Length);

        Assert.InRange(drawn[0], 340, 460);
        Assert.InRange(drawn[1], 150, 250);
        Assert.InRange(drawn[2], 340, 460);
    }

    /// <summary>
    /// A result that never came up has no key, so looking it up throws and fails the test.
    /// </summary>
    private static Dictionary<T, int> Draws<T>(Func<T> draw) where T : notnull =>
        Enumerable.Range(0, 1000).Select(_ => draw()).CountBy(drawn => drawn).ToDictionary();
}
