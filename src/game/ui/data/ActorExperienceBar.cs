using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>How far a person is on the way to the next realm.</summary>
public sealed class ActorExperienceBar : ProgressBar, ActorDataAttrEntry
{
    public long GetListenDataFieldsMask() => 1L << ActorData._FLAG_EXP | 1L << ActorData._FLAG_REALM;

    protected override Type StyleKeyOverride => typeof(ProgressBar);

    public void Show(ActorData? data)
    {
        Maximum = Math.Max(data is null ? 0 : DataCache.Instance.GetMaxLevelUpExp(data), 1);
        Value = data?.exp ?? 0;
    }
}
