/*
 * Holds one message, its route and its bytes, and is reused through a pool. Pool.Get hands out a
 * packet with a reference count of 1, the holder fills in route, type and msgData, and Pool.Put
 * runs Clear before the packet is queued again. The buffer belongs to the packet for life and is
 * emptied, not replaced.
 */
using System.Globalization;
using System.Text;

namespace tovu.CoreModule.Network;

/// <summary>A message with its route and its data.</summary>
public sealed class Packet
{
    public static readonly ObjectPool<Packet> Pool = new(
        static () => new Packet(true), static packet => packet.InitRefCount(), static packet => packet.Clear(), 16);

    private const int ManyPackets = 256;

    private static int newCounter;

    /// <summary>Text or number of the route: the number counts when there is no text.</summary>
    public string? msgRoutePath;
    public ushort msgRouteCode;
    public readonly ByteBuffer msgData = new(64, 512);

    private readonly bool isPoolManaged;

    public Packet(bool bPoolManaged)
    {
        // The pool runs its get callback only on reused packets, so a new one has to set its own
        // count.
        InitRefCount();
        isPoolManaged = bPoolManaged;
        // The counter only rises, so it counts pooled packets ever made, not those in use. The
        // 257th is the first to warn.
        if (bPoolManaged && Interlocked.Increment(ref newCounter) is > ManyPackets and var count)
        {
            Logger.Warn("Packet new Counter = {0}", count);
        }
    }

    public enum MessageType : byte
    {
        UNKNOW,
        REQUEST,
        RESPONSE,
        NOTIFY,
        PUSH,
    }

    public MessageType msgType { get; set; }

    /// <summary>Where the message is to be passed on to, or 0.</summary>
    public long msgForward { get; set; }

    public string? compression { get; set; }

    /// <summary>Pairs a response with its request.</summary>
    public int msgRequestId { get; set; }

    public int _refCount { get; private set; }

    public ushort PreviousUsedRouteCode { get; private set; }

    public string? PreviousUsedRoutePath { get; private set; }

    /// <summary>Kept within 2 to 512.</summary>
    public static void ChangePoolCapacity(int newCapacity) => Pool.ChangeCapacity(newCapacity);

    public void InitRefCount() => _refCount = 1;

    public void Clear()
    {
        // Must run before the fields are reset. A second Clear finds UNKNOW and so keeps the
        // remembered route instead of overwriting it with null and 0.
        if (isPoolManaged && msgType != MessageType.UNKNOW)
        {
            PreviousUsedRouteCode = msgRouteCode;
            PreviousUsedRoutePath = msgRoutePath;
        }

        msgRoutePath = null;
        msgRouteCode = 0;
        msgType = MessageType.UNKNOW;
        msgForward = 0;
        compression = null;
        msgRequestId = 0;
        // Only positions and limits are reset; the array keeps its size for the next message.
        msgData.Clear();
    }

    public string ToFormatString(string nlIndent)
    {
        var culture = CultureInfo.InvariantCulture;
        var text = StringBuilderCache.Acquire(64);
        // A request with code 12, no path, id 3 and 40 bytes gives
        // "Packet:Type=REQUEST,Route=12,RequsetId=3,DataLength=40".
        text.Append(culture, $"Packet:Type={msgType},Route={msgRoutePath ?? msgRouteCode.ToString(culture)}");
        if (msgType is MessageType.REQUEST or MessageType.RESPONSE)
        {
            text.Append(culture, $",RequsetId={msgRequestId}");
        }

        if (msgForward != 0)
        {
            text.Append(culture, $",Forwarding={msgForward}");
        }

        if (msgData.Length > 0)
        {
            text.Append(culture, $",DataLength={msgData.Length}");
        }

        return StringBuilderCache.GetAndRelease(text);
    }

    public override string ToString() => ToFormatString("");
}
