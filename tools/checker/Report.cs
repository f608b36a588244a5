namespace Cangming.Checker;

/// <summary>Findings for people, by file.</summary>
public static class Report
{
    /// <summary>The findings in files with these names; all of them when there is no name.</summary>
    public static IReadOnlyList<Finding> Select(IEnumerable<Finding> findings, IReadOnlyCollection<string> names) =>
    [
        .. findings.Where(finding => names.Count == 0 || names.Any(name => IsNamed(finding.File, name))),
    ];

    /// <summary>The first name that no file has.</summary>
    public static string? FindUnknown(Content content, IEnumerable<string> names) =>
        names.FirstOrDefault(name => !content.Files.Keys.Any(file => IsNamed(file, name)));

    /// <param name="isShort">Tells only the first finding of each kind.</param>
    public static string Of(IReadOnlyList<Finding> findings, bool isShort = false)
    {
        var output = new StringWriter();
        foreach (var file in findings.GroupBy(finding => finding.File))
        {
            output.WriteLine($"content/{file.Key}: {file.Count()}");
            foreach (var kind in file.GroupBy(finding => isShort ? (object)finding.Kind : finding))
            {
                var more = kind.Count() - 1;
                output.WriteLine($"  {kind.First()}{(more > 0 ? $", and {more} more" : "")}");
            }
            output.WriteLine();
        }
        output.WriteLine(findings.Count switch
        {
            0 => "The content is sound.",
            1 => "1 finding.",
            _ => $"{findings.Count} findings.",
        });
        return output.ToString();
    }

    private static bool IsNamed(string file, string name) =>
        Path.GetFileNameWithoutExtension(file).Equals(name, StringComparison.OrdinalIgnoreCase);
}
