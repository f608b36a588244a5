/*
 * Builds a small game in memory, tables on one side and packed bundles on the other, and runs the
 * rules that compare the two. Findings makes the sound content, lets a case spoil its bundles or
 * replace the island's row, and returns what the rules say. Sound_content_passes shows that the
 * unspoilt content gives no finding, so that the single finding of each fault comes from what was
 * changed. Fonts, pictures and the island's description have tests with content of their own.
 */
using Cangming.Checker.Assets;
using Cangming.Config;

namespace Cangming.Checker.Tests;

/// <summary>Rules on packed content: a game of few things, each time with one fault.</summary>
public class PackedRuleTests
{
    /// <summary>
    /// Site 1 lies on free ground and site 3 on blocked ground, as the layout of 30 × 60 cells has
    /// them. The cases change this text with Replace, so its exact spelling matters: a Replace that
    /// finds nothing leaves the row sound.
    /// </summary>
    private const string Island =
        """{"id":1,"islandName":"云屿","width":10,"height":8,"buildingInitialId":[11001],"buildingConcealId":[14001],"resourceSite1":[992,464],"resourceSite3":[1248,464]}""";

    /// <summary>
    /// Each animation takes 1 second, which is within the 0.8 to 1.2 that act_attack must keep.
    /// </summary>
    private static readonly PackedModel fighter =
        new(["arm.png"], new[] { "act_idle", "act_run", "act_die", "act_attack" }.ToDictionary(name => name, _ => 1.0));

    private static readonly PackedModel effect = new([], new Dictionary<string, double> { ["act_effect"] = 1 }, Duration: 1, BindTargetTime: 1);

    [Fact]
    public void Sound_content_passes()
    {
        // The same four sets of rules serve the faults below; a set that is added there belongs
        // here too.
        foreach (var rules in new Action<Content, PackedContent>[] { BundleRules.Check, LayoutRules.Check, ModelRules.Check, SoundRules.Check })
        {
            Assert.Empty(Findings(rules, _ => { }));
        }
    }

    /// <summary>
    /// Exactly one finding is allowed, so a fault that upsets a second rule needs a row or a bundle
    /// that keeps the other rule content.
    /// </summary>
    [Theory, MemberData(nameof(Faults))]
    public void A_fault_is_told_once(string expected, Action<Content, PackedContent> rules, Action<Dictionary<string, PackedBundle>> spoil, string row = Island) =>
        Assert.Contains(expected, Assert.Single(Findings(rules, spoil, row)));

    /// <summary>
    /// Each entry holds the expected text, the rules to run, the change to the bundles and the
    /// island's row. Side effects are kept out: the layout of 20 × 60 cells is too small, so both
    /// sites are emptied lest they be told as well, and the sound with 22050 Hz has only 100
    /// samples, so that it isn't also too long.
    /// </summary>
    public static TheoryData<string, Action<Content, PackedContent>, Action<Dictionary<string, PackedBundle>>, string> Faults => new()
    {
        { "QuestTmpl.json: line 2, 1, openTheUi \"BagView\": the game has no such view", BundleRules.Check, Without("ui/bagview"), Island },
        { "dynamicRes 7: there is no building/7", BundleRules.Check, _ => { }, Island.Replace("\"width\"", "\"dynamicRes\":7,\"width\"") },
        { "staticRes (left out): needs a layout, but islands/0.json is missing or can't be read", LayoutRules.Check, Without("tilemapdata/0"), Island },
        { "its layout is damaged", LayoutRules.Check, all => all["tilemapdata/0"].Files["0"] = [1, 2, 3], Island },
        { "larger than the window, 1280 × 720, and at most 32767, not 1280 × 960", LayoutRules.Check, all => all["tilemapdata/0"].Files["0"] = Layout(20, 60), Island.Replace("[992,464]", "[]").Replace("[1248,464]", "[]") },
        { "the cell 1, 20 must be blocked, or a building of 3 × 3 cells reaches over the edge", LayoutRules.Check, all => all["tilemapdata/0"].Files["0"] = Layout(30, 60, (1, 20)), Island },
        { "resourceSite1 [1000,464]: 1000, 464 is no centre of 3 × 3 cells", LayoutRules.Check, _ => { }, Island.Replace("992", "1000") },
        { "resourceSite1 [1280,448]: 1280, 448 must lie on free cells", LayoutRules.Check, _ => { }, Island.Replace("[992,464]", "[1280,448]").Replace("[1248,464]", "[]") },
        { "resourceSite3 [992,464]: 992, 464 must lie on blocked cells, as its building is hidden", LayoutRules.Check, _ => { }, Island.Replace("[992,464]", "[]").Replace("1248", "992") },
        { "resourceSite1 [992,464,1024,480]: buildings of 3 × 3 cells at 1024, 480 and at 992, 464 overlap", LayoutRules.Check, _ => { }, Island.Replace("[992,464]", "[992,464,1024,480]") },
        { "resourceSite3 [64,32]: a building of 3 × 3 cells at 64, 32 reaches over the edge", LayoutRules.Check, _ => { }, Island.Replace("[1248,464]", "[64,32]") },
        { "must have the animation act_attack", ModelRules.Check, Change("units/1", model => model with { Animations = fighter.Animations.Take(3).ToDictionary() }), Island },
        { "must take 0.8 to 1.2 seconds for act_attack, not 2", ModelRules.Check, Change("units/1", model => model with { Animations = new Dictionary<string, double>(fighter.Animations) { ["act_attack"] = 2 } }), Island },
        { "units/1 has a part that shows leg.png, which is not there", ModelRules.Check, Change("units/1", model => model with { Pictures = ["leg.png"] }), Island },
        { "skillEffect 5: the effect effects/5 must have a duration and a bindTargetTime above 0", ModelRules.Check, Change("effects/5", model => model with { Duration = 0 }), Island },
        { "skillEffect 5: has no figure in art/effects", ModelRules.Check, Without("effects/5"), Island },
        { "button: has no sound", SoundRules.Check, Without("audio/button"), Island },
        { "view_open: must be shorter than 0.5 s, not 2 s", SoundRules.Check, Sound("view_open", new PackedSound(48000, 1, 96000)), Island },
        { "view_open: must have 44100 or 48000 Hz and one or two channels, not 22050 Hz and 1", SoundRules.Check, Sound("view_open", new PackedSound(22050, 1, 100)), Island },
        { "music_island: must be exactly as long as music_sea, 90 s, not 89 s", SoundRules.Check, Sound("music_island", new PackedSound(48000, 2, 89 * 48000)), Island },
    };

    [Fact]
    public void The_font_must_have_every_character_that_is_shown()
    {
        var content = SmallContent.Of(("ItemTmpl", """{"id":100001,"name":"剑⏸"}"""), ("texts/textConfig.txt", "OK:好\nCancel:⏸"), ("texts/textFilter.txt", "⏸"));
        FontRules.Check(content, new PackedContent(new Dictionary<string, PackedBundle>()) { HasGlyph = rune => rune.Value != '⏸' });
        Assert.Equal(["tables/ItemTmpl.json 2", "texts/textConfig.txt 2"], content.Findings.Select(finding => $"{finding.File} {finding.Line}"));
    }

    [Fact]
    public void Tables_and_the_island_s_description_must_agree_on_its_sites()
    {
        // Table and description differ only in the height of the centre, 464 against 480. Size and
        // layout agree, at 30 × 60 cells, so that this is the only finding.
        var content = SmallContent.Of(
            ("IslandTmpl", """{"id":1,"resourceSite1":[992,464]}"""),
            ("islands/0.json", """{"staticRes":0,"columns":30,"rows":60,"land":[],"blocked":[],"sites":[{"site":1,"cell":[15,29],"footprint":[1,1],"centre":[992,480]}]}"""));
        LayoutRules.Check(content, new PackedContent(new Dictionary<string, PackedBundle> { ["tilemapdata/0"] = new() { Files = { ["0"] = Layout(30, 60) } } }));
        Assert.Contains("resourceSite1 [992,464]: must be the centres that islands/0.json gives", Assert.Single(content.Findings).ToString());
    }

    /// <summary>
    /// A width of 0 stands for no picture at all; otherwise the picture exists, but 128 × 64 is
    /// only half as high as it must be.
    /// </summary>
    [Theory]
    [InlineData("ItemTmpl.json: line 2, 100001 剑, iconId 7: has no picture in art/icons/item", 0, 0)]
    [InlineData("iconId 7: the picture icons/item/7 must be 128 × 128 pixels, not 128 × 64", 128, 64)]
    public void A_picture_must_be_there_and_fit(string expected, int width, int height)
    {
        var pictures = width > 0 ? new Dictionary<string, PackedPicture> { ["7"] = new(width, height) } : [];
        var content = SmallContent.Of(("ItemTmpl", """{"id":100001,"name":"剑","iconId":7}"""));
        PictureRules.Check(content, new PackedContent(new Dictionary<string, PackedBundle> { ["icons_atlas_item"] = new() { Pictures = pictures } }));
        // Findings on art/README.md are left out, as they aren't about this picture; of the rest
        // there must be exactly one.
        Assert.Contains(expected, Assert.Single(content.Findings.Where(finding => finding.File != "art/README.md").Select(finding => $"{finding.File}: {finding}")));
    }

    private static string[] Findings(Action<Content, PackedContent> rules, Action<Dictionary<string, PackedBundle>> spoil, string row = Island)
    {
        // Made anew on each call, because spoil changes the dictionary and the bundles in it;
        // shared ones would carry a fault into the next case.
        var bundles = new Dictionary<string, PackedBundle>
        {
            ["ui/bagview"] = new(),
            ["tilemapdata/0"] = new() { Files = { ["0"] = Layout(30, 60) } },
            ["units/1"] = new() { Model = fighter, Pictures = { ["arm.png"] = new(8, 8) } },
            ["effects/5"] = new() { Model = effect },
        };
        // All music lasts 90 seconds, 90 × 48000 samples, since music_island must be exactly as
        // long as music_sea.
        foreach (var sound in Sounds.Music)
        {
            bundles[sound.Bundle] = new() { Sounds = { [sound.Name] = new PackedSound(48000, 2, 90 * 48000) } };
        }

        // 4800 samples at 48000 Hz are 0.1 seconds, well below the 0.5 that view_open must stay
        // under.
        foreach (var sound in Sounds.Effects)
        {
            bundles[sound.Bundle] = new() { Sounds = { [sound.Name] = new PackedSound(48000, 1, 4800) } };
        }

        // Must come before the rules run, as they read these same bundles.
        spoil(bundles);
        // The tables tie the bundles together: the quest asks for ui/bagview, the skill for
        // act_attack and effects/5, and the two buildings of 3 × 3 cells belong to sites 1 and 3
        // of the island.
        return SmallContent.Findings(
            content => rules(content, new PackedContent(bundles)),
            ("IslandTmpl", row),
            ("BuildingInfo", """{"id":11001,"width":3,"height":3,"site":1},{"id":14001,"width":3,"height":3,"site":3}"""),
            ("QuestTmpl", """{"id":1,"openTheUi":"BagView"}"""),
            ("SkillActionTmpl", """{"id":1,"action":"act_attack","skillEffect":5}"""));
    }

    /// <summary>An island that is free in its left half.</summary>
    private static byte[] Layout(int columns, int rows, params (int Column, int Row)[] more)
    {
        // Cells start out blocked, and the loops free some. With 30 × 60 cells these are columns 4
        // to 16 and rows 8 to 51. A column is 64 pixels wide, so 992 falls into column 15, which
        // is free, and 1248 into column 19, which is blocked.
        var grid = new IslandGrid(columns, rows);
        for (var row = 8; row < rows - 8; row++)
        {
            for (var column = 4; column < columns / 2 + 2; column++)
            {
                grid[new(column, row)] = true;
            }
        }
        // Frees single cells on top of that, such as 1, 20 in the margin, which has to stay
        // blocked.
        foreach (var (column, row) in more)
        {
            grid[new(column, row)] = true;
        }

        return grid.Write();
    }

    /// <summary>
    /// Removing a name that isn't there does nothing, so a misspelt bundle shows up as a missing
    /// finding.
    /// </summary>
    private static Action<Dictionary<string, PackedBundle>> Without(string bundle) => all => all.Remove(bundle);

    /// <summary>
    /// Puts a changed copy in place of the model, because fighter and effect are shared by all
    /// cases and must stay as they are. The bundle must exist and have a model.
    /// </summary>
    private static Action<Dictionary<string, PackedBundle>> Change(string bundle, Func<PackedModel, PackedModel> change) =>
        all => all[bundle] = all[bundle] with { Model = change(all[bundle].Model!) };

    /// <summary>
    /// The length follows from samples and rate: 96000 at 48000 Hz are 2 seconds. The bundle must
    /// be there already, as only the sound in it is replaced.
    /// </summary>
    private static Action<Dictionary<string, PackedBundle>> Sound(string name, PackedSound sound) => all => all[$"audio/{name}"].Sounds[name] = sound;
}
