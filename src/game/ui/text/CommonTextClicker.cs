/*
 * Follows a clicked link by its prefix: Open picks the case, and what stands behind the prefix is
 * an id or the name of a view. OfActor writes links in the form that Open reads, so both share the
 * constants. Links with another prefix are ignored.
 */
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>A text whose links work: they lead to a person of the family, an island or a view.</summary>
public class CommonTextClicker : RichText
{
    private const string ActorLink = "actor:";
    private const string IslandLink = "island:";
    private const string ViewLink = "openui ";

    public CommonTextClicker() => LinkClicked += Open;

    /// <summary>A name that opens the person it belongs to.</summary>
    public static string OfActor(int id, string name) => $"<link={ActorLink}{id}>{Escape(name)}</link>";

    public static void Open(string link)
    {
        // "actor:12" leaves "12" and opens actor 12; a rest that is no number does nothing.
        if (Rest(link, ActorLink) is { } actorId)
        {
            if (int.TryParse(actorId, out var id))
            {
                OpenActor(id);
            }
        }
        else if (Rest(link, IslandLink) is { } islandId)
        {
            // Without a scene the click has no effect, not even a tip.
            if (int.TryParse(islandId, out var id) && GameScene.Current is { } map)
            {
                ShowIsland(map, id);
            }
        }
        else if (Rest(link, ViewLink) is { } view)
        {
            GameUI.OpenView(view);
        }
    }

    private static void OpenActor(int id)
    {
        if (DataCache.Instance.TryGetActor(id) is { } actor)
        {
            GameUI.Open<RoleInfoView>(actor);
        }
        else
        {
            Tip.Show("未能在家族中找到该角色!");
        }
    }

    private static void ShowIsland(GameScene map, int id)
    {
        // The map is asked first, so a failed link leaves the open views alone; they close only
        // when the island was found and the map is hidden.
        if (!map.SetLookAtIsland(id))
        {
            Tip.Show("岛屿无法定位!");
        }
        else if (!map.IsVisible)
        {
            GameUI.CloseAllView();
        }
    }

    /// <summary>
    /// Null means another kind of link. A bare "actor:" gives "", so it stays in its own branch and
    /// fails to parse there.
    /// </summary>
    private static string? Rest(string link, string start) => link.StartsWith(start, StringComparison.Ordinal) ? link[start.Length..].Trim() : null;
}
