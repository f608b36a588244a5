namespace Cangming.World;

/// <summary>How an actor comes into being. The caller places it and brings it into the world.</summary>
partial class GSActor
{
    /// <summary>From what is known of it; the caller fills in the rest.</summary>
    public GSActor(GSWorld world, int id, int tmplId, string name, byte sex, int faceScore, long faceValue,
        int fatherId, int motherId, short generation) => throw new NotImplementedException();

    /// <summary>Somebody new; the founder as the player made them in <paramref name="crd"/>.</summary>
    public GSActor(GSWorld world, int id, UnitCreateTmpl createTmpl, string name, int familyBlood, int extraBlood,
        short generation, CreateRoleData? crd, byte sex = 0) => throw new NotImplementedException();

    /// <summary>A child of two actors.</summary>
    public GSActor(GSWorld world, int id, UnitCreateTmpl createTmpl, string name, byte sex, int faceScore,
        GSActor fatherActor, GSActor motherActor, int[]? fixedTalents, int randomTalentNum, int randomTalentPro,
        int spiritRoot) => throw new NotImplementedException();

    public void InitAge(UnitCreateTmpl createTmpl) => throw new NotImplementedException();
    public void RanodmWuxin(int type, int value) => throw new NotImplementedException();
    public void InitEnd() => throw new NotImplementedException();
    public int GetActorType() => throw new NotImplementedException();
    public int GetRealmPower() => throw new NotImplementedException();
    public bool IsRole() => throw new NotImplementedException();
    public bool IsPet() => throw new NotImplementedException();
}
