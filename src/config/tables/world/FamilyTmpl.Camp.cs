/*
 * Derives a force's side from camp: 2 alone is evil.
 */
namespace Cangming.Config;

public sealed partial class FamilyTmpl
{
    public bool IsEvil => camp == 2;
}
