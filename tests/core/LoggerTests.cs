using tovu.CoreModule;

namespace Core.Tests;

public class LoggerTests
{
    private sealed class Unprintable
    {
        public override string ToString() => throw new InvalidOperationException();
    }

    [Fact]
    public void WithoutAListenerNothingIsFormatted()
    {
        Logger.Error("{0} {5}", new Unprintable());
        Logger.Error(new Exception());
    }

    [Fact]
    public void MessagesAreFormattedOnce()
    {
        using var log = new LogCapture();
        Logger.Error("{0}");
        Logger.Error("{0}|{1}|{2}", 1.5, null as string, "c");
        Logger.Error("{{{3}}}", 1, 2, 3, 4);
        Logger.Warn("{0}", 7);

        Assert.Equal(["{0}", "1.5||c", "{4}"], log.Errors);
        Assert.Equal(["7"], log.Warnings);
        Assert.Throws<FormatException>(() => Logger.Error("{3}", 1, 2, 3));
    }

    [Fact]
    public void AnErrorIsFollowedByItsStackTrace()
    {
        using var log = new LogCapture();
        Exception error = Record.Exception((Action)(() => throw new Exception("lost")))!;
        Logger.Error(error);
        Assert.Equal([error.ToString(), error.StackTrace!], log.Errors);
    }

    [Fact]
    public void APathLeadsToTheFile()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            File.WriteAllText(Utils.CombinePath(folder, "a.txt"), "");
            Assert.True(File.Exists(Path.Combine(folder, "a.txt")));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }

        Assert.Equal("fileDir", Assert.Throws<ArgumentNullException>(() => Utils.CombinePath(null!, null!)).ParamName);
    }
}
