using Cangming.Game.Client;
using tovu.CoreModule;

namespace Cangming.Game.Tests.Client;

public class MeritsManagerTests
{
    [Theory]
    [InlineData("kMeritsV-7", 1500, 1500)] // of this version: all
    [InlineData("kMeritsV-6", 1500, 1000)]
    [InlineData("kMeritsV-5", 30, 30)]
    [InlineData("kMeritsV-6", -3, 0)]
    [InlineData("kMeritsV-4", 30, 0)] // too old
    public void Merits_outlive_two_major_versions(string key, int stored, int expected)
    {
        var settings = new MemorySettingsStore();
        settings.SetInt(key, stored);

        Assert.Equal(expected, new MeritsManager(settings, 7).merits);
        Assert.Equal(expected, new MeritsManager(settings, 7).merits);
    }
}
