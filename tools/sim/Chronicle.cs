using System.Text.RegularExpressions;
using vrel.game.evt;

namespace Cangming.Sim;

/// <summary>Writes down all that the family is told, a line each: year, month, event and text.</summary>
sealed partial class Chronicle(string path) : IDisposable
{
    private readonly StreamWriter file = new(path);

    public void Watch(GSWorld world, Window window) => window.Copy.Merging += (_, record) => Write(world, record);

    public void Dispose() => file.Dispose();

    private void Write(GSWorld world, DataObject? dataObject)
    {
        (var eventId, var text) = dataObject switch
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
            var month = world.nowWorldTime % GSWorld.PeriodsOfYear / 3 + 1;
            file.WriteLine($"{world.showWorldTimeYear}.{month:D2}\t{eventId}\t{Markup.Replace(text, "")}");
        }
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup { get; }
}
