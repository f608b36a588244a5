namespace Cangming.Engine.UIKit;

/// <summary>The sprite that shows a state.</summary>
public readonly record struct StateConfig(int vaule, Sprite? sprite);
