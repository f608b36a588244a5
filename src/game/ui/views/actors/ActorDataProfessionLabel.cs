using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>A craft, and how far a person has come in it. A click explains it.</summary>
public sealed class ActorDataProfessionLabel : Button
{
    private string description = "";

    public ActorDataProfessionLabel()
    {
        Classes.Add("trait");
        Click += (_, _) =>
        {
            if (description.Length > 0)
            {
                DescView.Show(description);
            }
        };
    }

    protected override Type StyleKeyOverride => typeof(Button);

    public void SetData(int id, int exp)
    {
        var row = LifeProfessionInfo.Find(id);
        IsVisible = row is not null;
        description = row?.describe ?? "";
        Content = row is null ? null : row.lifeExe > 0 ? $"{row.name} {exp}/{row.lifeExe}" : row.name;
    }
}
