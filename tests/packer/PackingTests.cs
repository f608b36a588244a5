/*
 * Packs a small project of painted pictures and JSON tables, then checks the bundles both by
 * unzipping them and through the game's own ABLoader. xUnit makes a new instance for each test
 * case, so the constructor lays out a fresh project that Dispose deletes again, and no case sees
 * another's files. A test may add rows or pictures first, but must call Pack before it opens a
 * bundle, because bundles are looked up through the manifest in the packed folder.
 */
using Cangming.Engine.Bundles;
using SkiaSharp;

namespace Cangming.Packer.Tests;

public sealed class PackingTests : IDisposable
{
    private readonly SmallProject project = new();

    public PackingTests()
    {
        project.Write("content/tables/ItemTmpl.json", """{"data":[{"id":1,"iconId":1},{"id":2,"iconId":2}]}""");
        // The area is left, top, right, bottom: 40 - 10 = 30 wide and 90 - 20 = 70 high, the size
        // expected of the cut sprite.
        project.Paint("icons/item/1.png", 128, 128, new SKRectI(10, 20, 40, 90), SKColors.Red);
        project.Paint("icons/item/2.png", 128, 128, new SKRectI(0, 0, 128, 128), SKColors.Blue);
        // No row names picture 3, so the atlas has to leave it out.
        project.Paint("icons/item/3.png", 128, 128, new SKRectI(0, 0, 128, 128), SKColors.Green);
        project.Paint("cells/0.png", 128, 64, new SKRectI(0, 0, 128, 64), SKColors.White);
    }

    public void Dispose() => project.Dispose();

    [Fact]
    public void An_atlas_holds_what_tables_name_and_remembers_the_edges_it_cut_off()
    {
        project.Pack();
        using var bundle = Open("icons_atlas_item");
        var (_, sprites) = AtlasFile.Read(bundle.Read("icons_atlas_item.atlas"));
        using var sheet = SKBitmap.Decode(bundle.Read("icons_atlas_item.sheet"));

        // Sprite 0 is expected although no picture was painted for it; its pixels must be
        // transparent.
        Assert.Equal(["0", "1", "2"], sprites.Keys.Order());
        var cut = sprites["1"];
        Assert.Equal((10, 20, 30, 70, 128, 128), (cut.Left, cut.Top, cut.Width, cut.Height, cut.CanvasWidth, cut.CanvasHeight));
        foreach (var (name, colour) in new[] { ("0", SKColor.Empty), ("1", SKColors.Red), ("2", SKColors.Blue) })
        {
            var place = sprites[name];
            Assert.Equal(colour, sheet.GetPixel(place.X, place.Y));
            Assert.Equal(colour, sheet.GetPixel(place.X + place.Width - 1, place.Y + place.Height - 1));
        }
    }

    [Theory]
    [InlineData("IslandTmpl", "dynamicRes", "building/7")]
    [InlineData("EntityTmpl", "res", "entities/7")]
    public void A_map_picture_with_a_bundle_of_its_own_is_measured_in_map_units(string table, string column, string name)
    {
        project.Write($"content/tables/{table}.json", $$"""{"data":[{"id":1,"{{column}}":7}]}""");
        project.Paint(name + ".png", 96, 48, new SKRectI(0, 0, 96, 48), SKColors.Red);
        project.Pack();
        using var bundle = Open(name);
        var (pixelsPerUnit, sprites) = AtlasFile.Read(bundle.Read("7.atlas"));

        Assert.Equal((100, 96), (pixelsPerUnit, sprites["7"].CanvasWidth));
    }

    [Fact]
    public void Only_what_changed_is_packed_anew_and_what_is_gone_goes()
    {
        var all = project.Pack();
        Assert.Equal(0, project.Pack());

        // Repainting must replace a bundle's file and not add a second one, so the deleted cell
        // picture alone lowers the count by one.
        var before = Directory.GetFiles(project.Places.Bundles).Length;
        project.Paint("icons/item/2.png", 128, 128, new SKRectI(0, 0, 128, 128), SKColors.Yellow);
        File.Delete(Path.Combine(project.Places.Art, "cells/0.png"));

        // With more than two bundles in all, the single one made next proves that the rest were
        // left alone.
        Assert.True(all > 2);
        Assert.Equal(1, project.Pack());
        Assert.Equal(before - 1, Directory.GetFiles(project.Places.Bundles).Length);
    }

    [Fact]
    public void The_game_finds_every_bundle_and_the_size_of_its_file()
    {
        project.Write("content/tables/SceneTmpl.json", """{"data":[{"id":1}]}""");
        project.Paint("sea.png", 64, 64, new SKRectI(0, 0, 64, 64), SKColors.Blue);
        project.Pack();
        var folder = project.Places.Bundles;
        var loader = new ABLoader("", "", folder, Path.Combine(folder, "windows"));
        loader.TryUseStreamingAssetsManifest();
        // Sizes go into a shared instance, keyed by file name without folder, hence GetFileName in
        // the lookup below.
        ABFileSetting.Instance.LoadVersionData(File.ReadAllBytes(Path.Combine(folder, "ver")));

        Assert.Empty(loader.GetMissingFileABList());
        Assert.Equal(["sea"], loader.GetDependencies("scenes/1"));
        Assert.Equal("cells", loader.Load("cells")!.Name);
        var file = loader.GetABFilePath("cells")!;
        Assert.Equal(new FileInfo(file).Length, ABFileSetting.Instance.TryGetFileSize(Path.GetFileName(file)));
    }

    /// <summary>
    /// Finds the file through the manifest, as the game does; the caller disposes the reader.
    /// </summary>
    private ZipFileReader Open(string bundle)
    {
        var folder = project.Places.Bundles;
        var loader = new ABLoader("", "", folder, Path.Combine(folder, "windows"));
        loader.TryUseStreamingAssetsManifest();
        return new ZipFileReader(loader.GetABFilePath(bundle)!);
    }
}
