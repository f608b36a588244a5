namespace Cangming.Config;

/// <summary>A table's file that cannot be read; the message names table, row and column.</summary>
public sealed class TableException(string message, Exception inner) : Exception(message, inner);
