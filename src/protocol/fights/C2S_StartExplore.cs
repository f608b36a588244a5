namespace vrel.game;

/// <summary>Sends the exploration party out to sea.</summary>
[Record]
public sealed partial class C2S_StartExplore;
