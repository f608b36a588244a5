namespace Cangming.Config;

/// <summary>The pictures that faces are put together from.</summary>
public sealed class HeaderImage : MapTable<int, HeaderImage>
{
    public int id;
    [Between(0, 2)] public int sex;
    [NotAbove(nameof(maxFaceScore))] public int minFaceScore;
    public int maxFaceScore;
    [Between(1, 200)] public int resId; // children have those above
    [Covers(0, 6), Between(0, 6)] public int partId; // layer
    [AtLeast(1)] public int weight;

    protected override int Key => id;
}
