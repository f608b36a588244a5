using System.Text.RegularExpressions;
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>One place for a saved family: begins there, or clears it.</summary>
public sealed partial class SelectRecordItem : LiveControl
{
    private const string Empty = "无存档数据!";

    private int recordIndex = -1;
    private string? recordStr;
    private bool isPrevious;

    public SelectRecordItem()
    {
        InitializeComponent();
        startBtn.Click += (_, _) => OnStartRecordClicked();
        clearBtn.Click += (_, _) => OnClearRecordClicked();
    }

    public void SetData(int recordIndex, string? str)
    {
        this.recordIndex = recordIndex;
        slotText.Text = $"存档{recordIndex}";
        SetRecordDesc(str);
    }

    public void SetRecordDesc(string? str)
    {
        recordStr = str;
        isPrevious = str?.StartsWith(GameApp.OnlyPrevious) == true;
        var content = isPrevious ? str![GameApp.OnlyPrevious.Length..] : str;
        var summary = SummaryPattern().Match(content ?? "");
        lossText.IsVisible = isPrevious;
        nameText.Text = summary.Groups["name"].Value;
        nameText.IsVisible = nameText.Text.Length > 0;
        recordDesc.Text = summary.Success
            ? $"{(nameText.IsVisible ? $"{summary.Groups["realm"]}　{summary.Groups["age"]}岁" : "族长已经不在")}\n{summary.Groups["time"]}"
            : content ?? Empty;
        savedText.Text = summary.Success ? $"存于{summary.Groups["saved"]}" : "";
        emblem.Emblem = str is null ? "explore" : summary.Success ? "family" : "chronicle";
        startBtn.Content = str is null ? "开创世家" : isPrevious ? "从上一份继续" : "继续";
        clearBtn.IsVisible = str is not null;
    }

    public void OnStartRecordClicked()
    {
        if (recordStr is null)
        {
            this.FindAncestorOfType<LoginScene>()?.ShowCreateRolePanel(recordIndex);
        }
        else if (Load(out var isOtherVersion) is { } error)
        {
            // It may have been damaged since the slots were shown, and what is wrong inside shows only now.
            Refresh(isNewestBroken: !isOtherVersion && error != GSWorld.SavedByNewerGame);
            if (isOtherVersion)
            {
                MessageBox.Show("存档不兼容,是否清理存档?" + error, "确定", "取消", ConfirmClearErrorSaveRecord);
            }
            else
            {
                MessageBox.Show(error);
            }
        }
    }

    public void OnClearRecordClicked()
    {
        Refresh();
        if (recordStr is not null)
        {
            MessageBox.Show($"你确定要清除存档[{recordIndex}]数据吗?", "确定", "取消", ConfirmDeleteSaveRecord);
        }
        else
        {
            MessageBox.Show("当前无存档数据!");
        }
    }

    public void ConfirmClearErrorSaveRecord(byte ret, object? param) => ConfirmDeleteSaveRecord(ret, param);

    public void ConfirmDeleteSaveRecord(byte ret, object? param)
    {
        if (ret == MessageBox.Confirmed)
        {
            // Another save may have come there since the question.
            if (GameApp.Instance.GetRecordInfo(recordIndex) == recordStr)
            {
                GameApp.Instance.ClearRecord(recordIndex);
            }

            Refresh();
        }
    }

    // Whoever goes on with the save before loses the newest: what held that may have let go of it by now.
    private string? Load(out bool isOtherVersion)
    {
        var error = GameApp.Instance.LoadSavedWorld(recordIndex, out isOtherVersion);
        return error is not null && isPrevious ? GameApp.Instance.LoadSavedWorld(recordIndex, out isOtherVersion, isPrevious) : error;
    }

    private void Refresh(bool isNewestBroken = false) => SetRecordDesc(GameApp.Instance.GetRecordInfo(recordIndex, isNewestBroken));

    [GeneratedRegex("^(角色:(?<name>.*),年龄:(?<age>.*),境界:(?<realm>.*),)?进度:(?<time>.*),数据版本:.*,存档时间:(?<saved>.*):..$")]
    private static partial Regex SummaryPattern();
}
