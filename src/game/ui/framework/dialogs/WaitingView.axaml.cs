namespace Cangming.Game.UI;

/// <summary>The screen behind <see cref="Waitting"/>: it stays while anything is waited for.</summary>
public sealed partial class WaitingView : LiveControl
{
    private readonly record struct Condition(string conditionStr, double endTimeOut);

    private readonly List<Condition> conditions = new(8);

    public WaitingView()
    {
        InitializeComponent();
        NeedsFrames = true;
    }

    public int ConditionsCount() => conditions.Count;

    public void Push(string key, double timeOut)
    {
        if (string.IsNullOrEmpty(key))
        {
            Log.Error("push waitKey is empty!");
            return;
        }

        conditions.Add(new Condition(key, FrameClock.Now + timeOut));
        IsVisible = true;
    }

    public void Remove(string key)
    {
        if (string.IsNullOrEmpty(key))
        {
            Log.Error("rmv waitKey is empty!");
            return;
        }

        conditions.RemoveAll(it => it.conditionStr == key);
        IsVisible = conditions.Count > 0;
    }

    public void Clear()
    {
        conditions.Clear();
        IsVisible = false;
    }

    protected override void OnFrame()
    {
        text.Text = "请稍候" + new string('。', (int)(FrameClock.Now * 2) % 4);
        if (conditions.RemoveAll(it => it.endTimeOut < FrameClock.Now) > 0)
        {
            IsVisible = conditions.Count > 0;
        }
    }
}
