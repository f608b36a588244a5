namespace Cangming.Game.UI;

/// <summary>Shows something of a force, within a <see cref="ForceDataPanel"/>.</summary>
public interface ForceDataAttrEntry : DataEntry<ForceData>;
