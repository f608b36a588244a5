using System.Collections.Concurrent;
using Cangming.Player;
using vrel.game.namepool;

namespace Cangming.World.Tests;

/// <summary>A world on its own thread, without a pause, and a window that asks, saves, pauses and leaves in the middle of anything.</summary>
public sealed class RaceTests : IDisposable
{
    private const int Worlds = 4;
    private const int Steps = 300;

    private readonly string folder = Directory.CreateTempSubdirectory("worlds").FullName;
    private readonly RandomSource random = new(1);
    private readonly int usualPasses = GAMECFG.Instance.serverFps;
    private GSWorld? world;

    public void Dispose()
    {
        world?.Destory();
        GAMECFG.Instance.serverFps = usualPasses;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Window_and_world_never_meet_in_a_record_or_a_save()
    {
        var first = TestWorld.Create();
        first.Family(30);
        first.PlayYears(20);
        var start = Path.Combine(folder, "start");
        Assert.True(first.Save(start));

        // Beyond what can be set: the thread never sleeps.
        GAMECFG.Instance.serverFps = 1001;
        var reader = new Reader();
        for (var i = 0; i < Worlds; i++)
        {
            var played = Path.Combine(folder, $"played{i}");
            world = GSWorld.Load(start, 0)!;
            world.defaultSaveRecordDirPath = played;
            world.AddSuperAccelerationLastTime(1000);
            world.accelerationSpeed = 1001;
            var family = world.playerForce!;
            var channel = new CustomChannel(reader);
            family.AcceptRemoteChannel(channel);
            channel.Connect(family.channel!);
            var rubbish = new RubbishCommands(world, random);
            (string Route, DataObject? Record)[] commands = [.. Enumerable.Range(0, Steps).Select(_ => rubbish.Next())];
            world.StartUpdateThread();
            foreach (var (route, record) in commands)
            {
                channel.Send(route, record);
                Meddle(world);
                reader.Read();
            }

            var isSaved = world.Save(played);
            world.Destory();
            channel.Disconnect();
            Assert.True(world.ErrorInfoQue.IsEmpty, world.ErrorInfoQue.FirstOrDefault());
            Assert.True(isSaved || family.isDead || family.actors.Count == 0);
            Assert.Null(WorldCheck.FindFault(GSWorld.Load(played, 0)!));
        }

        TestContext.Current.TestOutputHelper?.WriteLine($"{reader.Count} records");
        Assert.True(reader.Count > 10_000, $"{reader.Count} records are too few to tell.");
    }

    private void Meddle(GSWorld world)
    {
        switch (random.Next(20))
        {
            case 0:
                world.SaveRecordSoon();
                break;
            case 1:
                world.Save(world.defaultSaveRecordDirPath!);
                break;
            case 2:
                world.IsPausingGame = !world.IsPausingGame;
                break;
            case 3:
                Thread.Sleep(random.Next(5));
                break;
        }
    }

    /// <summary>Reads whatever it is told twice, the second time much later. What the world still holds has changed by then.</summary>
    private sealed class Reader : CustomChannel.IReciveHandler
    {
        private const int Kept = 2000;

        // The world may tell faster than anybody reads.
        private const int ReadAtOnce = 500;

        private readonly ConcurrentQueue<(string Route, DataObject? Record)> received = [];
        private readonly Queue<(string Route, DataObject Record, byte[] Bytes)> read = [];

        public int Count { get; private set; }

        public void OnChannelRecived(string route, DataObject? dataObject) => received.Enqueue((route, dataObject));

        public void Read()
        {
            for (var i = 0; i < ReadAtOnce && received.TryDequeue(out var news); i++)
            {
                if (news.Record is { } record)
                {
                    read.Enqueue((news.Route, record, Encode(record)));
                    Count++;
                }
            }

            while (read.Count > Kept)
            {
                var (route, record, bytes) = read.Dequeue();
                Assert.True(bytes.AsSpan().SequenceEqual(Encode(record)), $"{route} changed after it was sent.");

                // As the window does with these.
                _ = record switch
                {
                    ForceData it => DataObjectCache<ForceData>.Put(it),
                    SetName it => DataObjectCache<SetName>.Put(it),
                    _ => false,
                };
            }
        }

        private static byte[] Encode(DataObject record)
        {
            var buffer = new ByteBuffer(256, 4096);
            record.Encode(buffer);
            return [.. buffer.GetReadableBuff()];
        }
    }
}
