using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The offices of the family: their names, their work, and the skills that earn them.</summary>
public sealed partial class PositionView : GameView, DataCache.IForceDataListener
{
    private const int OfficeCount = 12;

    /// <summary>The kinds of production, in the order of their flags.</summary>
    public static readonly string[] buildName = ["炼丹", "炼器", "种植", "制符", "阵法", "挖矿", "养殖", "森林", "秘境"];

    public PositionView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => OnCloseClicked();
        ok.Click += (_, _) => OnOkClicked();
        buildNode.Fill(buildName);
        for (var i = 0; i < OfficeCount; i++)
        {
            var row = new PositionNode { Index = i };
            row.edit.Click += (_, _) => OnSetClicked(row.Index);
            row.nameInput.Finished += ShowEdited;
            Rows.Add(row);
        }

        for (var skill = AttrShowType.attr_search; skill <= AttrShowType.attr_zhenfa; skill++)
        {
            Thresholds.Add(new PositionThreshold { toggle = { Content = BuildTrade.NameOf(skill) } });
        }

        PersonalNode.Children.AddRange(Rows);
        attNode.Children.AddRange(Thresholds);
    }

    /// <summary>The office in the editor.</summary>
    public int selectIndex { get; private set; }

    internal List<PositionNode> Rows { get; } = [];

    internal List<PositionThreshold> Thresholds { get; } = [];

    private static List<PositionData> Positions => DataCache.Instance.playerForceData.positions;

    public void UpdateInfo()
    {
        foreach (var row in Rows)
        {
            row.ShowName(Positions.ElementAtOrDefault(row.Index)?.name);
            row.IsVisible = row.Index < Positions.Count;
        }

        UpdateDesc();
    }

    public void UpdateDesc()
    {
        foreach (var (row, office) in Rows.Zip(Positions))
        {
            row.desc.Text = string.Join("、", buildName.Zip(office.produce).Where(it => it.Second).Select(it => it.First));
        }
    }

    public void OnSetClicked(int index)
    {
        if (Positions.ElementAtOrDefault(index) is not { } office)
        {
            return;
        }

        FinishNames();
        selectIndex = index;
        editorNode.IsVisible = true;
        buildNode.Show(office.produce);
        foreach (var (threshold, isOn) in Thresholds.Zip(office.attType))
        {
            threshold.toggle.IsChecked = isOn;
        }

        foreach (var (threshold, value) in Thresholds.Zip(office.attValue))
        {
            threshold.input.Value = value;
        }

        ShowEdited();
    }

    public void OnOkClicked()
    {
        FinishNames();
        Thresholds.ForEach(it => it.input.Finish());
        var request = new C2S_ChangePositionProduce { index = selectIndex };
        var office = request.data;
        office.name = Rows[selectIndex].OfficeName;
        office.GetProduce(true).AddRange(buildNode.Boxes.Select(it => it.IsChecked == true));
        office.GetAttType(true).AddRange(Thresholds.Select(it => it.toggle.IsChecked == true));
        office.GetAttValue(true).AddRange(Thresholds.Select(it => it.input.Value));
        GameApp.Instance.Send(request);
        Tip.Show("活计和门槛都定下了。");
    }

    /// <summary>The fields send their names as they leave the screen.</summary>
    public void OnCloseClicked() => Close();

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_POSITIONS));

    protected override void OnEnable()
    {
        UpdateInfo();

        // What was changed there and not confirmed must not pass for the office's setting.
        if (editorNode.IsVisible)
        {
            OnSetClicked(selectIndex);
        }
    }

    protected override void Redraw() => UpdateDesc();

    // A click on a button leaves the focus in the field.
    private void FinishNames() => Rows.ForEach(it => it.nameInput.Finish());

    private void ShowEdited()
    {
        editedName.Text = Rows[selectIndex].OfficeName;
        Rows.ForEach(it => it.ShowChosen(editorNode.IsVisible && it.Index == selectIndex));
    }
}
