namespace Cangming.Config;

/// <summary>The offices of the player's family.</summary>
public sealed class EditProfession : MapTable<int, EditProfession>
{
    [Covers(1, 12), Between(1, 12)] public int id;
    [Length(1, 5)] public string positionName = "";
    [Between(1, 9)] public int[] workId = [];
    [MostEntries(8)] public int[] efficiencyValue = []; // least skill by trade, in hundreds; 0: any

    protected override int Key => id;
}
