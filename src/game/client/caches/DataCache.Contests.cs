/*
 * Keeps one copy of each announced contest and tells listeners after each change. News of a known
 * id is merged into the copy, other news adds one.
 */
namespace Cangming.Game.Client;

/// <summary>The contests that are announced.</summary>
partial class DataCache
{
    public interface IContestListener
    {
        void OnUpdate(ContestData updateData);

        void OnDelete();
    }

    private readonly Listeners<IContestListener> contestListeners = new();

    public List<ContestData> contestList { get; } = [];

    public void AddContestListener(IContestListener listener) => contestListeners.Add(listener);

    public void RemoveContestListener(IContestListener listener) => contestListeners.Remove(listener);

    public ContestData? TryGetContestData(int id) => contestList.Find(it => it.id == id);

    public void AddContest(ContestData data)
    {
        if (TryGetContestData(data.id) is { } contest)
        {
            // Merged in place, so whoever holds this record sees the new values.
            contest.Update(data);
        }
        else
        {
            // A clone, so that later changes to the sender's record do not reach the list.
            contestList.Add(data.Clone());
        }

        OnContestUpdate(data);
    }

    public void DeleteContest(int id)
    {
        // Listeners are told even if nothing matched, and get no id, so they have to read
        // contestList again.
        contestList.RemoveAll(it => it.id == id);
        OnContestDelete();
    }

    private void OnContestUpdate(ContestData data) => contestListeners.Tell(it => it.OnUpdate(data));

    private void OnContestDelete() => contestListeners.Tell(it => it.OnDelete());
}
