using Avalonia.Controls;

namespace Cangming.Game.UI;

/// <summary>A trait with a name, which a click explains. Without one it is hidden.</summary>
public abstract class TraitLabel : Button
{
    private string? description;

    protected TraitLabel()
    {
        Classes.Add("trait");
        Click += (_, _) => OnClicked();
    }

    protected override Type StyleKeyOverride => typeof(Button);

    public void OnClicked()
    {
        if (!string.IsNullOrEmpty(description))
        {
            DescView.Show(description);
        }
    }

    protected void Show(string? name, string? description)
    {
        this.description = description;
        Content = name;
        ToolTip.SetTip(this, description);
        IsVisible = name is not null;
    }
}

public sealed class ActorDataTalentLabel : TraitLabel
{
    public void SetData(int id)
    {
        var row = RoleTalent.Find(id);
        Show(row?.name, row?.describe);
    }
}

public sealed class ActorDataCharacterLabel : TraitLabel
{
    public void SetData(int id)
    {
        var row = CharacterTmpl.Find(id);
        Show(row?.name, row?.characteDescribe);
    }
}

public sealed class ActorDataBloodLabel : TraitLabel
{
    /// <summary>A bloodline and how strong it runs.</summary>
    public void SetData(int id, int value)
    {
        var row = BloodTmpl.Find(id);
        Show(row is null ? null : row.name + (value < 1 ? "(血脉稀薄)" : $"({value})"), row?.describe);
        ToolTip.SetTip(this, $"括号里是纯度，越纯越容易传给子女。{BloodGifts.Describe(id)}");
    }
}
