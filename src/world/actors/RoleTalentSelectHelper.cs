namespace Cangming.World;

/// <summary>Draws talents.</summary>
public static class RoleTalentSelectHelper
{
    public static void SelectTalentData(int num, GSActor actor) => throw new NotImplementedException();
    public static RoleTalent? AddRandomTalent(GSActor actor, int type) => throw new NotImplementedException();
    public static void SelectCreateRoleTalentData(int num, List<RoleTalent> list) => throw new NotImplementedException();
    public static int CompareTalentByMerit(RoleTalent t1, RoleTalent t2) => throw new NotImplementedException();
    public static void InitBloodTalentMap() => throw new NotImplementedException();
    public static RoleTalent? RandomBloodTalent(GSActor actor, int bloodId, int value) => throw new NotImplementedException();
}
