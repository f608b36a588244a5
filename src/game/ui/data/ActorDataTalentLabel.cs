namespace Cangming.Game.UI;

public sealed class ActorDataTalentLabel : TraitLabel
{
    public void SetData(int id)
    {
        var row = RoleTalent.Find(id);
        Show(row?.name, row?.describe);
    }
}
