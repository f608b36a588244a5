namespace Cangming.World;

/// <summary>Bloodlines, their talents and how children get them.</summary>
partial class GSActor
{
    public void InitRandomBloods(UnitCreateTmpl createTmpl, int familyBlood) => throw new NotImplementedException();
    public void InitBloodTalents() => throw new NotImplementedException();
    public static void SetBloodsFromParent(OrderedDictionary<int, int> fatherBloods, OrderedDictionary<int, int> motherBloods, OrderedDictionary<int, int> result) => throw new NotImplementedException();
    public void AddBloodTalents(int times, int pro) => throw new NotImplementedException();
    public void AddBloodTalent(int talentId) => throw new NotImplementedException();
    public void AddBloodTalent(RoleTalent? t) => throw new NotImplementedException();
    public RoleTalent? FindBloodTalent(int talentId) => throw new NotImplementedException();
    public int GetBloodTalentNum(int bloodId) => throw new NotImplementedException();
    public void ChangeBloods(int bloodId, int value) => throw new NotImplementedException();
    public bool ChangeBloodEvent(int param1, int param2, int param3, EventNode? context) => throw new NotImplementedException();
}
