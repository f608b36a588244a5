namespace Cangming.Monkey;

/// <summary>Keeps a copy of each save. They are loaded last: loading a world resets what the running one shares.</summary>
public sealed class SaveShelf(string folder)
{
    private readonly List<(string Folder, int Slot)> kept = [];
    private readonly DateTime[] seen = [.. Enumerable.Range(0, GameApp.SlotCount).Select(WrittenAt)];

    private static string Saves => Directory.CreateDirectory(Path.Combine(Folders.Data, "saves")).FullName;

    /// <summary>Lays a family into the first slot, whatever the monkey has made of that.</summary>
    public void Restore(string family)
    {
        GameApp.Instance.ClearRecord(0);
        Copy(family, Saves);
        seen[0] = WrittenAt(0);
    }

    public void Collect(int action)
    {
        GameApp.Instance.CustomGSWorld?.WaitForSave();
        for (var slot = 0; slot < seen.Length; slot++)
        {
            if (WrittenAt(slot) is var time && time > seen[slot])
            {
                seen[slot] = time;
                kept.Add((Path.Combine(folder, $"save-{action}-{kept.Count}"), slot));
                Copy(Saves, kept[^1].Folder);
            }
        }
    }

    /// <summary>Each must load and live a period; those that don't stay on the shelf.</summary>
    public void LoadAll(Report report)
    {
        foreach (var (copy, slot) in kept)
        {
            report.Saves++;
            try
            {
                var world = GSWorld.Load(copy, slot) ?? throw new InvalidDataException("There is no world in it.");
                world.PassPeriodWithEvents();
                world.Destory();
                report.SavesLoaded++;
                Directory.Delete(copy, recursive: true);
            }
            catch (Exception error)
            {
                report.Add($"A save doesn't load: {error}", copy);
            }
        }
    }

    private static DateTime WrittenAt(int slot) => File.GetLastWriteTimeUtc(Path.Combine(Saves, $"volatile{slot}.data"));

    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in Directory.GetFiles(from))
        {
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)), overwrite: true);
        }
    }
}
