/*
 * Compares the pictures that Pictures.Of lists with those in the packed bundles, and reports what
 * is missing or of the wrong size.
 */
namespace Cangming.Checker.Assets;

/// <summary>Each picture that is asked for is there, and as large as its place.</summary>
static class PictureRules
{
    public static void Check(Content content, PackedContent packed)
    {
        // A file that several rows ask for is judged once, by the size in the first request.
        foreach (var picture in Pictures.Of(content).DistinctBy(picture => picture.File))
        {
            if (packed.Find(picture.Bundle)?.Pictures.GetValueOrDefault(picture.Name) is not { } found)
            {
                content.Report(picture, $"has no picture in art/{picture.Folder}");
            }
            else if (!Fits(found.Width, picture.Width, picture.MayBeLarger) || !Fits(found.Height, picture.Height, picture.MayBeLarger))
            {
                content.Report(picture, $"the picture {picture.File} must be {InWords(picture.Width)} × {InWords(picture.Height)} pixels"
                    + $"{(picture.MayBeLarger ? " or larger" : "")}, not {found.Width} × {found.Height}");
            }
        }
    }

    /// <summary>
    /// A wanted length of 0 accepts anything. For a wanted 128, a length of 130 passes only if the
    /// picture may be larger, and 127 fails either way.
    /// </summary>
    private static bool Fits(int length, int wanted, bool mayBeLarger) => wanted == 0 || length == wanted || mayBeLarger && length > wanted;

    private static string InWords(int length) => length == 0 ? "any" : length.ToString();
}
