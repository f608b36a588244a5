namespace vrel.game;

/// <summary>An empty request; GetName does this work.</summary>
[Record]
public sealed partial class NamesREQ;
