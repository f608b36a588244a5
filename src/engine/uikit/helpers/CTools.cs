using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Bit flags, and colours written as 0xRRGGBBAA.</summary>
public static partial class CTools
{
    public static Color ConvertIntToColor(int rgba) => Color.FromUInt32(uint.RotateRight((uint)rgba, 8));

    /// <summary>Whether every bit of the flag is set.</summary>
    public static bool CheckFlag(int value, int flag) => (value & flag) == flag;

    /// <summary>Whether any of these bits is set.</summary>
    public static bool TestFlag(int flagValue, int flagTest) => (flagValue & flagTest) != 0;

    /// <summary>Indices beyond 31 begin again at 0.</summary>
    public static bool TestFlagBitIndex(int flagValue, int bitIndex) => TestFlag(flagValue, 1 << bitIndex);
}
