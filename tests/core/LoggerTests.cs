/*
 * Checks when the logger formats a message, what it passes to its handlers, and how paths are
 * joined. LogCapture puts handlers in place and removes them on disposal, so the test without a
 * listener depends on the others disposing theirs.
 */
using tovu.CoreModule;

namespace Core.Tests;

public class LoggerTests
{
    private sealed class Unprintable
    {
        public override string ToString() => throw new InvalidOperationException();
    }

    [Fact]
    public void Without_a_listener_nothing_is_formatted()
    {
        // Formatting would throw twice over here, from ToString and from the missing argument 5,
        // so returning quietly proves that it was skipped.
        Logger.Error("{0} {5}", new Unprintable());
        Logger.Error(new Exception());
    }

    [Fact]
    public void Messages_are_formatted_once()
    {
        using var log = new LogCapture();
        // A message without arguments is passed on as it stands, braces included.
        Logger.Error("{0}");
        Logger.Error("{0}|{1}|{2}", 1.5, null as string, "c");
        // Doubled braces stand for single ones, and place 3 holds the fourth argument, so the
        // result is {4}.
        Logger.Error("{{{3}}}", 1, 2, 3, 4);
        Logger.Warn("{0}", 7);

        Assert.Equal(["{0}", "1.5||c", "{4}"], log.Errors);
        Assert.Equal(["7"], log.Warnings);
        Assert.Throws<FormatException>(() => Logger.Error("{3}", 1, 2, 3));
    }

    [Fact]
    public void An_error_is_followed_by_its_stack_trace()
    {
        using var log = new LogCapture();
        // The exception has to be thrown to have a stack trace. The cast settles which overload of
        // Record.Exception is meant, since a lambda that only throws fits several.
        var error = Record.Exception((Action)(() => throw new Exception("lost")))!;
        Logger.Error(error);
        Assert.Equal([error.ToString(), error.StackTrace!], log.Errors);
    }

    [Fact]
    public void A_path_leads_to_the_file()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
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
