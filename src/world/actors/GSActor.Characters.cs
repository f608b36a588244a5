namespace Cangming.World;

/// <summary>The characters an actor has.</summary>
partial class GSActor
{
    public int GetCharacterCount() => characters.Count;

    public CharacterTmpl? FindCharacter(int characterId) => characters.Find(character => character.id == characterId);

    public void AddCharacter(int characterId) => AddCharacter(CharacterTmpl.Find(characterId));

    /// <summary>Nobody has a character twice. The attributes follow when they are next computed.</summary>
    public void AddCharacter(CharacterTmpl? c)
    {
        if (c != null && !characters.Contains(c))
        {
            characters.Add(c);
            CalcAttGroupEffect(c.attrValueId, true);
            CountPracticeTrait(c.skillSpeedId, 1);
            PutCharacters(syncData);
        }
    }

    public void DelCharacter(int characterId) => DelCharacter(CharacterTmpl.Find(characterId));

    public void DelCharacter(CharacterTmpl? c)
    {
        if (c != null && characters.Remove(c))
        {
            CalcAttGroupEffect(c.attrValueId, false);
            CountPracticeTrait(c.skillSpeedId, -1);
            PutCharacters(syncData);
        }
    }

    /// <summary>Draws as many different ones as the template says.</summary>
    public void InitRandomCharacter(UnitCreateTmpl? createTmpl)
    {
        if (createTmpl is not { characterNum: > 0 })
        {
            return;
        }

        List<CharacterTmpl> pool = [.. CharacterTmpl.configs.Values];
        for (var i = 0; i < createTmpl.characterNum && pool.Count > 0; i++)
        {
            var drawn = GSWorld.ran.Next(pool.Count);
            AddCharacter(pool[drawn]);
            pool.RemoveAt(drawn);
        }
    }

    /// <summary>Takes a character (0), gives one (1), or changes the first into the second (2).</summary>
    public bool ChangeCharacterEvent(int param1, int param2, int param3)
    {
        switch (param1)
        {
            case 0:
                DelCharacter(param2);
                break;
            case 1:
                AddCharacter(param2);
                break;
            case 2 when FindCharacter(param2) is { } old:
                DelCharacter(old);
                AddCharacter(param3);
                break;
        }

        RecalAttValue(false, true);
        return true;
    }
}
