namespace Cangming.Gallery;

/// <summary>The photographs of the views of one subject.</summary>
interface IShots
{
    IEnumerable<Shot> Shots { get; }
}
