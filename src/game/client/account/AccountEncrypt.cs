using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Cangming.Game.Client;

/// <summary>
/// The records that the account service understands. Each begins with the length of a header and the header: game, kind
/// of record, platform, version and, where there is one, the digest of the tables in force.
/// </summary>
public static class AccountEncrypt
{
    private const string Platform = "WindowsPlayer";

    /// <summary>Asks whether this version may play.</summary>
    public static byte[] PackCheckVersionPostData() => Begin("C", null).ToArray();

    /// <summary>Throws when the name is too long for the record.</summary>
    public static byte[] EncryptLogin(long timeFact, string username, string password, string? config_md5)
    {
        var factors = FactorsOf(timeFact);
        var record = Begin("L", config_md5);
        record.Write(factors);
        foreach (var part in new[] { EncryptUsername(factors, username), EncryptPassword(factors, password) })
        {
            record.WriteByte(checked((byte)part.Length));
            record.Write(part);
        }

        return record.ToArray();
    }

    /// <inheritdoc cref="EncryptLogin"/>
    public static byte[] EncryptRegister(long timeFact, RegisterData rd, string? config_md5)
    {
        var factors = FactorsOf(timeFact);
        var text = Mixing(JsonSerializer.SerializeToUtf8Bytes(rd, AccountJson.Plain.RegisterData), factors);
        var length = new byte[sizeof(ushort)];
        BinaryPrimitives.WriteUInt16LittleEndian(length, checked((ushort)text.Length));
        var record = Begin("R", config_md5);
        record.Write(factors);
        record.Write(length);
        record.Write(text);
        return record.ToArray();
    }

    public static byte[] PackErrorVersionPostData(string strContent)
    {
        var text = Encoding.UTF8.GetBytes(strContent);
        var record = Begin("E", ConfigsLoader.Instance.configBinMD5);
        WriteInt(record, text.Length);
        record.Write(text);
        return record.ToArray();
    }

    public static byte[] PackHeaderData(string act, string? config_md5) => Encoding.UTF8.GetBytes(string.Join('-',
        new[] { GameVersion.loginAppName, act, Platform, GameVersion.engineVersion, config_md5 }.Where(it => !string.IsNullOrEmpty(it))));

    public static byte[] EncryptUsername(byte[] factors, string username) => Mixing(Encoding.UTF8.GetBytes(username), factors);

    /// <summary>A digest: the password itself does not travel.</summary>
    public static byte[] EncryptPassword(byte[] factors, string password) => MD5.HashData(Mixing(Encoding.UTF8.GetBytes(password), factors));

    /// <summary>Scrambles in place. This hides nothing from anybody who listens: the factors go with it.</summary>
    public static byte[] Mixing(byte[] data, byte[] factors)
    {
        for (var i = 0; i < data.Length; i++)
        {
            data[i] += factors[i % factors.Length];
        }

        return data;
    }

    public static void WriteInt(Stream stream, int value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, value);
        stream.Write(bytes);
    }

    private static MemoryStream Begin(string act, string? config_md5)
    {
        var header = PackHeaderData(act, config_md5);
        var record = new MemoryStream();
        record.WriteByte((byte)header.Length);
        record.Write(header);
        return record;
    }

    private static byte[] FactorsOf(long timeFact)
    {
        var factors = new byte[sizeof(long)];
        BinaryPrimitives.WriteInt64LittleEndian(factors, timeFact);
        return factors;
    }
}
