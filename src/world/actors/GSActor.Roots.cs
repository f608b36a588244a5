namespace Cangming.World;

/// <summary>The spirit root and its attributes.</summary>
partial class GSActor
{
    public int GetRootAttrCount() => throw new NotImplementedException();
    public void ModifyRootAttr(int attrType, int attValue) => throw new NotImplementedException();
    public void RandomRootAttr() => throw new NotImplementedException();
    public bool ChangeRootEvent(int param1, int param2, int param3) => throw new NotImplementedException();
    public static List<T> ListRandom<T>(T[] sources) => throw new NotImplementedException();
    public bool RandomActiveBuildEvent(EventNode? context) => throw new NotImplementedException();
}
