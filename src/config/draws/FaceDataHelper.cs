namespace Cangming.Config;

/// <summary>Puts faces together.</summary>
public static class FaceDataHelper
{
    public const int kPartNum = 7;

    /// <summary>A picture for each part of the face, part 0 in the lowest byte; 0 where there is none.</summary>
    public static long RandomFaceValue(int faceScore, int sex)
    {
        long face = 0;
        for (var part = 0; part < kPartNum; part++)
        {
            if (RandomFacePartData(part, faceScore, sex) is { resId: >= 0 and <= 255 } picture)
            {
                face |= (long)picture.resId << (8 * part);
            }
        }
        return face;
    }

    public static HeaderImage? RandomFacePartData(int part, int faceScore, int sex)
    {
        var pictures = new List<HeaderImage>();
        SelectFacePartData(part, pictures, faceScore, sex);
        var rest = Roll.Next(pictures.Sum(picture => picture.weight));
        return pictures.Find(picture => (rest -= picture.weight) < 0) ?? pictures.LastOrDefault();
    }

    /// <summary>Appends the pictures that such a face may have.</summary>
    public static void SelectFacePartData(int part, List<HeaderImage> ret, int faceScore, int sex) =>
        HeaderImage.FindAll(
            row => row.partId == part
                && (row.sex == 0 || row.sex == sex)
                && row.minFaceScore <= faceScore && faceScore <= row.maxFaceScore,
            ret);
}
