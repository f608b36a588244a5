namespace Cangming.World;

/// <summary>The attributes: a base by realm, what is added to it, and the value that follows.</summary>
partial class GSActor
{
    public int GetAttValue(int index) => throw new NotImplementedException();
    public void SetAttValue(int index, int value) => throw new NotImplementedException();
    public void ModAttValue(int index, int value) => throw new NotImplementedException();
    public void OnLoyaltyChanged() => throw new NotImplementedException();
    public void ModAttModValue(int index, int value, bool isEncounter = false) => throw new NotImplementedException();
    public void SetAttRecalFlag(int index) => throw new NotImplementedException();
    public void CancelAttMod(int index, bool bRecal) => throw new NotImplementedException();
    public int CalAttMod(int nBaseValue, int index) => throw new NotImplementedException();
    public void RecalAttValue(bool isRecal, bool isSend) => throw new NotImplementedException();
    public void InitAttValue() => throw new NotImplementedException();
    public int GetLife() => throw new NotImplementedException();
    public void CalcAttGroupEffect(int id, bool isAdd, bool isRecalAtt = false, int multiple = 1, FightBuffData? fightBuff = null) => throw new NotImplementedException();
    public void CalcEquipEffect(GSItem item, bool isAdd) => throw new NotImplementedException();
    public int GetMoveSpeed() => throw new NotImplementedException();
    public int GetBuildAttValue(int typeId) => throw new NotImplementedException();
}
