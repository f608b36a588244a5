using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Cangming.Packer;

/// <summary>
/// The notices that a program owes to the libraries in it, as their packages carry them. Some name only the licence, or
/// are silent about a library within them: those texts lie in a folder, named as the licence or the package.
/// </summary>
sealed partial class Notices(string packages, string texts)
{
    private const string RuntimePack = "runtimepack.";

    /// <summary>Throws when a package has none. The folder is the one that the program was published to.</summary>
    public string Of(string program)
    {
        var notices = PackagesIn(program).SelectMany(package => NoticesOf(package).Select(text => (Package: package, Text: text)))
            .GroupBy(notice => notice.Text, notice => notice.Package)
            .Select(group => $"{new string('=', 80)}\n{string.Join('\n', group)}\n{new string('=', 80)}\n\n{group.Key}\n");
        return string.Join("\n\n", notices);
    }

    /// <summary>As "name/version", those of which a file is really there.</summary>
    private static IEnumerable<string> PackagesIn(string program)
    {
        var list = JsonNode.Parse(File.ReadAllText(Directory.GetFiles(program, "*.deps.json").Single()))!;
        foreach (var (library, parts) in list["targets"]![(string)list["runtimeTarget"]!["name"]!]!.AsObject())
        {
            var files = new[] { "runtime", "native" }.SelectMany(kind => parts![kind]?.AsObject().Select(file => file.Key) ?? []);
            if ((string?)list["libraries"]![library]!["type"] != "project" && files.Any(file => File.Exists(Path.Combine(program, Path.GetFileName(file)))))
            {
                yield return library.StartsWith(RuntimePack) ? library[RuntimePack.Length..] : library;
            }
        }
    }

    private List<string> NoticesOf(string package)
    {
        var folder = Path.Combine(packages, package.ToLowerInvariant());
        var notices = Directory.GetFiles(folder).Where(file => NoticeFile().IsMatch(Path.GetFileName(file))).Order(StringComparer.Ordinal)
            .Select(File.ReadAllText).ToList();
        var about = XDocument.Load(Directory.GetFiles(folder, "*.nuspec").Single()).Descendants().ToLookup(it => it.Name.LocalName, it => it.Value);
        if (notices.Count == 0 && TextOf(about["license"].FirstOrDefault()) is { } licence)
        {
            notices.Add($"{about["copyright"].Concat(about["authors"]).First()}\n\n{licence}");
        }

        if (notices.Count == 0)
        {
            throw new InvalidDataException($"{package} has no notice. Its licence's text belongs into {texts}.");
        }

        if (TextOf(package.Split('/')[0]) is { } more)
        {
            notices.Add(more);
        }

        return [.. notices.Select(text => text.ReplaceLineEndings("\n").Trim())];
    }

    private string? TextOf(string? name) => Path.Combine(texts, name + ".txt") is var file && File.Exists(file) ? File.ReadAllText(file) : null;

    [GeneratedRegex("^(licen[cs]e|copying|notice|third-?party-?notices)", RegexOptions.IgnoreCase)]
    private static partial Regex NoticeFile();
}
