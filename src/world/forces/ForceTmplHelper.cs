namespace Cangming.World;

/// <summary>Draws the kinds of the forces of a new world, by camp and weight.</summary>
public static class ForceTmplHelper
{
    public static FamilyTmpl? SelectGoodForceTmpl(RandomSource ran) => throw new NotImplementedException();
    public static FamilyTmpl? SelectEvilForceTmpl(RandomSource ran) => throw new NotImplementedException();

    /// <summary>The bloodline of a new family; 0 for none.</summary>
    public static int SelectBlood(RandomSource ran, FamilyTmpl ft) => throw new NotImplementedException();
}
