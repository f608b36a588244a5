/*
 * Lists surnames as rows without a key, each marked Length(1, 2).
 */
namespace Cangming.Config;

/// <summary>Surnames.</summary>
public sealed class SurName : ListTable<SurName>
{
    [Length(1, 2)] public string surName = "";
}
