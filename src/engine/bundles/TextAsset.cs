using System.Text;

namespace Cangming.Engine.Bundles;

/// <summary>A file that a bundle holds as it is.</summary>
public sealed record TextAsset(string Name, byte[] Bytes)
{
    public string Text => Encoding.UTF8.GetString(Bytes);
}
