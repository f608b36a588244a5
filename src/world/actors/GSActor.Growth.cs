namespace Cangming.World;

/// <summary>An actor's period, and its way up through the realms.</summary>
partial class GSActor
{
    public void Update(bool passYear) => throw new NotImplementedException();
    public void AddExp(int v) => throw new NotImplementedException();
    public bool TryBreakRealm() => throw new NotImplementedException();
    public int RandomBreakRealmValue() => throw new NotImplementedException();
    public void AddOneAge() => throw new NotImplementedException();
    public void ChangeRealmEffect(int value) => throw new NotImplementedException();
    public bool ChangeRealmEvent(int param1, int param2, EventNode? context) => throw new NotImplementedException();
    public void OnBreakRealmSuccess() => throw new NotImplementedException();
    public void OnBreakRealmFailed() => throw new NotImplementedException();
    public void TryUnlockNextDifficulty() => throw new NotImplementedException();
}
