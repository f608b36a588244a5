/*
 * Checks the records exchanged when a connection is set up, and the packet that carries messages.
 * Results and hand shakes are compared by their bytes or by reading them back, and the text forms
 * are compared in full, as they decide what a log shows.
 */
using tovu.CoreModule;
using tovu.CoreModule.Network;

namespace Core.Tests;

public class ConnectionRecordTests
{
    [Fact]
    public void A_result_has_its_form_and_text()
    {
        var buffer = new ByteBuffer();
        // Code and param fill the first eight bytes, followed by the text with its two-byte
        // length.
        new Result(0, "ok").Encode(buffer);
        Assert.Equal("000000000000000002006F6B", Convert.ToHexString(buffer.GetReadableBuff()));
        Assert.Equal("Result:code=1, param=0, info=nulll", new Result(1, null).ToString());
    }

    [Fact]
    public void A_hand_shake_reads_back_and_hides_its_token()
    {
        // The uid needs more than 32 bits, so a shortened number would be noticed. The token must
        // survive the round trip but be left blank in the text.
        var source = new HandShake
        {
            username = "u",
            uid = 1L << 40,
            token = "secret",
            supportCompression = "z",
            supportUDP = true,
            clientPlatformType = 2,
            clientChannelId = 3,
            clientChannelName = "n",
            clientCustomParam = "p",
        };
        var buffer = new ByteBuffer();
        buffer.Write(source);
        var copy = buffer.Read<HandShake>();

        Assert.Equal(source, copy);
        Assert.Equal(
            "HandShake:userName[u],uid[1099511627776],token[],supportCompression[z],supportUDP[True]," +
            "needUpdateProtocolTable[False],clientPlatformType[2],clientChannelId[3],clientChannelName[n],clientCustomParam[p]",
            copy.ToString());
    }

    [Fact]
    public void A_cleared_packet_remembers_its_last_route()
    {
        var packet = new Packet(true) { msgType = Packet.MessageType.REQUEST, msgRoutePath = "GS.Go", msgRequestId = 4, msgForward = 6 };
        packet.msgData.WriteInt32(1);
        Assert.Equal("Packet:Type=REQUEST,Route=GS.Go,RequsetId=4,Forwarding=6,DataLength=4", packet.ToString());

        // The second Clear finds no route and must not overwrite the remembered one. Fields
        // without a value are left out of the text.
        packet.Clear();
        packet.Clear();
        Assert.Equal("GS.Go", packet.PreviousUsedRoutePath);
        Assert.Equal("Packet:Type=UNKNOW,Route=0", packet.ToString());
    }
}
