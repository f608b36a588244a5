using Cangming.Checker;

// check FOLDER [NAME...]: checks the content in the folder; with names, tells only what is wrong in those files.
var findings = Report.Select(ContentChecker.Check(ContentChecker.Read(args[0])), args[1..]);
Console.Out.Write(Report.Of(findings));
return findings.Count > 0 ? 1 : 0;
