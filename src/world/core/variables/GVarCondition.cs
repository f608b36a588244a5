namespace Cangming.World;

/// <summary>One test of a variable.</summary>
/// <param name="bOr">An "or" follows it in its text.</param>
public sealed record GVarCondition(string name, string op, string value, bool bOr);
