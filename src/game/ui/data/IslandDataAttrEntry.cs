namespace Cangming.Game.UI;

/// <summary>Shows something of an island, within an <see cref="IslandDataPanel"/>.</summary>
public interface IslandDataAttrEntry : DataEntry<IslandData>;
