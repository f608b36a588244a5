using Avalonia.Controls;

namespace Cangming.Game.Display;

/// <summary>One scene with its controls, the topmost last.</summary>
public sealed class Scene : Panel;
