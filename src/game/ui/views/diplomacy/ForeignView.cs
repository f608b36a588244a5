using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>The base of the views that send somebody to another force.</summary>
public abstract class ForeignView : GameView
{
    private const float TipTime = 3;

    /// <summary>The force that is courted.</summary>
    protected FriendShipData data { get; private set; }

    public override bool OnBeforeOpen(object? param)
    {
        if (param is FriendShipData force)
        {
            data = force;
        }

        return param is FriendShipData;
    }

    protected static void Refuse(string key) => Tip.Show(StringConfig.GetValue(key), TipTime);

    protected void ShowForce(PooledNameLabel name, TextBlock level)
    {
        name.ShowName(PooledNameLabel.NameType.forceName, data.forceId);
        level.Text = ForcesLvTmpl.GetPowerLvDesc(data.forceType, data.forcePower);
    }
}
