/*
 * Gives MD5 digests as lowercase hex, for keys and file names.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Cangming.Packer;

/// <summary>Short texts that change with what they are made from.</summary>
sealed class Digests
{
    private readonly ConcurrentDictionary<string, string> files = [];

    public static string Of(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    public static string Of(IEnumerable<string> texts) => Of(Encoding.UTF8.GetBytes(string.Join('\n', texts)));

    /// <summary>
    /// Each path is remembered, so a change to the file after its first digest goes unseen by this
    /// instance.
    /// </summary>
    public string OfFile(string file) => files.GetOrAdd(file, path => Of(File.ReadAllBytes(path)));
}
