namespace Cangming.Checker.Events;

/// <summary>Whom an event happens to.</summary>
[Flags]
enum Executors
{
    None = 0,
    Actor = 1,
    Force = 2,
    Island = 4,
    World = 8,
}
