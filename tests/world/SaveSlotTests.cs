namespace Cangming.World.Tests;

public sealed class SaveSlotTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("slot").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>What lies in the folder when the game is killed in the middle of a save, from its first step to its last.</summary>
    [Theory]
    [InlineData("old", "stable0.data=old volatile0.data=old stable0.data.tmp=ne")]
    [InlineData("old", "stable0.data=old volatile0.data=old stable0.data.tmp=new volatile0.data.tmp=n")]
    [InlineData("old", "stable0.data=old volatile0.data=old stable0.data.new=new volatile0.data.tmp=new")]
    [InlineData("new", "stable0.data=old volatile0.data=old stable0.data.new=new volatile0.data.new=new")]
    [InlineData("new", "stable0.data=new volatile0.data=old volatile0.data.new=new")]
    public void A_killed_save_leaves_the_old_state_or_the_new_one(string expected, string files)
    {
        foreach (var file in files.Split(' '))
        {
            File.WriteAllText(Path.Combine(folder, file.Split('=')[0]), file.Split('=')[1]);
        }

        Assert.Equal((expected, expected), Read());

        // The next save takes up nothing of what was left.
        Save(null, "next");
        Assert.Equal((expected, "next"), Read());
    }

    [Fact]
    public void A_new_world_takes_the_whole_slot()
    {
        File.WriteAllText(Path.Combine(folder, "volatile0.data"), "old");
        Assert.False(new SaveSlot(folder, 0).HasStable);

        Save("new", "new");

        Assert.Equal(("new", "new"), Read());
        GSWorld.ClearSaveData(folder, 0);
        Assert.Empty(Directory.GetFiles(folder));
    }

    private void Save(string? stable, string changing)
    {
        var slot = new SaveSlot(folder, 0);
        if (stable != null)
        {
            slot.PrepareStable(CodingHelper.utf8NoBom.GetBytes(stable));
        }

        slot.PrepareVolatile(CodingHelper.utf8NoBom.GetBytes(changing));
        slot.Commit();
    }

    private (string Stable, string Volatile) Read()
    {
        var slot = new SaveSlot(folder, 0);
        return (CodingHelper.utf8NoBom.GetString(slot.ReadStable()), CodingHelper.utf8NoBom.GetString(slot.ReadVolatile()));
    }
}
