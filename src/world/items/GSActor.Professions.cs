namespace Cangming.World;

/// <summary>The five crafts of production.</summary>
partial class GSActor
{
    public static int ProduceProfessionIdToIndex(int id) => id / 1000 - 1;

    public void SetAutoProfessionLvUp(bool isAuto) => throw new NotImplementedException();

    /// <summary>The actor's own level in the profession that any of its level ids names; 0 for none.</summary>
    public int GetProduceProfessionId(int id) => throw new NotImplementedException();
    public int GetProduceProfessionExp(int id) => throw new NotImplementedException();
    public void AddProduceProfessionExp(int professionId, int exp, int produceId, bool sucess) => throw new NotImplementedException();

    /// <summary>What it adds to the recipe's chance, in ten-thousandths.</summary>
    public int GetProduceProbEffect(MakingItemInfo proto) => throw new NotImplementedException();

    /// <summary>What it adds to the experience won from the recipe, as a share.</summary>
    public float GetProduceExpEffectProb(MakingItemInfo proto) => throw new NotImplementedException();
}
