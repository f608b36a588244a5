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
