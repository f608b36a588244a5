namespace Cangming.Checker.Texts;

/// <summary>A line of a text table, split at its first colon.</summary>
public sealed record TextLine(string File, int Line, string Key, string Text);
