/*
 * Carries the switch as one bool, whose accessors the record generator writes.
 */
namespace vrel.game;

/// <summary>Switches automatic recruitment.</summary>
[Record]
public sealed partial class C2S_ChangeAutoRecruit
{
    public partial bool auto { get; set; }
}
