using Avalonia.Controls;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>An actor's face: layers of pictures, whose numbers are the bytes of its face value, the lowest first.</summary>
public sealed class ActorAvatarImage : Panel, ActorDataAttrEntry
{
    private const string Heads = "head";
    private const string Monsters = "monster";

    public ActorAvatarImage()
    {
        partIcons = [.. Enumerable.Range(0, FaceDataHelper.kPartNum).Select(_ => new IconImage { iconType = Heads })];
        Children.AddRange(partIcons);
    }

    /// <summary>The lowest layer first.</summary>
    public IconImage[] partIcons { get; }

    public long GetListenDataFieldsMask() => 1L << ActorData._FLAG_FACEVALUE | 1L << ActorData._FLAG_AGE;

    public void Show(ActorData? data)
    {
        if (data is null || data.type == GSConstants.EAT_Role)
        {
            Show(Heads, data is null ? 0 : Portrait.FaceOf(data));
            return;
        }

        // Beasts have one picture for all.
        partIcons[0].SetIcon(Monsters, (int)data.faceValue);
        foreach (var part in partIcons.Skip(1))
        {
            part.SetIcon(Monsters, 0);
        }
    }

    public void Show(long faceValue) => Show(partIcons[0].iconType, faceValue);

    private void Show(string? type, long faceValue)
    {
        for (var i = 0; i < partIcons.Length; i++)
        {
            partIcons[i].SetIcon(type, (int)(faceValue >> (8 * i) & 0xFF));
        }
    }
}
