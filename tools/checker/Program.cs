using Cangming.Checker;

// check FOLDER [NAME...]: checks the content in the folder; with names, tells only what is wrong in those files.
var content = ContentChecker.Read(args[0]);
if (Report.FindUnknown(content, args[1..]) is { } name)
{
    Console.Error.WriteLine($"{args[0]} has no file {name}.");
    return 2;
}

var findings = Report.Select(ContentChecker.Check(content), args[1..]);
Console.Out.Write(Report.Of(findings));
return findings.Count > 0 ? 1 : 0;
