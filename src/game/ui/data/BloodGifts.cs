namespace Cangming.Game.UI;

/// <summary>What a bloodline gives: its talents.</summary>
public static class BloodGifts
{
    public static string Describe(int bloodId) => string.Join('\n', RoleTalent.configs.Values
        .Where(it => it.bloodId == bloodId)
        .Select(it => $"{it.name}{EffectOf(it)}纯度{it.needBloodNum}起")
        .Prepend($"纯度每满{GAMECFG.Instance.bloodTalentValue}，得其中一样天赋："));

    // A talent's text begins with its figures, in brackets.
    private static string EffectOf(RoleTalent talent) => talent.describe.IndexOf('）') is >= 0 and var end ? talent.describe[..(end + 1)] : "　";
}
