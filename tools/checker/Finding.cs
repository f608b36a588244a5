namespace Cangming.Checker;

/// <summary>A place in the content that breaks a rule.</summary>
/// <param name="File">Path below the content folder.</param>
/// <param name="Line">From 1; 0 when something is missing that has no line.</param>
/// <param name="Row">Key and name of the row.</param>
/// <param name="Column">The column with its value as it stands in the file.</param>
/// <param name="Rule">What must hold, in plain words.</param>
public sealed record Finding(string File, int Line, string Row, string Column, string Rule)
{
    /// <summary>The same for findings that differ only in their rows and values.</summary>
    public (string Column, string Rule) Kind => (Column.Split(' ')[0], Rule);

    public override string ToString()
    {
        string[] place = [Line > 0 ? $"line {Line}" : "", Row, Column];
        var where = string.Join(", ", place.Where(part => part.Length > 0));
        return where == "" ? Rule : $"{where}: {Rule}";
    }
}
