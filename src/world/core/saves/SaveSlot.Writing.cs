namespace Cangming.World;

/// <summary>How a save comes into its slot, and out of it.</summary>
partial class SaveSlot
{
    private bool isStablePrepared;

    /// <summary>Writes a part aside; <see cref="Commit"/> puts it in place.</summary>
    public void PrepareStable(ReadOnlySpan<byte> bytes)
    {
        Prepare(stable, bytes);
        isStablePrepared = true;
    }

    /// <inheritdoc cref="PrepareStable"/>
    public void PrepareVolatile(ReadOnlySpan<byte> bytes) => Prepare(@volatile, bytes);

    /// <summary>Puts what was prepared in place, all of it or nothing.</summary>
    public void Commit()
    {
        lock (files)
        {
            if (IsWaiting)
            {
                Place();
            }
            else
            {
                Delete(@volatile + Ready, stable + Ready);
            }

            KeepPrevious();
            if (isStablePrepared)
            {
                File.Move(stable + Unfinished, stable + Ready, overwrite: true);
            }

            // From here on the new state counts, even if it can't be put in place now.
            File.Move(@volatile + Unfinished, @volatile + Ready, overwrite: true);
            try
            {
                Place();
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Logger.Error(e);
            }
        }
    }

    /// <summary>Drops what was prepared: half a save only keeps a full disk full.</summary>
    public void Discard()
    {
        lock (files)
        {
            try
            {
                Delete(@volatile + Unfinished, stable + Unfinished, stable + Older + Unfinished);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Logger.Error(e);
            }
        }
    }

    /// <summary>Deletes the slot's files, the newest last: it throws at one that can't be deleted, and what is left can mostly be played.</summary>
    public void Clear()
    {
        lock (files)
        {
            Delete(@volatile + Unfinished, stable + Unfinished, stable + Older + Unfinished);
            Delete(@volatile + Older, stable + Older, @volatile + Ready, stable + Ready, @volatile, stable);
        }
    }

    private static void Delete(params ReadOnlySpan<string> paths)
    {
        foreach (var path in paths)
        {
            if (Path.Exists(path))
            {
                File.Delete(path);
            }
        }
    }

    /// <summary>Finishes a save that is complete but not yet in place.</summary>
    private void Place()
    {
        if (File.Exists(stable + Ready))
        {
            File.Move(stable + Ready, stable, overwrite: true);
        }

        if (File.Exists(@volatile))
        {
            File.Move(@volatile, @volatile + Older, overwrite: true);
        }

        File.Move(@volatile + Ready, @volatile);
    }

    /// <summary>
    /// Makes ready for the state in place to become the one before. Its volatile file will only be moved, but the stable
    /// one mostly stays in use, so that a copy is kept.
    /// </summary>
    private void KeepPrevious()
    {
        var (fixedPart, changing) = (TryRead(stable), TryRead(@volatile));
        GSWorld.RefuseNewer(fixedPart);
        GSWorld.RefuseNewer(changing);
        if (fixedPart == null || changing == null || GSWorld.AreMixed(fixedPart, changing))
        {
            // What can't be opened must not push out a whole one.
            File.Delete(@volatile);
            return;
        }

        if (!fixedPart.AsSpan().SequenceEqual(new SaveSlot(dirPath, recordIndex, isPrevious: true).TryRead(stable)))
        {
            var copy = stable + Older;
            SaveSeal.Write(copy + Unfinished, fixedPart);
            File.Delete(@volatile + Older);
            File.Move(copy + Unfinished, copy, overwrite: true);
        }
    }

    private void Prepare(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(dirPath);
        SaveSeal.Write(path + Unfinished, bytes);
    }
}
