using Avalonia.Controls;
using Avalonia.Media;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>Shows the name that belongs to an id, as soon as the world has told it. A click on a person's name shows them.</summary>
public sealed class PooledNameLabel : ListeningControl, DataPool.INamesListener
{
    public enum NameType : byte
    {
        none,
        actorName,
        forceName,
        islandName,
    }

    private readonly RichText text = new();

    public PooledNameLabel()
    {
        Content = text;
        text.LinkClicked += _ => OnLookClicked();
    }

    public NameType nameType { get; set; }

    public int nameId { get; private set; }

    /// <summary>What stands there now.</summary>
    public string Text => text.Text ?? "";

    /// <summary>Shows a name in a control: in itself if it is such a label, else in the one it holds or gets now.</summary>
    public static PooledNameLabel? Create(ContentControl? label, NameType nameType, int nameId)
    {
        if (label is null)
        {
            return null;
        }

        if ((label as PooledNameLabel ?? label.Content) is not PooledNameLabel pooled)
        {
            label.Content = pooled = new PooledNameLabel();
        }

        pooled.ShowName(nameType, nameId);
        return pooled;
    }

    public void SetColor(Color color) => Foreground = new SolidColorBrush(color);

    public void ShowName(NameType type, int id)
    {
        nameType = type;
        ShowName(id);
    }

    public void ShowName(int id)
    {
        nameId = id;
        Refresh();
    }

    /// <summary>Shows a text that is nobody's name.</summary>
    public void ShowNormalText(string content)
    {
        (nameType, nameId) = (NameType.none, 0);
        text.Text = RichText.Escape(content);
    }

    /// <summary>Shows the person, also one of another family.</summary>
    public void OnLookClicked()
    {
        if (nameType == NameType.actorName)
        {
            RoleInfoView.Look(nameId);
        }
    }

    void DataPool.INamesListener.OnNamesArrived() => Refresh();

    protected override void OnEnable() => Refresh();

    private void Refresh()
    {
        var name = nameType switch
        {
            NameType.actorName => NameOfActor(),
            NameType.forceName => Names.Force(nameId, ""),
            NameType.islandName => Names.Island(nameId, ""),
            _ => null,
        };
        text.Text = name ?? text.Text;
    }

    // A link also for strangers: the world is asked about them.
    private string? NameOfActor() =>
        nameId <= 0 ? "" : DataPool.Instance.RequestActorName(nameId) is { } name ? CommonTextClicker.OfActor(nameId, name) : null;
}
