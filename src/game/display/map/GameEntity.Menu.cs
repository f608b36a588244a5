using Avalonia;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Display;

/// <summary>What the player can do with a monster or a relic.</summary>
partial class GameEntity
{
    private const string Look = "查看";
    private const string Attack = "进攻";
    private const string Explore = "探索";

    public static IReadOnlyList<string> MonsterMenuNames { get; } = [Look, Attack];

    public static IReadOnlyList<string> FairylandMenuNames { get; } = [Explore];

    /// <summary>Where it is touched: wherever it is painted.</summary>
    public override Rect Extent => picture is { Sprite: not null }
        ? picture.Painted
        : new(-GameScene.CellSize, -GameScene.CellSize / 2, 2 * GameScene.CellSize, GameScene.CellSize);

    public static void OnMenuClicked(int menuIndex, string? menuName, object? context)
    {
        var view = menuName switch
        {
            Look => nameof(MonsterView),
            Attack => nameof(AttackView),
            Explore => nameof(YiJiView),
            _ => null,
        };
        if (view is null)
        {
            MessageBox.Show($"{menuName}未实现");
        }
        else
        {
            GameUI.OpenView(view, context as GameEntity);
        }
    }

    public override void OnPointerClick(PointerEventData data)
    {
        if (tmpl?.type switch { MonsterType => MonsterMenuNames, RelicType => FairylandMenuNames, _ => null } is { } menus)
        {
            GameUI.Instance?.menuPopup.Show(menus, OnMenuClicked, this, data.Position);
        }
    }

    public override void OnDrag(PointerEventData data) => scene.Ground.OnDrag(data);

    public override void OnScroll(PointerEventData data) => scene.Ground.OnScroll(data);

    protected override void OnDestroyed() => GameUI.Instance?.menuPopup.HideFor(this);
}
