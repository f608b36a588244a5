namespace Cangming.Game.UI.Views;

/// <summary>One thing that a group can ask of a member. Its value is the place of the option chosen.</summary>
public sealed record GroupCondition(string Head, string Hint, IReadOnlyList<string> Options)
{
    public const string Any = "不限";

    public static GroupCondition Roots { get; } = new("灵根", "只给灵根恰是这个数目的人", [Any, "单灵根", "双灵根", "三灵根", "四灵根", "五灵根"]);

    /// <summary>With the names that the offices have now.</summary>
    public static GroupCondition Office => new("职位", "只给担任这一职位的人；「无」是不论职位", Offices.GetNames());
}
