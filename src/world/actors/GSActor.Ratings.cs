namespace Cangming.World;

/// <summary>Loyalty, fighting experience, money, and what an actor is worth.</summary>
partial class GSActor
{
    public void ChangeLoyalty(int value) => throw new NotImplementedException();
    public void ChangeMoney(int v) => throw new NotImplementedException();
    public void AddFightExp(int value) => throw new NotImplementedException();
    public void UpdateFlair() => throw new NotImplementedException();
    public void UpdateScore() => throw new NotImplementedException();
    public int GetScore(bool isUpdate) => throw new NotImplementedException();
    public int GetHeirPosition() => throw new NotImplementedException();
    public void ChangeName(string newName) => throw new NotImplementedException();
    public void SetAttention(bool attention) => throw new NotImplementedException();
    public void ChangeAdVideoBuffNum(int n) => throw new NotImplementedException();
}
