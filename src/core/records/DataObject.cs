namespace tovu.CoreModule;

/// <summary>Everything that encodes itself.</summary>
public interface DataObject
{
    /// <summary>Writes the body alone; whoever holds the record frames it.</summary>
    void Encode(IWritableBuffer bw);

    void Decode(IReadableBuffer br);

    /// <summary>Text for the log; <paramref name="nlIndent"/> is the indentation of the enclosing lines.</summary>
    string ToFormatString(string nlIndent);

    void Clear();
}
