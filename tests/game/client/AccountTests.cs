/*
 * Checks what happens before a player enters a game: the bytes of a login record, the length
 * limits of its fields, which addresses may receive a password, and which servers are offered. The
 * server test works on shared static data, so it resets that before and after.
 */
using System.Text;
using Avalonia.Headless.XUnit;
using Cangming.Game.Client;

namespace Cangming.Game.Tests.Client;

public class AccountTests
{
    /// <summary>
    /// Eight different bytes make their order visible, and the lowest, 0xFF, makes an addition
    /// wrap.
    /// </summary>
    private const long Time = 0x0102_0304_0506_07FF;

    [Fact]
    public void A_login_holds_the_scrambled_name_and_a_digest()
    {
        var record = AccountEncrypt.EncryptLogin(Time, "\u0001b", "secret", "0a");

        var header = "vrel-L-WindowsPlayer-6.4.6-0a"u8;
        Assert.Equal(header.Length, record[0]);
        Assert.Equal(header.ToArray(), record[1..(1 + header.Length)]);
        var body = record[(1 + header.Length)..];
        // The time comes lowest byte first, then the name's length 2, the scrambled name and the
        // digest's length 16. The name bytes fit adding the time's bytes in turn: 1 + 0xFF wraps
        // to 0, and b gains 7.
        Assert.Equal([0xFF, 7, 6, 5, 4, 3, 2, 1, 2, 0, (byte)('b' + 7), 16], body[..12]);
        Assert.Equal(12 + 16, body.Length);
        Assert.Equal(-1, Encoding.Latin1.GetString(record).IndexOf("secret", StringComparison.Ordinal));
    }

    [Fact]
    public void What_does_not_fit_its_length_is_refused()
    {
        // 86 characters of three bytes make 258, more than a one-byte length can hold. The next
        // case is one above the two-byte limit of 65535.
        Assert.Throws<OverflowException>(() => AccountEncrypt.EncryptLogin(Time, new string('林', 86), "", null));
        Assert.Throws<OverflowException>(() => AccountEncrypt.EncryptRegister(Time, new RegisterData("", "", new string('1', 65536), ""), null));
    }

    [Theory]
    [InlineData("https://accounts.example/", true)]
    [InlineData("http://127.0.0.1:8080/", true)]
    [InlineData("http://accounts.example/", false)]
    [InlineData("ftp://127.0.0.1/", false)]
    [InlineData("accounts", false)]
    public void Passwords_travel_encrypted_or_not_at_all(string address, bool expected) =>
        Assert.Equal(expected, Engine.Platform.WebRequest.IsPrivate(address));

    [AvaloniaFact]
    public void Servers_are_listed_by_zone_for_this_version()
    {
        CustomServerlistData.Reset();
        Assert.False(CustomServerlistData.InitInstanceByJson("{ \"servs\": 1 }"));
        // Both version limits are inclusive, and 6.4 counts as lower than 6.4.6, which drops
        // server 3. An unreadable version drops server 4, and the null entry is skipped.
        Assert.True(CustomServerlistData.InitInstanceByJson("""
            {"servs":[
              {"zone":"东海","name":"一","id":1,"minSupportVersion":"6.4","maxSupportVersion":"6.4.6"},
              {"zone":"南海","name":"二","id":2,"minSupportVersion":"6.4.6","maxSupportVersion":"7.0"},
              {"zone":"东海","name":"三","id":3,"minSupportVersion":"1.0","maxSupportVersion":"6.4"},
              {"zone":"东海","name":"四","id":4,"minSupportVersion":"x","maxSupportVersion":"9.0"},
              null,
              {"zone":"东海","name":"五","id":5,"minSupportVersion":"1.0","maxSupportVersion":"9.0"}]}
            """));
        // History is listed latest first without repeats, which gives 2, 1, 5; the unknown 9 is
        // left out.
        foreach (var id in new short[] { 5, 9, 2, 5, 1, 2 })
        {
            LoginDataCache.Instance.AddHistoricalLoginedServs(id);
        }

        var servers = CustomServerlistData.Instance!;
        Assert.Equal(["南海", "东海", "曾经登陆"], servers.GetShowZoneNameList());
        Assert.Equal([1, 5], servers.GetZone("东海")!.servs.Select(it => it.id));
        Assert.Equal([2, 1, 5], servers.GetZone("曾经登陆")!.servs.Select(it => it.id));
        CustomServerlistData.Reset();
    }
}
