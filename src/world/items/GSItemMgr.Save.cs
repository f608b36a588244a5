namespace Cangming.World;

/// <summary>The items within their owner's block of a save.</summary>
partial class GSItemMgr
{
    public void EncodeAllItem(IWritableBuffer bw) => throw new NotImplementedException();

    /// <summary>Fills a new container; what it wears takes effect on the owner.</summary>
    public void DecodeAllItem(IReadableBuffer br) => throw new NotImplementedException();

    /// <summary>Places an item that was read.</summary>
    public void Put2Container(GSItem item) => throw new NotImplementedException();
}
