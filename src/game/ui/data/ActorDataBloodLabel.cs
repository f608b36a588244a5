using Avalonia.Controls;

namespace Cangming.Game.UI;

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
