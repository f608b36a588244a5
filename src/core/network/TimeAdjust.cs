/*
 * Carries two clock readings as a pair of longs, client first in both Encode and Decode; the body
 * has no marks to tell them apart, so swapping one side alone would exchange the clocks unnoticed.
 */
using System.Globalization;

namespace tovu.CoreModule;

/// <summary>The clocks of both ends of a connection.</summary>
public struct TimeAdjust : DataObject
{
    public long clientTime;
    public long serverTime;

    public override readonly string ToString() => ToFormatString("");

    public readonly void Encode(IWritableBuffer bw)
    {
        bw.WriteLong(clientTime);
        bw.WriteLong(serverTime);
    }

    public void Decode(IReadableBuffer br)
    {
        clientTime = br.ReadLong();
        serverTime = br.ReadLong();
    }

    public readonly string ToFormatString(string nlIndent) =>
        string.Create(CultureInfo.InvariantCulture, $"TimeAdjust:client={clientTime}, server={serverTime}");

    public void Clear() => this = default;
}
