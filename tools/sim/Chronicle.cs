using System.Text.RegularExpressions;
using vrel.game.evt;

namespace Cangming.Sim;

/// <summary>Writes down all that the family is told, a line each: year, month, event and text.</summary>
sealed partial class Chronicle : IDisposable
{
    private readonly GSWorld world;
    private readonly StreamWriter file;

    public Chronicle(GSWorld world, ClientCopy copy, string path)
    {
        this.world = world;
        file = new StreamWriter(path);
        copy.Merging += Write;
    }

    public void Dispose() => file.Dispose();

    private void Write(string route, DataObject? dataObject)
    {
        (int eventId, string? text) = dataObject switch
        {
            ActorEventData it => (it.eventId, it.overrideDesc),
            ForceEventData it => (it.eventId, it.overrideDesc),
            IslandEventData it => (it.eventId, it.overrideDesc),
            WorldEventData it => (it.eventId, it.overrideDesc),
            S2C_ShowMessage it => (0, it.content),
            _ => (0, (string?)null),
        };
        if (text != null)
        {
            int month = world.nowWorldTime % GSWorld.PeriodsOfYear / 3 + 1;
            file.WriteLine($"{world.showWorldTimeYear}.{month:D2}\t{eventId}\t{Markup.Replace(text, "")}");
        }
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup { get; }
}
