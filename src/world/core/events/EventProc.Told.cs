namespace Cangming.World;

/// <summary>What the family was told lately: it shall not hear the same story again while there are others.</summary>
partial class EventProc
{
    private const int Memory = 10 * GSWorld.PeriodsOfYear;

    private readonly Dictionary<EventTmpl, int> toldTime = [];

    public void OnTold(EventTmpl tmpl) => toldTime[tmpl] = gameWorld.nowWorldTime;

    private bool WasToldLately(EventTmpl tmpl) =>
        toldTime.TryGetValue(tmpl, out int time) && gameWorld.nowWorldTime < time + Memory;
}
