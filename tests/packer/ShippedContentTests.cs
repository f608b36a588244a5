namespace Cangming.Packer.Tests;

public class ShippedContentTests
{
    /// <summary>Pictures and views come one after the other; whatever is there fits.</summary>
    [Fact]
    public void What_the_game_shows_and_plays_is_sound()
    {
        var places = Places.Find();
        var findings = ContentChecker.Check(ContentChecker.Read(places.Content), PackedReader.Read(places.Bundles, places.Font));
        Assert.DoesNotContain(findings, finding => !finding.Rule.Contains("has no "));
    }
}
