namespace tovu.CoreModule;

/// <summary>
/// Knows which fields of a record are present or changed, one bit each. A record held by another one tells it
/// when its own mask becomes empty or stops being so.
/// </summary>
public class MaskObject
{
    private readonly MaskObject? parentObject;
    private readonly byte flagIndexInParentMask;
    private long maskFlagValue;

    public MaskObject(MaskObject? parentObject = null, byte flagIndexInParentMask = 0)
    {
        this.parentObject = parentObject;
        this.flagIndexInParentMask = flagIndexInParentMask;
    }

    public bool MaskFlagEmpty => maskFlagValue == 0;

    public long GetMaskValue() => maskFlagValue;

    /// <summary>Replaces the mask without telling the parent.</summary>
    public void SetMaskValue(long mask) => maskFlagValue = mask;

    public bool CheckMaskFlag(int flagIndex) => TestMaskValue(1L << flagIndex);

    /// <summary>Whether any of the given flags is set.</summary>
    public bool TestMaskValue(long mask) => (maskFlagValue & mask) != 0;

    public void AddMaskFlag(int flagIndex) => ChangeMask(maskFlagValue | 1L << flagIndex);

    public void ClearMaskFlag(int flagIndex) => ChangeMask(maskFlagValue & ~(1L << flagIndex));

    public void ClearAllMaskFlag() => ChangeMask(0);

    public void OnMaskValueChanged()
    {
        if (MaskFlagEmpty)
        {
            parentObject?.ClearMaskFlag(flagIndexInParentMask);
        }
        else
        {
            parentObject?.AddMaskFlag(flagIndexInParentMask);
        }
    }

    /// <summary>Replaces the mask without telling the parent.</summary>
    public void ReadMaskValue(IReadableBuffer br) => maskFlagValue = (long)br.ReadUnsignedVarint();

    public void WriteMaskValue(IWritableBuffer bw) => bw.WriteUnsignedVarint((ulong)maskFlagValue);

    private void ChangeMask(long mask)
    {
        if (mask != maskFlagValue)
        {
            maskFlagValue = mask;
            OnMaskValueChanged();
        }
    }
}
