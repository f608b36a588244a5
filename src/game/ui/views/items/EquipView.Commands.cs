/*
 * Turns clicks on the selected piece into requests, each naming the piece and, as actorId, its
 * holder. Nothing here alters the item itself, and without a selection a click sends nothing.
 * Renaming takes two steps: a prompt for the text, then a callback that checks the answer before
 * it is sent.
 */
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the player can do with the selected piece. The world decides, and tells why when it refuses.</summary>
partial class EquipView
{
    private const int LongestName = 7;

    public void OnSpriteClicked()
    {
        if (Selected is { } item)
        {
            GameApp.Instance.Send(new C2S_EquipSpirit { actorId = item.playerId, itemId = item.id });
        }
    }

    public void OnUpgradeClicked()
    {
        if (Selected is { } item)
        {
            GameApp.Instance.Send(new C2S_EquipUpgrade { actorId = item.playerId, itemId = item.id });
        }
    }

    public void OnChangeNameClicked()
    {
        if (Selected is { } item)
        {
            // The piece travels along as the box's context, so the name goes to the one that was
            // selected when the box opened, whatever is selected by the time of the answer.
            MessageInputBox.Show("", "确定", "取消", OnChangeNameCallBack, item);
        }
    }

    // Every click is sent: the record may not know of the last one yet.
    public void OnSpiritDevelopClicked(bool isSelect)
    {
        if (Selected is not { } item)
        {
            return;
        }

        // The tip does not stop the request, which goes out below either way.
        if (isSelect && item.pos <= 0)
        {
            Tip.Show(StringConfig.GetValue("Item_25"));
        }

        GameApp.Instance.Send(new C2S_EquipSpiritDevelop { actorId = item.playerId, itemId = item.id, isDevelop = isSelect });
    }

    private static void OnChangeNameCallBack(byte isOk, string text, object? param)
    {
        if (isOk != MessageBox.Confirmed || param is not ItemData item)
        {
            return;
        }

        // Seven characters pass and eight are refused, spaces at the ends not counted. Where
        // PlayerText.Check answers null, nothing is sent.
        if (text.Trim().Length > LongestName)
        {
            MessageBox.Show("道具名字最多7个字!");
        }
        else if (PlayerText.Check(text, LongestName) is { } name)
        {
            GameApp.Instance.Send(new C2S_ChangeEquipName { actorId = item.playerId, itemId = item.id, name = name });
        }
    }
}
