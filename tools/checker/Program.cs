using Cangming.Checker;

// check FOLDER [NAME...]: checks the content in the folder; with names, tells only what is wrong in those files.
var names = args.Skip(1).ToHashSet(StringComparer.OrdinalIgnoreCase);
var findings = ContentChecker.Check(args[0])
    .Where(finding => names.Count == 0 || names.Contains(Path.GetFileNameWithoutExtension(finding.File)))
    .ToList();

var output = new StringWriter();
foreach (var file in findings.GroupBy(finding => finding.File))
{
    output.WriteLine($"content/{file.Key}: {file.Count()}");
    foreach (var finding in file)
        output.WriteLine($"  {finding}");
    output.WriteLine();
}
output.WriteLine(findings.Count switch
{
    0 => "The content is sound.",
    1 => "1 finding.",
    _ => $"{findings.Count} findings.",
});
Console.Out.Write(output);
return findings.Count > 0 ? 1 : 0;
