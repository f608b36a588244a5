namespace Cangming.Generator;

/// <summary>
/// One field of a masked record, and the code that each operation of the record needs for it. The
/// code runs inside the record; <c>data</c> is another record of the same class.
/// </summary>
internal abstract record Field(string Name, string Type)
{
    /// <summary>Where the record keeps the value.</summary>
    protected string Store => "_" + Name;

    /// <summary>The name as the accessors' names contain it.</summary>
    protected string Title => char.ToUpperInvariant(Name[0]) + Name.Substring(1);

    public string Flag => "_FLAG_" + Name.ToUpperInvariant();

    /// <summary>Storage, property and accessors.</summary>
    public abstract string Members { get; }

    /// <summary>What the constructor has to do.</summary>
    public virtual string? Construct => null;

    public abstract string Encode { get; }

    public abstract string Decode { get; }

    public abstract string Update { get; }

    public virtual string Reset => Update;

    /// <summary>Fills a new record's field with what the codec would carry over from <c>data</c>.</summary>
    public virtual string Copy => Update;

    public abstract string Clear { get; }

    /// <summary>The argument that appends the value to the debug text.</summary>
    public abstract string Text { get; }

    /// <summary>The declared property, which only hands out what is stored.</summary>
    protected string Getter => $"public partial {Type} {Names.Escape(Name)} => {Store};";
}
