using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>A stretch of text that looks the same throughout.</summary>
internal readonly record struct RichTextRun(int Start, int Length, Color? Color, double? Size, string? Link);
