namespace Cangming.Config;

/// <summary>A file that cannot be read; the message names file, row and column.</summary>
public sealed class TableException(string message, Exception? inner = null) : Exception(message, inner);
