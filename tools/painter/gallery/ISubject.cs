namespace Cangming.Painter.Gallery;

/// <summary>
/// Something to paint, and all its works. Every class that implements this is found by itself. Its namespace names
/// its folder: a change there, in the brush or in the sources paints the works anew.
/// </summary>
public interface ISubject
{
    IEnumerable<Work> Works { get; }

    /// <summary>Files and folders under content/ that the works are made from.</summary>
    IEnumerable<string> Sources => [];
}
