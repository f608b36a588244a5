using System.Text;

namespace Cangming.Checker.Tests;

/// <summary>Content of a few rows. Tables that aren't there are not asked for.</summary>
static class SmallContent
{
    /// <param name="files">Rows by table ("ItemTmpl", the rows with commas between them), or texts by path.</param>
    public static Content Of(params (string Name, string Text)[] files) => new(files.ToDictionary(
        file => file.Name.Contains('.') ? file.Name : $"tables/{file.Name}.json",
        file => Encoding.UTF8.GetBytes(file.Name.Contains('.') ? file.Text : $"{{\"data\":[\n{file.Text}\n]}}")));

    /// <summary>What the rules find, with the file in front.</summary>
    public static string[] Findings(Action<Content> rules, params (string Name, string Text)[] files)
    {
        var content = Of(files);
        rules(content);
        return [.. content.Findings.Select(finding => $"{finding.File}: {finding}")];
    }
}
