namespace Cangming.Checker.Assets;

/// <summary>Every figure and effect that the game asks for. Each has a folder and a bundle of its own.</summary>
public static class Models
{
    public static IEnumerable<Asset> Fighters(Content content) =>
    [
        // Whoever has no realm of the table looks like this.
        Model("units", 1),
        .. NamedBy<RoleState>(content, nameof(RoleState.roleRes), "units"),
        .. NamedBy<UnitCreateTmpl>(content, nameof(UnitCreateTmpl.monsterRes), "units"),
    ];

    public static IEnumerable<Asset> Effects(Content content) =>
    [
        .. NamedBy<SkillActionTmpl>(content, nameof(SkillActionTmpl.oneselfEffect), "effects"),
        .. NamedBy<SkillActionTmpl>(content, nameof(SkillActionTmpl.skillEffect), "effects"),
    ];

    private static Asset Model(string folder, long number) => new($"{folder}/{number}", $"{folder}/{number}", number.ToString());

    private static IEnumerable<Asset> NamedBy<TRow>(Content content, string column, string folder) =>
        from row in content.Rows<TRow>()
        from number in content.TableOf<TRow>().Find(column)!.Numbers(row!)
        where number > 0
        select Model(folder, number) with { Row = row, Column = column };
}
