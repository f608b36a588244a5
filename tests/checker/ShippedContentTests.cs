/*
 * Expects no findings from the real content folder, which is located from this source file's path
 * at compile time.
 */
using System.Runtime.CompilerServices;

namespace Cangming.Checker.Tests;

public class ShippedContentTests
{
    [Fact]
    public void The_shipped_content_is_sound() =>
        Assert.Empty(ContentChecker.Check(ContentChecker.Read(Path.Combine(Folder(), "../../content"))));

    private static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;
}
