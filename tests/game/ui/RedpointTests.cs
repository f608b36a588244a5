using Avalonia.Headless.XUnit;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

public class RedpointTests
{
    [Theory]
    [InlineData("A.B.C", "A", true)]
    [InlineData("A.B.C", "A.B.C", true)]
    [InlineData("A.BC", "A.B", false)]
    [InlineData("A.B", "A.B.C", false)]
    [InlineData("A.", "A", false)]
    [InlineData("A", "a", false)]
    [InlineData(".A", "", false)]
    [InlineData("", "", false)]
    public void A_key_lights_the_way_to_it(string opened, string key, bool isLit)
    {
        var system = new RedpointSystem();
        system.EnableRedpoint(opened);
        Assert.Equal(isLit, system.IsRedpointOpen(key));
    }

    [AvaloniaFact]
    public void A_marker_follows_its_key_while_it_is_in_the_interface()
    {
        using var family = new TestFamily();
        var (root, marker) = (GameUI.Instance!, new Redpoint { key = "A" });
        root.OpenRedpoint("A.B");
        root.viewRoot.Children.Add(marker);
        root.CloseRedpoint("A");
        Assert.True(marker.IsVisible);

        marker.ChangeKey("C");
        Assert.False(marker.IsVisible);
        root.OpenRedpoint("C");
        Assert.True(marker.IsVisible);

        root.viewRoot.Children.Remove(marker);
        Assert.False(root.redpointSystem.RemoveRedpoint(marker));
    }
}
