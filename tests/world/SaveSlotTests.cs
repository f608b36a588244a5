namespace Cangming.World.Tests;

public sealed class SaveSlotTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("slot").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>What lies in the folder when the game is killed in the middle of a save, from its first step to its last.</summary>
    [Theory]
    [InlineData("old", "older", "stable=old volatile=old stable.old=older volatile.old=older volatile.tmp=half")]
    [InlineData("old", "older", "stable=old volatile=old stable.old=older volatile.old=older volatile.tmp=new stable.new=half")]
    [InlineData("old", null, "stable=old volatile=old volatile.tmp=new stable.new=new")]
    [InlineData("new", "old", "stable=old volatile=old stable.old=older volatile.old=older volatile.new=new stable.new=new")]
    [InlineData("new", "old", "stable=old volatile=old stable.old=half volatile.old=older volatile.new=new stable.new=new")]
    [InlineData("new", "old", "stable=old stable.old=old volatile.old=old volatile.new=new stable.new=new")]
    [InlineData("new", "old", "stable=new stable.old=old volatile.old=old volatile.new=new")]
    public void A_killed_save_leaves_the_old_state_or_the_new_one(string expected, string? previous, string files)
    {
        var saves = new[] { "older", "old", "new", "next" }.ToDictionary(static it => it, Save);
        Directory.GetFiles(folder).ToList().ForEach(File.Delete);
        foreach (var file in files.Split(' '))
        {
            var (name, save) = (file.Split('=')[0], file.Split('=')[1]);
            var path = Path.Combine(folder, name.Contains('.') ? name.Replace(".", "0.data.") : name + "0.data");
            var (stable, changing) = saves[save == "half" ? "new" : save];
            var bytes = name[0] == 's' ? stable : changing!;
            SaveSeal.Write(path, bytes);
            if (save == "half")
            {
                File.WriteAllBytes(path, bytes[..(bytes.Length / 2)]);
            }
        }

        var slot = new SaveSlot(folder, 0);
        AssertHolds(expected);
        AssertHolds(previous, isPrevious: true);

        // The next save takes up nothing of what was left.
        slot.Write(saves["next"].Stable, saves["next"].Volatile!);
        AssertHolds("next");
        AssertHolds(expected, isPrevious: true);

        void AssertHolds(string? save, bool isPrevious = false)
        {
            var held = slot.Read(isPrevious);
            Assert.Equal(save == null ? null : saves[save].Stable, held?.Stable);
            Assert.Equal(save == null ? null : saves[save].Volatile, held?.Volatile);
        }
    }

    private SaveSlot.Save Save(string name)
    {
        var world = TestWorld.Create();
        world.GetIsland(1)!.ChangeName(name);
        Assert.True(world.Save(Path.Combine(folder, name)));
        return new SaveSlot(Path.Combine(folder, name), 0).Read()!;
    }
}
