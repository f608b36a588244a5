using Cangming.Player;

namespace Cangming.World.Tests;

public sealed class WorldSaveTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("worlds").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_world_of_a_hundred_years_comes_back_equal()
    {
        var world = TestWorld.Create();
        world.PlayYears(100);

        // People and things on the sea are written last to first, so the second way back restores their order.
        var first = SavedWorld.Of(world, folder);
        var loaded = GSWorld.Load(folder, 0)!;
        var second = SavedWorld.Of(loaded, folder);
        var third = SavedWorld.Of(GSWorld.Load(folder, 0)!, folder);

        Assert.Null(LoadComparison.FindDrift(world, loaded));
        Assert.Equal(world.uuid, loaded.uuid);
        Assert.Equal(first.Volatile.Length, second.Volatile.Length);
        first.AssertEqual(third);
    }

    [Fact]
    public void The_same_seed_gives_the_same_world_and_a_loaded_one_goes_on_the_same()
    {
        var first = Live(TestWorld.Create(7), isSavedMeanwhile: false);
        var second = Live(TestWorld.Create(7), isSavedMeanwhile: true);
        first.AssertEqual(second);

        var saved = Path.Combine(folder, "saved");
        Directory.Move(Path.Combine(folder, "live"), saved);
        LoadAndLive().AssertEqual(LoadAndLive());

        SavedWorld LoadAndLive()
        {
            Roll.Seed(3);
            return Live(GSWorld.Load(saved, 0)!, isSavedMeanwhile: false);
        }

        SavedWorld Live(GSWorld world, bool isSavedMeanwhile)
        {
            world.PlayYears(15);
            world.FinishEvents();
            if (isSavedMeanwhile)
            {
                Assert.True(world.Save(folder));
            }

            world.PlayYears(15);
            return SavedWorld.Of(world, Path.Combine(folder, "live"));
        }
    }

    [Theory]
    [InlineData("stable0.data")]
    [InlineData("volatile0.data")]
    public void A_damaged_file_is_refused_and_stays(string name)
    {
        Assert.True(TestWorld.Create().Save(folder));
        var file = Path.Combine(folder, name);
        var whole = File.ReadAllBytes(file);
        var random = new RandomSource(1);
        int[] cuts = [0, 1, 3, 40, whole.Length / 2, whole.Length - 21, whole.Length - 19, whole.Length - 1];
        foreach (var length in cuts)
        {
            Refuse(whole[..length]);
        }

        for (var i = 0; i < 200; i++)
        {
            byte[] flipped = [.. whole];
            flipped[random.Next(whole.Length)] ^= (byte)random.Next(1, 256);
            Refuse(flipped);
        }

        void Refuse(byte[] damaged)
        {
            File.WriteAllBytes(file, damaged);
            var e = Record.Exception(() => GSWorld.Load(folder, 0));
            Assert.True(e is InvalidDataException or SaveVersionException, $"{damaged.Length} of {whole.Length} bytes: {e}");
            Assert.StartsWith("存档", e.Message);
            Assert.Equal(damaged, File.ReadAllBytes(file));
        }
    }

    [Theory]
    [InlineData("stable0.data", 30, "存档S数据版本[30]不支持!")]
    [InlineData("volatile0.data", 30, "存档V数据版本[30]不支持!")]
    [InlineData("volatile0.data", 31, null)]
    public void Files_without_a_seal_are_read_from_version_31_on(string name, byte version, string? refusal)
    {
        const int SealSize = 20;
        Assert.True(TestWorld.Create().Save(folder));
        var file = Path.Combine(folder, name);
        var bytes = File.ReadAllBytes(file)[..^SealSize];
        bytes[1] = version;
        File.WriteAllBytes(file, bytes);

        var e = Record.Exception(() => GSWorld.Load(folder, 0));

        Assert.Equal(refusal, e?.Message);
        Assert.Equal(refusal != null, e is SaveVersionException);
    }

    [Theory]
    [InlineData(14, true)]
    [InlineData(15, false)]
    public void The_slot_tells_of_names_up_to_fourteen_characters(int length, bool isTold)
    {
        TestWorld.LoadTables();
        var founder = Founder.Make();
        founder.shortName = new('月', length - 1);
        Assert.True(GSWorld.Create(SceneTmpl.Find(1)!, 0, founder).Save(folder));
        Assert.Equal(isTold, GSWorld.LoadOnlySummaryData(folder, 0) != null);
    }

    [Fact]
    public void A_running_world_saves_while_its_slot_is_looked_at()
    {
        var world = TestWorld.Create();
        world.defaultSaveRecordDirPath = folder;
        Assert.True(world.Save(folder));
        world.StartUpdateThread();
        for (var i = 0; i < 100; i++)
        {
            Assert.True(world.SaveRecordSoon());
            Assert.StartsWith("角色:林清月", GSWorld.LoadOnlySummaryData(folder, 0));
            Assert.True(GSWorld.ExistedSaveData(folder, 0));
        }

        world.Destory();

        Assert.Empty(world.ErrorInfoQue);
        Assert.False(world.IsSavingRecord);
        Assert.Equal(world.actors.Count, GSWorld.Load(folder, 0)!.actors.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_save_holds_what_still_waited(bool isAsked)
    {
        var world = TestWorld.Create();
        world.defaultSaveRecordDirPath = folder;
        while (world.eventProc.IsEmpty)
        {
            world.eventProc.OnForcePassTime(world.playerForce!);
        }

        Assert.True(isAsked ? world.Save(folder) : world.SaveRecordSoon());
        world.WaitForSave();

        Assert.True(world.eventProc.IsEmpty);
        Assert.NotNull(GSWorld.Load(folder, 0));
    }

    [Fact]
    public void What_happens_because_of_a_save_in_the_background_repeats_with_the_seed()
    {
        Live().AssertEqual(Live());

        SavedWorld Live()
        {
            var world = TestWorld.Create(7);
            world.defaultSaveRecordDirPath = folder;
            for (var year = 0; year < 20; year++)
            {
                world.PassYears(1);
                Assert.True(world.SaveRecord());
                world.WaitForSave();
            }

            return SavedWorld.Of(world, Path.Combine(folder, "then"));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Behind_a_damaged_save_lies_the_one_before(bool isCut)
    {
        var world = TestWorld.Create();
        Assert.True(world.Save(folder));
        world.PlayYears(1);
        Assert.True(world.Save(folder));
        Damage("stable0.data");
        Assert.Equal(world.nowWorldTime, GSWorld.Load(folder, 0)!.nowWorldTime);
        Damage("volatile0.data");

        Assert.Throws<InvalidDataException>(() => GSWorld.Load(folder, 0));
        var before = GSWorld.Load(folder, 0, isPrevious: true)!;
        Assert.Equal(world.nowWorldTime - GSWorld.PeriodsOfYear, before.nowWorldTime);

        // The damaged save makes way for the next, and doesn't push out the one before.
        before.PlayYears(2);
        Assert.True(before.Save(folder));
        Assert.Equal(before.nowWorldTime, GSWorld.Load(folder, 0)!.nowWorldTime);
        Assert.Equal(world.nowWorldTime - GSWorld.PeriodsOfYear, GSWorld.Load(folder, 0, isPrevious: true)!.nowWorldTime);

        void Damage(string name)
        {
            var file = Path.Combine(folder, name);
            var bytes = File.ReadAllBytes(file);
            bytes[bytes.Length / 2] ^= 1;
            File.WriteAllBytes(file, isCut ? bytes[..^1] : bytes);
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("stable0.data")]
    [InlineData("volatile0.data")]
    public void What_vanishes_during_play_is_there_again_after_the_next_save(string name)
    {
        var world = TestWorld.Create();
        var saves = Path.Combine(folder, "saves");
        Assert.True(world.Save(saves));
        if (name.Length > 0)
        {
            File.Delete(Path.Combine(saves, name));
        }
        else
        {
            Directory.Delete(saves, recursive: true);
        }

        world.PlayYears(1);
        Assert.True(world.Save(saves));

        Assert.Equal(world.nowWorldTime, GSWorld.Load(saves, 0)!.nowWorldTime);
    }

    [Theory]
    [InlineData("stable0.data", false)]
    [InlineData("volatile0.data", true)]
    public void A_save_of_a_newer_game_is_neither_read_nor_replaced(string name, bool isSavedElsewhere)
    {
        var world = TestWorld.Create();
        Assert.True(world.Save(folder));
        var (stable, changing) = new SaveSlot(folder, 0).Read()!;
        var bytes = name[0] == 's' ? stable : changing!;
        bytes[1] = GSWorld.RECORD_DATA_VERSION + 1;
        var file = Path.Combine(folder, name);
        SaveSeal.Write(file, [.. bytes[..3], 7, .. bytes[3..]]);
        var newer = File.ReadAllBytes(file);

        Assert.True(Assert.Throws<SaveVersionException>(() => GSWorld.Load(folder, 0)).IsNewer);
        Assert.Equal(isSavedElsewhere, world.Save(folder));

        Assert.Equal(newer, File.ReadAllBytes(file));
        Assert.Equal(2, Directory.GetFiles(folder, "*0.data*").Length);
    }

    [Theory]
    [InlineData("stable0.data", true)]
    [InlineData("volatile0.data", false)]
    public void A_file_of_another_family_is_never_taken_for_the_own(string name, bool isOpen)
    {
        var world = SaveTwice();
        PutFilesOfAnother(name);
        AssertOpens();

        // Nor when a save fails at its last step.
        var inTheWay = Directory.CreateDirectory(Path.Combine(folder, "volatile0.data.new"));
        Assert.False(world.Save(folder));
        AssertOpens();

        inTheWay.Delete();
        AssertSavesOpen(world);

        void AssertOpens()
        {
            GSWorld? opened = null;
            var error = Record.Exception(() => opened = GSWorld.Load(folder, 0));
            Assert.Equal(isOpen ? null : SaveSlot.Mixed, error?.Message);
            Assert.Equal(isOpen ? world.uuid : null, opened?.uuid);
            Assert.Equal(world.uuid, GSWorld.Load(folder, 0, isPrevious: true)!.uuid);
        }
    }

    [Theory]
    [InlineData("stable0.data")]
    [InlineData("volatile0.data")]
    public void A_save_that_waits_outlives_what_is_put_into_its_place(string name)
    {
        var world = SaveTwice();
        File.Move(Path.Combine(folder, "volatile0.data"), Path.Combine(folder, "volatile0.data.new"));
        PutFilesOfAnother(name);

        Assert.Equal(world.uuid, GSWorld.Load(folder, 0)!.uuid);
        AssertSavesOpen(world);
    }

    /// <summary>Somebody has put it there, or the disk that was away has brought it back.</summary>
    [Theory]
    [InlineData("stable0.data volatile0.data")]
    [InlineData("stable0.data")]
    public void A_running_family_makes_way_for_another_in_its_slot(string names)
    {
        var world = TestWorld.Create();
        Assert.True(world.Save(folder));
        Assert.True(world.OwnsSlot(folder));
        Directory.GetFiles(folder).ToList().ForEach(File.Delete);
        PutFilesOfAnother(names);
        var files = Directory.GetFiles(folder).ToDictionary(static it => it, File.ReadAllBytes);

        Assert.False(world.OwnsSlot(folder));
        AssertSavesOpen(world);

        Assert.Equal(1, world.recordIndex);
        Assert.All(files, static it => Assert.Equal(it.Value, File.ReadAllBytes(it.Key)));
    }

    /// <summary>Two machines share the folder.</summary>
    [Fact]
    public void A_running_family_leaves_alone_what_it_did_elsewhere()
    {
        var world = TestWorld.Create();
        Assert.True(world.Save(folder));
        var elsewhere = GSWorld.Load(folder, 0)!;
        elsewhere.PassYears(3);
        Assert.True(elsewhere.Save(folder));

        Assert.False(world.OwnsSlot(folder));
        AssertSavesOpen(world);

        Assert.Equal(1, world.recordIndex);
        Assert.Equal(elsewhere.nowWorldTime, GSWorld.Load(folder, 0)!.nowWorldTime);
    }

    [Theory]
    [InlineData("stable0.data")]
    [InlineData("volatile0.data")]
    [InlineData("stable0.data.old")]
    [InlineData("volatile0.data.old")]
    public void What_cannot_be_replaced_holds_up_no_save(string name)
    {
        var world = SaveTwice();

        // No file can be put where a folder lies.
        File.Delete(Path.Combine(folder, name));
        var inTheWay = Directory.CreateDirectory(Path.Combine(folder, name));
        for (var i = 0; i < 3; i++)
        {
            world.PassYears(1);
            world.GetIsland(1)!.ChangeName($"{i}");
            Assert.True(world.Save(folder));
            var loaded = GSWorld.Load(folder, 0)!;
            Assert.Equal((world.nowWorldTime, $"{i}"), (loaded.nowWorldTime, loaded.GetIslandName(1)));
        }

        inTheWay.Delete();
        AssertSavesOpen(world);
    }

    [Fact]
    public void A_new_family_leaves_the_others_their_slots()
    {
        var worlds = Enumerable.Range(1, GSWorld.SlotCount + 1).Select(static it => TestWorld.Create(it)).ToArray();
        Assert.Equal([true, true, true, false], worlds.Select(it => it.Save(folder)));

        Assert.StartsWith("存档没能写下", Assert.Single(worlds[^1].ErrorInfoQue));
        Assert.False(worlds[^1].OwnsSlot(folder));
        foreach (var world in worlds[..^1])
        {
            Assert.True(world.Save(folder));
            Assert.Equal(world.uuid, GSWorld.Load(folder, world.recordIndex)!.uuid);
        }
    }

    [Fact]
    public void A_full_disk_keeps_the_save_before_and_no_half_one()
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "Only Linux has a disk that is always full.");
        var world = TestWorld.Create();
        Assert.True(world.Save(folder));
        var time = world.nowWorldTime;
        world.PlayYears(1);
        File.CreateSymbolicLink(Path.Combine(folder, "volatile0.data.tmp"), "/dev/full");

        Assert.False(world.Save(folder));

        Assert.Equal(["stable0.data", "volatile0.data"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        Assert.Equal(time, GSWorld.Load(folder, 0)!.nowWorldTime);
        Assert.StartsWith("存档没能写下", Assert.Single(world.ErrorInfoQue));
        Assert.True(world.Save(folder));
    }

    [Fact]
    public void A_save_that_fails_says_so_and_leaves_the_world_as_unsaved_as_it_was()
    {
        var world = TestWorld.Create();
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");

        Assert.False(world.Save(file));
        Assert.True(world.ErrorInfoQue.TryDequeue(out _));
        Assert.True(world.Save(folder));
        Assert.Equal(world.islands.Count, GSWorld.Load(folder, 0)!.islands.Count);
    }

    [Fact]
    public void Background_saves_that_go_on_failing_are_all_tried_and_told_every_five_years()
    {
        var world = TestWorld.Create();
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        List<int> told = [];
        for (var time = GSWorld.PeriodsOfYear; time <= 11 * GSWorld.PeriodsOfYear; time += 12)
        {
            world.SetWorldStartTime(time);
            Assert.True(world.SaveAsync(file));
            world.WaitForSave();
            if (world.ErrorInfoQue.TryDequeue(out _))
            {
                told.Add(time / GSWorld.PeriodsOfYear);
            }
        }

        Assert.Equal([1, 6, 11], told);
    }

    private GSWorld SaveTwice()
    {
        var world = TestWorld.Create();
        Assert.True(world.Save(folder));
        world.PassYears(1);
        Assert.True(world.Save(folder));
        return world;
    }

    private void PutFilesOfAnother(string names)
    {
        var other = Path.Combine(folder, "other");
        Assert.True(TestWorld.Create(2).Save(other));
        foreach (var name in names.Split(' '))
        {
            File.Copy(Path.Combine(other, name), Path.Combine(folder, name), overwrite: true);
        }
    }

    private void AssertSavesOpen(GSWorld world)
    {
        for (var i = 0; i < 3; i++)
        {
            world.PassYears(1);
            Assert.True(world.Save(folder));
            Assert.Equal((world.uuid, world.nowWorldTime), Open(isPrevious: false));
            var before = Open(isPrevious: true);
            Assert.True(i == 0 || before == (world.uuid, world.nowWorldTime - GSWorld.PeriodsOfYear));
        }

        (string, int)? Open(bool isPrevious) =>
            GSWorld.Load(folder, world.recordIndex, isPrevious) is { } loaded ? (loaded.uuid, loaded.nowWorldTime) : null;
    }
}
