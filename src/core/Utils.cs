/*
 * Gives the current stack trace and joins paths by plain concatenation, so a rooted fileName
 * doesn't replace fileDir as it would with Path.Combine.
 */
namespace tovu.CoreModule;

public static class Utils
{
    public static string GetCurrentStackTrace() => Environment.StackTrace;

    public static string CombinePath(string fileDir, string fileName)
    {
        ArgumentNullException.ThrowIfNull(fileDir);
        ArgumentNullException.ThrowIfNull(fileName);
        return fileDir + Path.DirectorySeparatorChar + fileName;
    }
}
