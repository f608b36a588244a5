using System.Security.Cryptography;

namespace Cangming.Engine.Bundles;

/// <summary>A bundle's file on its way from the update service into the folder of downloads.</summary>
public static class BundleFile
{
    private const int LargestUnlisted = 512 << 20;

    public static WebRequest Fetch(string urlRoot, string saveDir, string file, Action<WebRequest, bool> completed)
    {
        var size = ABFileSetting.Instance.TryGetFileSize(file);
        var limits = new WebLimits { MostBytes = size > 0 ? size : LargestUnlisted, IsHasty = true };
        return Fetch($"{urlRoot}/{file}", Path.Combine(saveDir, file), limits, path => IsWhole(path, file) && IsFit(path), completed);
    }

    /// <summary>
    /// Fetches a file beside its place, and moves it there only when it is what it should be. One that breaks off on the
    /// way stays beside it: the next request for it goes on from there.
    /// </summary>
    public static WebRequest Fetch(string url, string target, WebLimits limits, Func<string, bool> isGood, Action<WebRequest, bool> completed)
    {
        var temporary = target + ".tmp";
        return WebRequest.GetFile(url, temporary, request => Task.Run(() =>
        {
            // Large files take longer than a frame.
            var isKept = request.Result == WebResult.Success && TryKeep(temporary, target, isGood);
            if (!isKept && request.Result is WebResult.Success or WebResult.DataProcessingError)
            {
                ABBackgroundUpdater.DeleteFile(temporary);
            }

            MainThread.Run(() => completed(request, isKept));
        }), limits);
    }

    /// <summary>Whether the file can be read and has that digest.</summary>
    public static bool IsNamedByDigest(string path, string digest)
    {
        try
        {
            using var stream = File.OpenRead(path);
            return Convert.ToHexStringLower(MD5.HashData(stream)).Equals(digest, StringComparison.OrdinalIgnoreCase);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            return false;
        }
    }

    /// <summary>Whether the file is a bundle that the game can bear: a right digest does not promise that.</summary>
    private static bool IsFit(string path)
    {
        try
        {
            using var bundle = AssetBundle.Open(path);
            bundle.CheckPictures();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error);
            return false;
        }
    }

    /// <summary>Whether the file has the listed size, if any, and the digest that is its name.</summary>
    private static bool IsWhole(string path, string file)
    {
        var size = ABFileSetting.Instance.TryGetFileSize(file);
        return (size == 0 || new FileInfo(path).Length == size) && IsNamedByDigest(path, file);
    }

    private static bool TryKeep(string from, string to, Func<string, bool> isGood)
    {
        try
        {
            if (!isGood(from))
            {
                return false;
            }

            File.Move(from, to, overwrite: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            return false;
        }
    }
}
