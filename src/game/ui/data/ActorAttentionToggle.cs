using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Whether the player follows a person, and the switch for it.</summary>
public sealed class ActorAttentionToggle : CheckBox, ActorDataAttrEntry
{
    private int actorId;
    private bool isShowing;

    public ActorAttentionToggle()
    {
        Classes.Add("attention");
        IsCheckedChanged += (_, _) => OnSelectChanged(IsChecked == true);
        Content = "未关注";
    }

    public long GetListenDataFieldsMask() => 1L << ActorData._FLAG_ISATTENTION;

    protected override Type StyleKeyOverride => typeof(CheckBox);

    public void Show(ActorData? data)
    {
        isShowing = true;
        actorId = data?.id ?? 0;
        IsChecked = data?.isAttention == true;
        isShowing = false;
    }

    private void OnSelectChanged(bool on)
    {
        Content = on ? "已关注" : "未关注";
        if (actorId > 0 && !isShowing)
        {
            GameApp.Instance.RequestAttentionActor(actorId, on);
        }
    }
}
