/*
 * Shows what an advert will bring and counts down in real time. The owner sets Rest, each frame
 * takes off the time that passed, and at zero the card takes itself out of its panel and then
 * raises Ended. Rest starts at 0, so it must be set before the first frame or the card ends at
 * once.
 */
using Avalonia.Controls;

namespace Cangming.Game.Client;

/// <summary>A picture to look at for a while. It leaves the window when the time is over.</summary>
public sealed partial class AdvertCard : LiveControl
{
    public AdvertCard()
    {
        InitializeComponent();
        NeedsFrames = true;
    }

    public AdvertCard(int advertId) : this() => gift.Text = "广告 · 看完可得：" + GiftOf(AdvertisingTmpl.Find(advertId));

    public event Action? Ended;

    /// <summary>Seconds that are left.</summary>
    public double Rest
    {
        get;
        set
        {
            field = value;
            // Rounded up, so 2.1 shows 3 and 0 appears only at the end; the last step below zero
            // is not shown as negative.
            countdown.Text = $"还有{Math.Ceiling(Math.Max(value, 0))}秒";
        }
    }

    protected override void OnFrame()
    {
        Rest -= FrameClock.RealDelta;
        if (Rest <= 0)
        {
            (Parent as Panel)?.Children.Remove(this);
            // Comes after the removal, so listeners find the card already gone from its panel.
            Ended?.Invoke();
        }
    }

    /// <summary>
    /// The first match wins, so a row with merits names only those. Minutes are whole: 90 seconds
    /// show as 1. A missing row falls to the last case.
    /// </summary>
    private static string GiftOf(AdvertisingTmpl? row) => row switch
    {
        { meritNum: > 0 } => $"{row.meritNum}点功德，积到{MeritsManager.Instance.merits + row.meritNum}点",
        { refreshShop: > 0 } => $"商铺刷新{row.refreshShop}次",
        { addAccelerationTime: > 0 } => $"{row.addAccelerationTime / 60}分钟加速时间",
        { trigEventType: > 0 } => "一位新弟子来投",
        { isAddBuff: > 0 } => "此人一年之内修炼加快",
        _ => "这项天赋不用功德",
    };
}
