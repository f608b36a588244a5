namespace Cangming.World;

/// <summary>What an actor does with items, its own or those of its force.</summary>
partial class GSActor
{
    public void UseItem(int id, int num) => throw new NotImplementedException();
    public void Equip(int id) => throw new NotImplementedException();
    public void UnEquip(int id) => throw new NotImplementedException();

    /// <summary>What it used, if anything.</summary>
    public ItemTmpl? AutoUseItem(int autoUseType) => throw new NotImplementedException();
    public bool TryUseItem(int param1, EventNode context) => throw new NotImplementedException();
    public void ChangeAutoEquip(bool auto) => throw new NotImplementedException();

    /// <summary>After a change of realm: puts on what suits it better.</summary>
    public void TryAutoEquip() => throw new NotImplementedException();
}
