using System.Diagnostics;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Platform;

public sealed class StoredSettingsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    private string File => Path.Combine(folder, "settings.json");

    [Fact]
    public void Every_kind_of_value_outlasts_the_run()
    {
        var settings = new StoredSettings(File);
        settings.SetInt("year", 12);
        settings.SetFloat("zoom", 1);
        settings.SetString("name", "林<清>\n月");
        settings.SetInt("gone", 1);
        settings.DeleteKey("gone");
        settings.Save();

        var read = new StoredSettings(File);
        Assert.Equal((12, 1f, "林<清>\n月", false), (read.GetInt("year"), read.GetFloat("zoom"), read.GetString("name"), read.HasKey("gone")));
        Assert.Equal(5, read.GetInt("name", 5));
        Assert.Equal([File], Directory.GetFiles(folder));
    }

    [Theory]
    [InlineData("{ \"Numbers\": { \"a\"")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("")]
    public void A_damaged_file_is_kept_aside_and_the_game_goes_on(string text)
    {
        System.IO.File.WriteAllText(File, text);

        var settings = new StoredSettings(File);

        Assert.True(settings.WasDamaged);
        Assert.Equal(text, System.IO.File.ReadAllText(File + ".damaged"));
        settings.SetInt("a", 1);
        settings.Save();
        Assert.Equal(1, new StoredSettings(File).GetInt("a"));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("{ \"Numbers\": { \"a\"")]
    public void A_lost_file_costs_no_more_than_the_last_change(string? text)
    {
        var settings = new StoredSettings(File);
        settings.SetInt("merits", 7);
        settings.Save();
        settings.SetInt("merits", 8);
        settings.Save();
        System.IO.File.Delete(File);
        if (text is not null)
        {
            System.IO.File.WriteAllText(File, text);
        }

        var restored = new StoredSettings(File);
        Assert.Equal((7, true, true), (restored.GetInt("merits"), restored.WasDamaged, restored.WasRestored));
        restored.Save();
        Assert.False(new StoredSettings(File).WasDamaged);
    }

    [Fact]
    public void A_file_that_cannot_be_read_now_is_not_written_over()
    {
        var settings = new StoredSettings(File);
        settings.SetInt("merits", 7);
        settings.Save();
        using (System.IO.File.Open(File, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            settings = new StoredSettings(File);
        }

        settings.SetInt("merits", 0);
        settings.Save();
        Assert.Equal((true, false), (settings.IsUnreadable, settings.WasDamaged));
        Assert.Equal(7, new StoredSettings(File).GetInt("merits"));
    }

    [Fact]
    public void What_cannot_be_written_now_is_written_later()
    {
        var settings = new StoredSettings(File);
        settings.SetInt("merits", 7);
        settings.Save();
        var inTheWay = Directory.CreateDirectory(File + ".tmp");
        settings.SetInt("merits", 8);
        settings.Save();
        Assert.True(settings.IsBehind);
        Assert.Equal(7, new StoredSettings(File).GetInt("merits"));

        // A disk is not asked in every frame, but at once when it matters.
        inTheWay.Delete();
        settings.SaveInFrame();
        Assert.True(settings.IsBehind);
        settings.Save();

        Assert.False(settings.IsBehind);
        Assert.Equal(8, new StoredSettings(File).GetInt("merits"));
    }

    [Fact]
    public void What_changes_in_every_frame_is_written_once_a_second()
    {
        const int Frames = 50;
        var settings = new StoredSettings(File);
        var start = Stopwatch.GetTimestamp();
        var writes = 0;
        for (var i = 1; i <= Frames; i++)
        {
            settings.SetInt("volume", i);
            settings.SaveInFrame();
            writes += new StoredSettings(File).GetInt("volume") == i ? 1 : 0;
        }

        Assert.InRange(writes, 1, 1 + (int)Stopwatch.GetElapsedTime(start).TotalSeconds);
        settings.Save();
        Assert.Equal(Frames, new StoredSettings(File).GetInt("volume"));
    }

    [Fact]
    public void A_folder_that_vanished_is_made_and_filled_again()
    {
        var settings = new StoredSettings(File);
        settings.SetInt("merits", 7);
        settings.Save();
        Directory.Delete(folder, recursive: true);

        settings.Save();

        Assert.Equal(7, new StoredSettings(File).GetInt("merits"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
