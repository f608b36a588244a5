using System.Buffers;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

/// <summary>One actor, whole and as a change of three fields, through our codec and two others.</summary>
[MemoryDiagnoser]
[GroupBenchmarksBy(BenchmarkLogicalGroupRule.ByCategory), CategoriesColumn]
public class CodecBenchmark
{
    private readonly ActorData actor = Samples.Actor();
    private readonly ActorData change = Samples.Change();
    private readonly PeerActor peerActor = Samples.ToPeer<PeerActor>(Samples.Actor());
    private readonly PeerChange peerChange = Samples.ToPeer<PeerChange>(Samples.Change());

    private readonly ByteBuffer buffer = new(65536, 1024);
    private readonly ArrayBufferWriter<byte> writer = new(65536);

    private readonly ByteBuffer actorBytes = new(65536, 1024);
    private readonly ByteBuffer changeBytes = new(64, 64);
    private readonly byte[] messagePackActor;
    private readonly byte[] messagePackChange;
    private readonly byte[] memoryPackActor;
    private readonly byte[] memoryPackChange;

    public CodecBenchmark()
    {
        actor.Encode(actorBytes);
        change.Encode(changeBytes);
        messagePackActor = MessagePackSerializer.Serialize(peerActor);
        messagePackChange = MessagePackSerializer.Serialize(peerChange);
        memoryPackActor = MemoryPackSerializer.Serialize(peerActor);
        memoryPackChange = MemoryPackSerializer.Serialize(peerChange);
        Console.WriteLine($"// Bytes of the actor: {actorBytes.Length} ours, {messagePackActor.Length} MessagePack, {memoryPackActor.Length} MemoryPack");
        Console.WriteLine($"// Bytes of the change: {changeBytes.Length} ours, {messagePackChange.Length} MessagePack, {memoryPackChange.Length} MemoryPack");
    }

    [Benchmark, BenchmarkCategory("1 encode actor")]
    public int Encode() => Encode(actor);

    [Benchmark(Baseline = true), BenchmarkCategory("1 encode actor")]
    public int EncodeMessagePack() => EncodeMessagePack(peerActor);

    [Benchmark, BenchmarkCategory("1 encode actor")]
    public int EncodeMemoryPack() => EncodeMemoryPack(peerActor);

    [Benchmark, BenchmarkCategory("2 decode actor")]
    public ActorData Decode() => Decode(actorBytes);

    [Benchmark(Baseline = true), BenchmarkCategory("2 decode actor")]
    public PeerActor DecodeMessagePack() => MessagePackSerializer.Deserialize<PeerActor>(messagePackActor);

    [Benchmark, BenchmarkCategory("2 decode actor")]
    public PeerActor? DecodeMemoryPack() => MemoryPackSerializer.Deserialize<PeerActor>(memoryPackActor);

    [Benchmark, BenchmarkCategory("3 encode change")]
    public int EncodeChange() => Encode(change);

    [Benchmark(Baseline = true), BenchmarkCategory("3 encode change")]
    public int EncodeChangeMessagePack() => EncodeMessagePack(peerChange);

    [Benchmark, BenchmarkCategory("3 encode change")]
    public int EncodeChangeMemoryPack() => EncodeMemoryPack(peerChange);

    [Benchmark, BenchmarkCategory("4 decode change")]
    public ActorData DecodeChange() => Decode(changeBytes);

    [Benchmark(Baseline = true), BenchmarkCategory("4 decode change")]
    public PeerChange DecodeChangeMessagePack() => MessagePackSerializer.Deserialize<PeerChange>(messagePackChange);

    [Benchmark, BenchmarkCategory("4 decode change")]
    public PeerChange? DecodeChangeMemoryPack() => MemoryPackSerializer.Deserialize<PeerChange>(memoryPackChange);

    /// <summary>Not a matter of the codec, but what the game does for each record that it sends.</summary>
    [Benchmark, BenchmarkCategory("5 copy actor")]
    public ActorData CopyForSend() => actor.CopyForSend();

    private int Encode(ActorData record)
    {
        buffer.Clear();
        record.Encode(buffer);
        return buffer.Length;
    }

    private int EncodeMessagePack<T>(T record)
    {
        writer.ResetWrittenCount();
        MessagePackSerializer.Serialize(writer, record);
        return writer.WrittenCount;
    }

    private int EncodeMemoryPack<T>(T record)
    {
        writer.ResetWrittenCount();
        MemoryPackSerializer.Serialize(writer, record);
        return writer.WrittenCount;
    }

    private static ActorData Decode(ByteBuffer bytes)
    {
        bytes.ClearReadInfo();
        var record = new ActorData();
        record.Decode(bytes);
        return record;
    }
}
