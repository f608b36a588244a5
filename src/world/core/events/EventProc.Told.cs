namespace Cangming.World;

/// <summary>What the family was told lately: what follows upon an event shall not be the same story again.</summary>
partial class EventProc
{
    private const int Memory = 10 * GSWorld.PeriodsOfYear;

    private readonly Dictionary<EventTmpl, int> toldTime = [];

    public void OnTold(EventTmpl tmpl) => toldTime[tmpl] = gameWorld.nowWorldTime;

    private bool WasToldLately(EventTmpl tmpl) =>
        toldTime.TryGetValue(tmpl, out int time) && gameWorld.nowWorldTime < time + Memory;
}
