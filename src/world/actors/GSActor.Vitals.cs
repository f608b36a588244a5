namespace Cangming.World;

/// <summary>Life, magic points, spirit and toxicity: what is used up and recovers.</summary>
partial class GSActor
{
    public void ChangeHP(int dmg, bool bSend = false) => throw new NotImplementedException();
    public void ChangeMP(int mp, bool bSend = false) => throw new NotImplementedException();
    public void ChangeSpirit(int value, bool bSend = false) => throw new NotImplementedException();
    public void ChangeDurg(int value) => throw new NotImplementedException();
    public void UpdateRecover() => throw new NotImplementedException();
}
