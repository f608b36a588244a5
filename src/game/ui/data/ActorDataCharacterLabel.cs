namespace Cangming.Game.UI;

public sealed class ActorDataCharacterLabel : TraitLabel
{
    public void SetData(int id)
    {
        var row = CharacterTmpl.Find(id);
        Show(row?.name, row?.characteDescribe);
    }
}
