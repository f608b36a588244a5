namespace Cangming.Packer;

/// <summary>A file in a bundle.</summary>
sealed record PackedFile(string Name, byte[] Bytes);
