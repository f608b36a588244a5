using System.Diagnostics;
using Cangming.Packer;

// packer [NAME...]: packs what the game shows and knows, as far as it changed, and checks it. With names, tells
// everything that is wrong in those files; else the first findings of each kind.
// packer --release VERSION PROGRAM SERVICE ARCHIVE: see tools/release/run.
if (args is ["--release", var version, var program, var service, var archive])
{
    try
    {
        new Release(Places.Find(), version).Write(program, service, archive);
        return 0;
    }
    catch (InvalidDataException error)
    {
        Console.Error.WriteLine(error.Message);
        return 1;
    }
}

var watch = Stopwatch.StartNew();
var places = Places.Find();
if (!Makers.Run(places))
{
    return 1;
}

var memory = new Memory(Path.Combine(places.Memory, "packed.json"));
var digests = new Digests();
var content = ContentChecker.Read(places.Content);
var bundles = new BundleList(content, places).Make();
var made = new BundleFolder(places.Bundles, memory, digests).Write(bundles);
Configs.Write(places);
memory.Save();
Console.WriteLine($"{made} of {bundles.Count} bundles packed in {watch.Elapsed.TotalSeconds:0.0} s");

var findings = Report.Select(ContentChecker.Check(content, PackedReader.Read(places.Bundles, places.Font)), args);
Console.Out.Write(Report.Of(findings, isShort: args.Length == 0));
return 0;
