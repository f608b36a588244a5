namespace tovu.CoreModule;

/// <summary>Virus scanners look at each new file for a moment, in which Windows doesn't move it.</summary>
public static class NewFile
{
    private const int Pause = 50;   // milliseconds

    /// <summary>Moves it, with so many tries.</summary>
    public static void Settle(Action move, int tries)
    {
        for (; ; tries--)
        {
            try
            {
                move();
                return;
            }
            catch (Exception e) when (OperatingSystem.IsWindows() && tries > 1 && e is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(Pause);
            }
        }
    }
}
