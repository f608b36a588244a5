using Avalonia;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using Cangming.Game.Display;
using Cangming.Game.UI;
using static Cangming.Game.Tests.Display.Theatre;

namespace Cangming.Game.Tests.Display;

public sealed class BattleNumTests : IDisposable
{
    private readonly Theatre theatre = new();

    private static BattleNumManager Numbers => BattleNumManager.Instance!;

    [AvaloniaTheory]
    [InlineData(0, "")]
    [InlineData(-407, "407")]
    [InlineData(int.MinValue, "2147483648")]
    public async Task Every_digit_is_shown_in_a_row_around_its_point(int number, string digits)
    {
        await theatre.Open(Duel());
        var config = Numbers.healNumberConfig! with { motion = new BattleNumMotion { randomOffset = default } };
        Numbers.AddNumber(config, number, new Point(300, 200));
        Numbers.ShowExpNumber(number, default);
        var mesh = new VertexList();
        Numbers.drawList[0].OnDraw(mesh, default);

        var corners = mesh.Corners().ToList();
        var read = corners.Chunk(4).Select(quad => Array.FindIndex(config.sprites, it => it!.Area.ToRect(1).Contains(new Point(
            quad.Average(corner => corner.Place.X) * it.Texture.Size.Width, (1 - quad.Average(corner => corner.Place.Y)) * it.Texture.Size.Height))));
        Assert.Equal(digits, string.Concat(read));
        Assert.Equal(digits.Length + 1, Numbers.drawList[1].drawCount);
        Assert.True(number == 0 || Math.Abs(corners[0].Position.X + corners[^1].Position.X - 600) < 2);
        Assert.Equal(Avalonia.Media.Colors.White, Numbers.drawList[0].mColor);
    }

    [AvaloniaFact]
    public async Task Numbers_are_limited_keep_to_real_time_and_leave_with_their_window()
    {
        await theatre.Open(Duel());
        theatre.View.SetPlaySpeedState(2);
        Numbers.AddNumber(Numbers.healNumberConfig! with { sprites = [] }, 1, default);
        for (var i = 0; i < 1100; i++)
        {
            Numbers.ShowFriendParryHint(new Point(100, 20));
        }

        Assert.Equal(["BattleNumberConfig 没有正确设置"], theatre.Errors);
        Assert.Equal((1025, 700), (Numbers.drawList.Count, Numbers.drawList[0].position.Y));
        Assert.Equal(Numbers.hintMotion.lifeTime, PlayUntil(() => Numbers.drawList.Count == 0), 0.02);
        GameUI.DestoryInstance();
        Assert.Null(BattleNumManager.Instance);
    }

    public void Dispose() => theatre.Dispose();
}
