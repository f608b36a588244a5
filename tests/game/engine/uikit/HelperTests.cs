/*
 * Checks small helpers: flag and colour conversion, completion in a search box, and the fading of
 * a node. The flag checks are plain facts, while the other two run on headless Avalonia. The fade
 * moves only as its test advances FrameClock, so the outcome rests on counted frames.
 */
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Tests.UIKit;

public class HelperTests
{
    [Fact]
    public void Flags_and_colours_are_read_bit_by_bit()
    {
        // With 6 as 0110, CheckFlag needs both bits of 12 (1100) and fails, while TestFlag is
        // content with the shared bit 4; 9 (1001) shares none.
        Assert.Equal((true, false), (CTools.CheckFlag(6, 4), CTools.CheckFlag(6, 12)));
        Assert.Equal((true, false), (CTools.TestFlag(6, 12), CTools.TestFlag(6, 9)));
        // An int shift uses only the low five bits of its count, so index 32 lands on bit 0.
        Assert.True(CTools.TestFlagBitIndex(1, 32));
        // The lowest byte is alpha: F1, 22, 33 become red, green and blue, and 44 the opacity.
        Assert.Equal(Color.FromArgb(0x44, 0xF1, 0x22, 0x33), CTools.ConvertIntToColor(unchecked((int)0xF1223344)));
    }

    [AvaloniaFact]
    public void Tab_takes_over_the_text_that_was_meant()
    {
        var box = new InputSearchText { SearchSources = ["碧波岛", "碧落宫"] };
        var window = WindowTesting.Open(box);
        box.Focus();
        window.KeyPressQwerty(PhysicalKey.Tab, RawInputModifiers.None);
        Assert.Equal("", box.Text ?? "");

        box.Focus();
        window.KeyTextInput("碧");
        window.KeyPressQwerty(PhysicalKey.Tab, RawInputModifiers.None);
        // Both sources start with the typed character; the earlier one wins, and the caret goes
        // behind its three characters.
        Assert.Equal(("碧波岛", 3), (box.Text, box.CaretIndex));
        window.Close();
    }

    [AvaloniaFact]
    public void What_stands_in_the_way_fades_until_it_leaves()
    {
        var node = new Node();
        var fade = new AutoFade(node) { fadeDuration = 0.1 };
        fade.FadeIn();
        Assert.Equal(1, node.Opacity, 1e-6);

        // Ten frames of 0.01 fill the fade of 0.1. On the way back 4 frames (0.04) are too few,
        // and 8 more (0.12 in all) finish it.
        Pass(10, isInTheWay: true);
        Assert.Equal(0.2, node.Opacity, 0.1);
        Assert.False(Pass(4, isInTheWay: false));
        Assert.True(Pass(8, isInTheWay: false));
        Assert.Equal(1, node.Opacity);

        bool Pass(int frames, bool isInTheWay)
        {
            var isOver = false;
            for (var i = 0; i < frames; i++)
            {
                FrameClock.Advance(0.01);
                if (isInTheWay)
                {
                    fade.StayFrame();
                }

                isOver = fade.UpdateFade();
            }

            return isOver;
        }
    }
}
