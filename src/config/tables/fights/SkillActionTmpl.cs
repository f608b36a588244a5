namespace Cangming.Config;

/// <summary>How skills look in a replay. Delays are shares of the user's animation.</summary>
public sealed class SkillActionTmpl : MapTable<int, SkillActionTmpl>
{
    public int id;
    [Unread] public int attackPosition;
    [AtLeast(0)] public int oneselfEffect;
    public float oneselfEffectDelay;
    [Unread] public int targetEffect;
    public float ReadyTime; // the hit
    [Unread] public float ballisticDelay;
    [AtLeast(0)] public int skillEffect; // on each target
    public float skillEffectDelay;
    [Unread] public string[] sound = [];
    [Filled] public string action = ""; // the user's animation
    [Between(0, 0)] public int ballisticId; // nothing is launched: the hit is shown as without one
    [Unread] public int ballisticPos;
    [Unread] public int isPhantom;
    [Between(0, 2)] public int useModelAnimationDelay; // from 1 on the hit comes at 0.65

    protected override int Key => id;
}
