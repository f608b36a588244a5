using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>Who founds the family: names, sex, face, blood, and the characters that later generations are named by.</summary>
public sealed partial class CreateRoleNamePanel : LiveControl
{
    private const int GenealogyLength = 10;

    private readonly RandomSource random = Roll.Derive();
    private bool isStarted;
    private long maleFaceValue;
    private long femaleFaceValue;

    public CreateRoleNamePanel()
    {
        InitializeComponent();
        for (var i = 0; i < GenealogyLength; i++)
        {
            genealogyInput.Children.Add(new TextBox { TextAlignment = Avalonia.Media.TextAlignment.Center, Padding = new(0), FontSize = 22, Height = 46 });
        }

        bloodSelect.Children.AddRange(BloodTmpl.configs.Values.Select(row => new CreateRoleNameBloodItem(row)));
        randomBtn.Click += (_, _) => OnRandomClicked();
        faceBtn.Click += (_, _) => RandomFaceValue();
        nextBtn.Click += (_, _) => OnNextClicked();
    }

    private IEnumerable<TextBox> GenealogyBoxes => genealogyInput.Children.OfType<TextBox>();

    private IEnumerable<CreateRoleNameSexItem> SexItems => sexSelect.Children.OfType<CreateRoleNameSexItem>();

    private IEnumerable<CreateRoleNameBloodItem> BloodItems => bloodSelect.Children.OfType<CreateRoleNameBloodItem>();

    public int GetSelectSex() => SexItems.FirstOrDefault(it => it.IsChecked == true)?.SexValue ?? 0;

    public int GetSelectBlood() => BloodItems.FirstOrDefault(it => it.IsChecked == true)?.BloodId ?? 0;

    public void SetSelectSex(int sex)
    {
        SexItems.FirstOrDefault(it => it.SexValue == sex)?.ShowSelect(true);
        RefreshAvatarImage();
    }

    public void ShowBloodText(string text, string gifts = "") => (bloodDesc.Text, bloodGifts.Text) = (text, gifts);

    public void TrySetSelectBlood(int bloodId) => BloodItems.FirstOrDefault(it => it.BloodId == bloodId)?.ShowSelect(true);

    public void RandomBlood()
    {
        if (bloodSelect.Children.Count > 0)
        {
            BloodItems.ElementAt(random.Next(bloodSelect.Children.Count)).ShowSelect(true);
        }
    }

    /// <summary>Draws names anew, once more when it draws those that are there.</summary>
    public void RandomName(int sex)
    {
        var (surname, shortName) = DrawName(sex);
        if (string.IsNullOrWhiteSpace(surname) || string.IsNullOrWhiteSpace(shortName))
        {
            return;
        }

        if (surname == surnameInput.Text && shortName == shortnameInput.Text)
        {
            (surname, shortName) = DrawName(sex);
        }

        (surnameInput.Text, shortnameInput.Text) = (surname, shortName);
    }

    public void RandomGenealogy() => ShowGenealogy(ConfigDataTools.RandomGenealogy(random, GenealogyLength));

    public void RandomFaceValue()
    {
        Face = FaceDataHelper.RandomFaceValue(0, GetSelectSex());
        RefreshAvatarImage();
    }

    /// <summary>Shows the face of the chosen sex, and draws it the first time.</summary>
    public void RefreshAvatarImage()
    {
        if (Face == 0)
        {
            Face = FaceDataHelper.RandomFaceValue(0, GetSelectSex());
        }

        avatarImage.Show(Face);
    }

    public void OnRandomClicked()
    {
        RandomName(GetSelectSex());
        RandomGenealogy();
        RandomBlood();
    }

    public void OnSexSelectChanged() => RefreshAvatarImage();

    protected override void OnEnable()
    {
        if (!isStarted)
        {
            isStarted = true;
            Restore();
        }
    }

    private long Face
    {
        get => GetSelectSex() == GSConstants.ES_Woman ? femaleFaceValue : maleFaceValue;
        set
        {
            if (GetSelectSex() == GSConstants.ES_Woman)
            {
                femaleFaceValue = value;
            }
            else
            {
                maleFaceValue = value;
            }
        }
    }

    private (string Surname, string ShortName) DrawName(int sex) =>
        (ConfigDataTools.RandomSurname(random), ConfigDataTools.RandomShortName(random, sex));

    private void ShowGenealogy(string characters)
    {
        foreach (var (i, box) in GenealogyBoxes.Index())
        {
            box.Text = i < characters.Length ? characters[i].ToString() : "";
        }
    }
}
