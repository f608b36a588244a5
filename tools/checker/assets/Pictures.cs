/*
 * Builds the list of pictures to look for, each with its file, its bundle, its name there and its
 * wanted size. Of joins fixed names with names made from table columns. Islands and Buildings
 * derive sizes from their rows, NamedBy turns the numbers of a column into pictures, WithOwnBundle
 * gives such pictures a bundle each, and Fixed serves names that stand in no table. A width or
 * height of 0 means that any will do.
 */
namespace Cangming.Checker.Assets;

/// <summary>Every picture that the game asks for, with the place where it looks for it.</summary>
public static class Pictures
{
    /// <summary>
    /// Pixels for one cell of an island's width or height on the map: 3 cells take 144 pixels.
    /// </summary>
    private const int MapCell = 48;
    /// <summary>
    /// Used only by WithOwnBundle; the other pictures have 1 or 2 pixels per unit.
    /// </summary>
    private const int PixelsPerMapUnit = 100;

    /// <summary>
    /// The names "0" to "9". Ranges cut from it leave out their end, so digits[1..5] is "1" to "4".
    /// </summary>
    private static readonly string[] digits = [.. Enumerable.Range(0, 10).Select(digit => digit.ToString())];

    /// <summary>
    /// The second argument is a count, so these are 201 to 206.
    /// </summary>
    private static readonly IEnumerable<int> children = Enumerable.Range(201, 6);

    /// <summary>
    /// Names without their prefix: Of asks for "emblem-home" and so on, in the bundle ui.
    /// </summary>
    private static readonly string[] emblems =
    [
        "home", "kin", "roster", "recruit", "office", "reward", "workshop", "work", "warehouse", "shop", "islands", "explore", "diplomacy",
        "contest", "family", "scriptures", "ranks", "chronicle", "build", "sow", "enlarge", "islanders", "settle",
    ];

    /// <summary>
    /// The order matters where a file is listed twice, as PictureRules keeps the first. A head that
    /// both HeaderImage and the fixed numbers name is therefore reported with its row. In
    /// "numbers", six sets of ten digits, twelve hints and the bare "exp" make 73 names, so "exp"
    /// is a picture beside "exp-0" to "exp-9".
    /// </summary>
    public static IEnumerable<Picture> Of(Content content) =>
    [
        .. Islands(content),
        .. Buildings(content),
        .. NamedBy<EntityTmpl>(content, nameof(EntityTmpl.staticRes), "map", "map", 144, 144, 1),
        .. WithOwnBundle<IslandTmpl>(content, nameof(IslandTmpl.dynamicRes), "building"),
        .. WithOwnBundle<EntityTmpl>(content, nameof(EntityTmpl.res), "entities"),
        .. Fixed("map", "map", 96, 96, 1, "war"),
        .. Fixed("map", "building/actor", 64, 64, 1, "actor"),
        new Picture("sea", "sea", "sea") { Width = 2048, Height = 2048, PixelsPerUnit = 1 },
        .. Fixed("cells", "cells", 128, 64, 2, "0", "1"),
        .. NamedBy<ItemTmpl>(content, nameof(ItemTmpl.iconId), "icons/item", "icons_atlas_item", 128, 128),
        .. NamedBy<HeaderImage>(content, nameof(HeaderImage.resId), "icons/head", "icons_atlas_head", 320, 400),
        .. Fixed("icons/head", "icons_atlas_head", 320, 400, 2, [.. children.Select(number => number.ToString())]),
        .. NamedBy<UnitCreateTmpl>(content, nameof(UnitCreateTmpl.monsterHead), "icons/monster", "icons_atlas_monster", 320, 400),
        .. NamedBy<EntityTmpl>(content, nameof(EntityTmpl.icon), "icons/entity", "icons_atlas_entity", 320, 320),
        .. NamedBy<EquipSpiritualTmpl>(content, nameof(EquipSpiritualTmpl.spiritualState), "icons/spirit", "icons_atlas_spirit", 64, 64),
        .. Fixed("icons/category", "icons_atlas_category", 64, 64, 2, digits[1..]),
        .. Fixed("icons/difficulty", "icons_atlas_difficulty", 128, 128, 2, [.. digits[..4], "lock"]),
        .. Fixed("icons/server", "icons_atlas_server", 64, 64, 2, digits[..4]),
        .. Fixed("icons/skill", "icons_atlas_skill", 64, 64, 2, digits[1..5]),
        .. Fixed("icons/buff", "icons_atlas_buff", 64, 64, 2, digits[..2]),
        .. Fixed("ui", "ui", 0, 0, 2, "hole", "shadow", "bar-0", "bar-1", "bar-2", "bar-3"),
        .. Fixed("numbers", "numbers", 0, 96, 2,
        [
            .. from set in new[] { "damage", "crit", "own", "owncrit", "heal", "exp" } from digit in digits select $"{set}-{digit}",
            .. from side in new[] { "", "own-" } from hint in new[] { "miss", "parry", "magicmiss", "poisonmiss", "absorb", "immunity" } select side + hint,
            "exp",
        ]),
        .. from name in new[] { "login", "founder", "loading", "battle", "advert" }
           select new Picture($"backgrounds/{name}", $"ui/bg/{name}", name) { Width = 2560, Height = 1440 },
        .. Fixed("ui", "ui", 0, 0, 2, "panel", "title", "note", "slot", "portrait", "medal", "warning", "finger"),
        .. Fixed("ui", "ui", 0, 0, 2, [.. emblems.Select(name => "emblem-" + name)]),
    ];

    /// <summary>
    /// Yields three pictures for each island: its background in a bundle of its own, its place on
    /// the map and its icon. They share the number as their name and differ in file and bundle.
    /// </summary>
    private static IEnumerable<Picture> Islands(Content content)
    {
        foreach (var island in content.Rows<IslandTmpl>())
        {
            var number = island.staticRes.ToString();
            // A pattern for the three copies below, each of which must set File and Bundle. Row
            // and Column stay, so that reports point to the island's row.
            var picture = new Picture("", "", number) { Row = island, Column = nameof(island.staticRes) };
            // Without a readable plan the background is asked for in any size, so a missing plan
            // doesn't also bring a report on its size.
            var plan = content.FindPlan(island.staticRes);
            yield return picture with
            {
                File = $"islands/{number}",
                Bundle = $"islandbackground/{number}",
                PixelsPerUnit = 1,
                Width = plan?.Width ?? 0,
                Height = plan?.Height ?? 0,
            };
            yield return picture with
            {
                File = $"map/{number}",
                Bundle = "map",
                PixelsPerUnit = 1,
                Width = MapCell * island.width,
                Height = MapCell * island.height,
            };
            // Sets no PixelsPerUnit, so the default of 2 holds, unlike the 1 of the two above.
            yield return picture with { File = $"icons/island/{number}", Bundle = "icons_atlas_island", Width = 256, Height = 192 };
        }
    }

    private static IEnumerable<Picture> Buildings(Content content)
    {
        foreach (var building in content.Rows<BuildingInfo>())
        {
            // A footprint seen at a slant grows with the sum of its sides: 1 × 1 needs 128 × 64
            // pixels, like a picture in "cells", and 2 × 3 needs 320 × 160. These are least sizes,
            // as the picture may be larger.
            var empty = new Picture($"buildings/{building.buildingRes}", $"islandbuilds/{building.buildingRes}", building.buildingRes.ToString())
            {
                Width = 64 * (building.width + building.height),
                Height = 32 * (building.width + building.height),
                MayBeLarger = true,
                Row = building,
                Column = nameof(building.buildingRes),
            };
            yield return empty;
            // Only a list of exactly two numbers is a range of recipe ids; any other building has
            // just the picture above.
            if (building.buildingId is not [var first, var last])
            {
                continue;
            }

            // Both ends of the range count. Several recipes can share a growth, which Distinct
            // below reduces to one picture.
            var growths = content.Rows<MakingItemInfo>().Where(recipe => recipe.id >= first && recipe.id <= last).SelectMany(recipe => recipe.plantGrowth);
            foreach (var growth in growths.Distinct().Where(growth => growth > 0))
            {
                // Growth 2 of building 7 is "buildings/7-2", in the same bundle, with the same
                // size rules and the same row as the empty building.
                yield return empty with { File = $"{empty.File}-{growth}", Name = $"{empty.Name}-{growth}" };
            }
        }
    }

    /// <summary>The pictures that a column's numbers name, where 0 and less mean none.</summary>
    private static IEnumerable<Picture> NamedBy<TRow>(
        Content content, string column, string folder, string bundle, int width, int height, double pixelsPerUnit = 2) =>
        from row in content.Rows<TRow>()
        from number in content.TableOf<TRow>().Find(column)!.Numbers(row!)
        where number > 0
        select new Picture($"{folder}/{number}", bundle, number.ToString())
        {
            // WithOwnBundle passes 0 for both lengths, which leaves the size open.
            Width = width,
            Height = height,
            PixelsPerUnit = pixelsPerUnit,
            Row = row,
            Column = column,
        };

    /// <summary>Pictures of the map that are loaded only when they are needed, and then have their size in the map's units.</summary>
    private static IEnumerable<Picture> WithOwnBundle<TRow>(Content content, string column, string folder) =>
        NamedBy<TRow>(content, column, folder, "", 0, 0, PixelsPerMapUnit).Select(picture => picture with { Bundle = picture.File });

    /// <summary>
    /// Leaves Row and Column unset, as no table names these pictures.
    /// </summary>
    private static IEnumerable<Picture> Fixed(string folder, string bundle, int width, int height, double pixelsPerUnit, params string[] names) =>
        names.Select(name => new Picture($"{folder}/{name}", bundle, name) { Width = width, Height = height, PixelsPerUnit = pixelsPerUnit });
}
