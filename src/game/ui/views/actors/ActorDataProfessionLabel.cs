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
        ToolTip.SetTip(this, row is null ? null : DescribeRise(row));
    }

    private static string DescribeRise(LifeProfessionInfo row)
    {
        if (LifeProfessionInfo.Find(row.id + 1) is not { } next)
        {
            return "这门技艺已到了顶。";
        }

        var realm = row.needState > 0 ? $"、境界到了{RoleState.Find(row.needState)?.stateName}" : "";
        var deed = MakingItemInfo.Find(row.lifeMakeId) is { } test ? $"做成一份{test.itemName}" : "再做一份";
        return $"主持这门活计，每做一份都长经验。经验满{row.lifeExe}{realm}之后，{deed}，便升为{next.name}。技艺越高，能做的越多，成算也越大。";
    }
}
