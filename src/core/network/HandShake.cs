/*
 * Carries the fields that open a connection as one value that writes and reads its own body. The
 * body holds no names, tags or length, so the order of calls is the whole format: Encode and
 * Decode must list the same fields in the same order. DataObjectExtension puts the length frame
 * around it.
 */
using System.Globalization;

namespace tovu.CoreModule;

/// <summary>Opens a connection.</summary>
public struct HandShake : DataObject
{
    public string? username;
    public long uid;
    public string? token;
    public string? supportCompression;
    public bool supportUDP;
    public bool needUpdateProtocolTable;
    public int clientPlatformType;
    public int clientChannelId;
    public string? clientChannelName;
    public string? clientCustomParam;

    public override readonly string ToString() => ToFormatString("");

    public readonly void Encode(IWritableBuffer bw)
    {
        bw.WriteUTF8(username);
        bw.WriteLong(uid);
        bw.WriteUTF8(token);
        bw.WriteUTF8(supportCompression);
        bw.WriteBoolean(supportUDP);
        bw.WriteBoolean(needUpdateProtocolTable);
        bw.WriteInt(clientPlatformType);
        bw.WriteInt(clientChannelId);
        bw.WriteUTF8(clientChannelName);
        bw.WriteUTF8(clientCustomParam);
    }

    /// <summary>
    /// Fields are filled one after another, so a read that throws halfway leaves the earlier ones
    /// new and the later ones as they were.
    /// </summary>
    public void Decode(IReadableBuffer br)
    {
        username = br.ReadUTF8();
        uid = br.ReadLong();
        token = br.ReadUTF8();
        supportCompression = br.ReadUTF8();
        supportUDP = br.ReadBoolean();
        needUpdateProtocolTable = br.ReadBoolean();
        clientPlatformType = br.ReadInt();
        clientChannelId = br.ReadInt();
        clientChannelName = br.ReadUTF8();
        clientCustomParam = br.ReadUTF8();
    }

    /// <summary>The token is a secret and stays out of the log.</summary>
    public readonly string ToFormatString(string nlIndent) => string.Create(
        CultureInfo.InvariantCulture,
        $"HandShake:userName[{username}],uid[{uid}],token[],supportCompression[{supportCompression}]," +
        $"supportUDP[{supportUDP}],needUpdateProtocolTable[{needUpdateProtocolTable}]," +
        $"clientPlatformType[{clientPlatformType}],clientChannelId[{clientChannelId}]," +
        $"clientChannelName[{clientChannelName}],clientCustomParam[{clientCustomParam}]");

    /// <summary>
    /// Overwrites the whole value: texts become null, numbers 0 and flags false.
    /// </summary>
    public void Clear() => this = default;
}
