/*
 * Shares one dark palette between Tress, which fills and inks with it, and DrawBun.
 */
namespace Cangming.Painter.People;

public static class HairColours
{
    public static readonly SKColor Top = SKColor.Parse("#2A2730");
    public static readonly SKColor Foot = SKColor.Parse("#1C1A22");
    public static readonly SKColor Deep = SKColor.Parse("#121118");
}
