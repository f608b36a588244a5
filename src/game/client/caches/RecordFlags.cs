namespace Cangming.Game.Client;

internal static class RecordFlags
{
    /// <summary>
    /// Flags what another record flags. A list copies of its elements only what they flag, so one that was merged
    /// must not forget what came later.
    /// </summary>
    public static void AddFlagsOf(this MaskObject record, MaskObject other) =>
        record.SetMaskValue(record.GetMaskValue() | other.GetMaskValue());
}
