namespace Cangming.Game.UI;

/// <summary>Shows something of a person, within an <see cref="ActorDataPanel"/>.</summary>
public interface ActorDataAttrEntry : DataEntry<ActorData>;
