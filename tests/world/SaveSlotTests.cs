namespace Cangming.World.Tests;

public sealed class SaveSlotTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("slot").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>What lies in the folder when the game is killed in the middle of a save, from its first step to its last.</summary>
    [Theory]
    [InlineData("old", "older", "stable=old volatile=old stable.old=older volatile.old=older volatile.tmp=half")]
    [InlineData("old", "older", "stable=old volatile=old stable.old=older volatile.old=older volatile.tmp=new stable.tmp=half")]
    [InlineData("old", null, "stable=old volatile=old stable.old=old stable.tmp=new volatile.tmp=new")]
    [InlineData("old", null, "stable=old volatile=old stable.old=old stable.new=new volatile.tmp=new")]
    [InlineData("new", "old", "stable=old volatile=old stable.old=old stable.new=new volatile.new=new")]
    [InlineData("new", "old", "stable=new volatile=old stable.old=old volatile.new=new")]
    [InlineData("new", "old", "stable=new volatile.old=old stable.old=old volatile.new=new")]
    public void A_killed_save_leaves_the_old_state_or_the_new_one(string expected, string? previous, string files)
    {
        foreach (var file in files.Split(' '))
        {
            var (name, text) = (file.Split('=')[0], file.Split('=')[1]);
            SaveSeal.Write(Path.Combine(folder, name.Contains('.') ? name.Replace(".", "0.data.") : name + "0.data"), CodingHelper.utf8NoBom.GetBytes(text));
        }

        Assert.Equal((expected, expected), Read());
        Assert.Equal(previous != null, new SaveSlot(folder, 0, isPrevious: true).IsWhole);
        if (previous != null)
        {
            Assert.Equal((previous, previous), Read(isPrevious: true));
        }

        // The next save takes up nothing of what was left.
        Save(null, "next");
        Assert.Equal((expected, "next"), Read());
        Assert.Equal((expected, expected), Read(isPrevious: true));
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

    private (string Stable, string Volatile) Read(bool isPrevious = false)
    {
        var slot = new SaveSlot(folder, 0, isPrevious);
        return (CodingHelper.utf8NoBom.GetString(slot.ReadStable()), CodingHelper.utf8NoBom.GetString(slot.ReadVolatile()));
    }
}
