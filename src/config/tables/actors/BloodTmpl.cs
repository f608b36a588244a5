/*
 * Keys each bloodline by its id, which the rule keeps between 1 and 32767.
 */
namespace Cangming.Config;

/// <summary>The bloodlines.</summary>
public sealed class BloodTmpl : MapTable<int, BloodTmpl>
{
    [Between(1, short.MaxValue)] public int id;
    [Filled] public string name = "";
    [Filled] public string describe = "";

    protected override int Key => id;
}
