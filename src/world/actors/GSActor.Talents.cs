namespace Cangming.World;

/// <summary>Talents and characters.</summary>
partial class GSActor
{
    public bool ExistedTalent(int v) => throw new NotImplementedException();
    public int GetTalentCount() => throw new NotImplementedException();
    public bool CanAddTalent(RoleTalent? t) => throw new NotImplementedException();
    public RoleTalent? AddTalent(int talentId) => throw new NotImplementedException();
    public bool AddTalent(RoleTalent? t) => throw new NotImplementedException();
    public void DelTalent(RoleTalent t) => throw new NotImplementedException();
    public bool ChangeTalentEvent(int param1, int param2, int param3, EventNode? context) => throw new NotImplementedException();
    public bool ChangeWuxinEvent(int param1, int param2, int param3, EventNode? context) => throw new NotImplementedException();
    public float GetTalentForeignFriendly() => throw new NotImplementedException();
    public int GetCharacterCount() => throw new NotImplementedException();
    public CharacterTmpl? FindCharacter(int characterId) => throw new NotImplementedException();
    public void AddCharacter(int characterId) => throw new NotImplementedException();
    public void AddCharacter(CharacterTmpl? c) => throw new NotImplementedException();
    public void DelCharacter(int characterId) => throw new NotImplementedException();
    public void DelCharacter(CharacterTmpl? c) => throw new NotImplementedException();
    public void InitRandomCharacter(UnitCreateTmpl? createTmpl) => throw new NotImplementedException();
    public bool ChangeCharacterEvent(int param1, int param2, int param3) => throw new NotImplementedException();
    public string GetSurnname() => throw new NotImplementedException();
}
