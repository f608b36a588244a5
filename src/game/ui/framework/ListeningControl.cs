using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>As long as it is in sight, it hears of each kind of change in the caches that it has the listener's interface for.</summary>
public class ListeningControl : LiveControl
{
    protected sealed override void OnActiveChanged(bool isActive)
    {
        DataPool.Instance.SetListening(this, isActive);
        DataCache.Instance.SetListening(this, isActive);
    }
}
