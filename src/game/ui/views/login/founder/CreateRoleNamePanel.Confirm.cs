using Avalonia.VisualTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What is checked before the founder is accepted, and remembered for the next family.</summary>
partial class CreateRoleNamePanel
{
    private const string kShortName = "#createRoleShortName";
    private const string kSurname = "#createRoleSurnname";
    private const string kGenealogy = "#createRoleGenealogy";
    private const string kBlood = "#createRoleBlood";
    private const string kSex = "#createRoleSex";
    private const string kMaleFaceValue = "#createRoleMaleFaceValue";
    private const string kFemaleFaceValue = "#createRoleFemaleFaceValue";
    private const int LongestName = 2;

    private static StoredSettings Settings => StoredSettings.Instance;

    public void OnNextClicked()
    {
        var (surname, shortName) = (Trimmed(surnameInput.Text), Trimmed(shortnameInput.Text));
        if ((FindNameError(surname, shortName) ?? CheckGenealogyInputError() ?? FindBannedWord(surname + shortName)) is { } error)
        {
            MessageBox.Show(error);
            return;
        }

        var host = this.FindAncestorOfType<CreateRolePanel>()!;
        var data = host.createRoleData;
        (data.surname, data.shortName, data.genealogy) = (surname, shortName, GetGenealogyInputContent());
        (data.blood, data.sex, data.faceValue) = (GetSelectBlood(), GetSelectSex(), Face);
        Remember(data);
        host.ShowDifficultyPanel();
    }

    /// <summary>Null when each box holds one character.</summary>
    public string? CheckGenealogyInputError() => GenealogyBoxes.Select((box, i) => Trimmed(box.Text) switch
    {
        [] => $"族谱第[{i}]代不能为空",
        [var character] => PlayerText.IsUnseen(character) ? $"族谱第[{i}]代不能为空" : null,
        _ => "族谱最多只能输入一个字",
    }).FirstOrDefault(error => error is not null);

    public string GetGenealogyInputContent() => string.Concat(GenealogyBoxes.Select(box => Trimmed(box.Text).FirstOrDefault('*')));

    private static string Trimmed(string? text) => (text ?? "").Trim();

    private static string? FindNameError(string surname, string shortName) => (surname.Length, shortName.Length) switch
    {
        (0, _) => "请输入[姓]!",
        ( > LongestName, _) => "[姓]最多2个文字!!",
        (_, 0) => "请输入[名字]!",
        (_, > LongestName) => "[名字]最多2个文字!",
        _ => null,
    };

    private static string? FindBannedWord(string name)
    {
        var seen = string.Concat(name.Select(character => PlayerText.IsUnseen(character) ? '*' : character));
        var filtered = ChatFilterConfig.chatWordFilter.Filter(seen, '*');
        return filtered == name ? null : $"名字[{filtered}]包含敏感字符,无法使用!";
    }

    private void Remember(CreateRoleData data)
    {
        Settings.SetString(kSurname, data.surname ?? "");
        Settings.SetString(kShortName, data.shortName ?? "");
        Settings.SetString(kGenealogy, data.genealogy ?? "");
        Settings.SetInt(kBlood, data.blood);
        Settings.SetInt(kSex, data.sex);
        Settings.SetString(kMaleFaceValue, $"{maleFaceValue}");
        Settings.SetString(kFemaleFaceValue, $"{femaleFaceValue}");
    }

    private void Restore()
    {
        var sex = Settings.GetInt(kSex);
        sex = sex is GSConstants.ES_Man or GSConstants.ES_Woman ? sex : GSConstants.ES_Man;
        surnameInput.Text = Settings.GetString(kSurname, ConfigDataTools.RandomSurname(random));
        shortnameInput.Text = Settings.GetString(kShortName, ConfigDataTools.RandomShortName(random, sex));
        ShowGenealogy(Settings.GetString(kGenealogy, ConfigDataTools.RandomGenealogy(random, GenealogyLength)));
        if (Settings.GetInt(kBlood) is not 0 and var blood)
        {
            TrySetSelectBlood(blood);
        }
        else
        {
            RandomBlood();
        }

        _ = long.TryParse(Settings.GetString(kMaleFaceValue), out maleFaceValue);
        _ = long.TryParse(Settings.GetString(kFemaleFaceValue), out femaleFaceValue);
        SetSelectSex(sex);
    }
}
