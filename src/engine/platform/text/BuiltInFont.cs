using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using Avalonia.Media;
using Avalonia.Media.Fonts;
using HarfBuzzSharp;
using SkiaSharp;

namespace Cangming.Engine.Platform;

/// <summary>
/// A font that is read where the program's file lies in memory. Avalonia would keep two copies of it for each weight,
/// and one with all Chinese characters is large.
/// </summary>
public sealed class BuiltInFont : FontCollectionBase
{
    private readonly SKTypeface typeface;
    private readonly Face face;

    /// <param name="name">The family's name, under which styles then find it as "fonts:NAME#FAMILY".</param>
    /// <param name="file">A resource of the program that is embedded as it is.</param>
    public unsafe BuiltInFont(string name, UnmanagedMemoryStream file)
    {
        Key = new Uri($"fonts:{name}");
        var (start, length) = ((nint)file.PositionPointer, (int)file.Length);
        using var data = SKData.Create(start, length);
        using var blob = new Blob(start, length, MemoryMode.ReadOnly);
        (typeface, face) = (SKTypeface.FromData(data), new Face(blob, 0));
        TryAddGlyphTypeface(Make(FontSimulations.None));
    }

    public override Uri Key { get; }

    public override bool TryCreateSyntheticGlyphTypeface(
        GlyphTypeface glyphTypeface, FontStyle style, FontWeight weight, FontStretch stretch, [NotNullWhen(true)] out GlyphTypeface? syntheticGlyphTypeface)
    {
        var simulations = (style == FontStyle.Normal ? FontSimulations.None : FontSimulations.Oblique)
            | (weight < FontWeight.DemiBold ? FontSimulations.None : FontSimulations.Bold);
        syntheticGlyphTypeface = simulations == FontSimulations.None ? null : Make(simulations);
        return syntheticGlyphTypeface is not null;
    }

    private GlyphTypeface Make(FontSimulations simulations)
    {
        var made = new GlyphTypeface((IPlatformTypeface)ForSkia(typeface, simulations), simulations);
        var font = new Font(face);
        font.SetFunctionsOpenType();
        FontOf(made.TextShaperTypeface) = font;
        return made;
    }

    // Avalonia has no other way in for a font that is already in memory.
    [UnsafeAccessor(UnsafeAccessorKind.Constructor)]
    [return: UnsafeAccessorType("Avalonia.Skia.SkiaTypeface, Avalonia.Skia")]
    private static extern object ForSkia(SKTypeface typeface, FontSimulations simulations);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "<HBFont>k__BackingField")]
    private static extern ref Font FontOf([UnsafeAccessorType("Avalonia.Harfbuzz.HarfBuzzTypeface, Avalonia.HarfBuzz")] object shaper);
}
