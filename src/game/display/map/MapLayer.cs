namespace Cangming.Game.Display;

/// <summary>What lies above what on the map.</summary>
public static class MapLayer
{
    public const int Ground = 0;
    public const int Islands = 1;
    public const int Paths = 2;
    public const int Entities = 3;
    public const int Finds = 4;
    public const int Wars = 5;
    public const int Fog = 6;
    public const int Labels = 7;
}
