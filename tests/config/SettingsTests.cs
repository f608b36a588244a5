/*
 * Checks how settings are changed by a whole file or one by one, and how the unlocked difficulty
 * is raised and stored. The settings live in one instance for the whole process, so Dispose loads
 * known values back after each test case, and the expected 20 for serverFps relies on that.
 */
using Cangming.Config;

namespace Cangming.Tests.Config;

public sealed class SettingsTests : IDisposable
{
    /// <summary>
    /// LoadConfig and Set write into this same instance, so the reference held here sees their
    /// changes.
    /// </summary>
    private readonly GAMECFG settings = GAMECFG.Instance;

    public void Dispose() => GAMECFG.LoadConfig("""{"serverFps":20,"playerProtectionTime":[30,30,30,30],"defaultUnlockDifficulty":0}""");

    [Fact]
    public void A_file_changes_what_it_names()
    {
        // An unknown name is skipped together with its nested value, and a setting the file
        // doesn't name keeps its value.
        GAMECFG.LoadConfig("""{"serverFps":30,"playerProtectionTime":[1,2,3,4],"unknown":{}}""");

        Assert.Equal(30, settings.serverFps);
        Assert.Equal([1, 2, 3, 4], settings.playerProtectionTime);
        Assert.Equal([0, 0, 10, 30], settings.npcAddExpSpeedAdd);
    }

    [Fact]
    public void A_broken_file_changes_nothing()
    {
        // serverFps is valid and comes before the broken column, yet it must stay 20: nothing is
        // applied until the whole file has been read.
        var fault = Assert.Throws<TableException>(() => GAMECFG.LoadConfig("""{"serverFps":30,"clientFps":"许多"}"""));

        Assert.StartsWith("GAMECFG.json, column clientFps:", fault.Message);
        Assert.Equal(20, settings.serverFps);
    }

    /// <summary>
    /// A null answer means success. Instance is a member of the class but not a setting, so it is
    /// reported as not found. 99999999999 is a number but exceeds the int range, so it counts as a
    /// failed conversion.
    /// </summary>
    [Theory]
    [InlineData("serverFps", "30", null)]
    [InlineData("onePeriodTimeLength", "1.0", null)]
    [InlineData("enableDownloadABInBackground", "false", null)]
    [InlineData("Instance", "1", "未找到变量[Instance]")]
    [InlineData("fps", "1", "未找到变量[fps]")]
    [InlineData("serverFps", "三十", "转换错误[serverFps]->[三十]")]
    [InlineData("serverFps", "99999999999", "转换错误[serverFps]->[99999999999]")]
    [InlineData("fightPosX1", "1", "转换错误[fightPosX1]->[1]")]
    public void One_setting_is_changed_or_the_reason_told(string name, string value, string? answer)
    {
        Assert.Equal(answer, GAMECFG.Set(name, value));
        // Only the first case changes serverFps; a refused value has to leave it at 20.
        Assert.Equal(answer is null && name == "serverFps" ? 30 : 20, settings.serverFps);
    }

    [Fact]
    public void The_difficulty_rises_and_is_stored_once()
    {
        // The store says 1 and the settings say 2; the larger of the two is the starting
        // difficulty.
        var store = new CountingStore();
        store.SetInt(DifficultyManager.SaveDifficultyKey, 1);
        settings.defaultUnlockDifficulty = 2;
        var difficulty = new DifficultyManager(store);
        Assert.Equal(2, difficulty.unlockDifficulty);

        // Finishing difficulty 1 would unlock 2, which is already open, so nothing changes and
        // TrySave has nothing to save.
        difficulty.UnlockNextDifficulty(1);
        difficulty.TrySave();
        Assert.Equal((2, 0), (difficulty.unlockDifficulty, store.Saves));

        // Finishing 3 unlocks 4. The first TrySave stores it, and the second finds no new change,
        // which keeps the count at one.
        difficulty.UnlockNextDifficulty(3);
        difficulty.TrySave();
        difficulty.TrySave();
        Assert.Equal((4, 1), (store.GetInt(DifficultyManager.SaveDifficultyKey), store.Saves));
    }

    /// <summary>
    /// Passes values on to a memory store but only counts calls to Save, so a test can tell a
    /// needed save from a repeated one.
    /// </summary>
    private sealed class CountingStore : ISettingsStore
    {
        private readonly MemorySettingsStore values = new();

        public int Saves { get; private set; }

        public int GetInt(string key, int defaultValue = 0) => values.GetInt(key, defaultValue);
        public void SetInt(string key, int value) => values.SetInt(key, value);
        public bool HasKey(string key) => values.HasKey(key);
        public void DeleteKey(string key) => values.DeleteKey(key);
        public void Save() => Saves++;
    }
}
