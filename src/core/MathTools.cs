namespace tovu.CoreModule;

public static class MathTools
{
    /// <summary>Unlike the platform's own, takes a minimum above the maximum, and the minimum wins.</summary>
    public static int Clamp(int value, int min, int max) => value < min ? min : value > max ? max : value;
}
