/*
 * Writes the C# text for a property backed by one list that is created with the record and never
 * replaced. Derived records add the wire and text forms, and may override Copy where plain adding
 * is not enough.
 */
namespace Cangming.Generator;

/// <summary>A list whose elements are copied by value.</summary>
internal abstract record ListField(string Name, string Type, string ElementType) : Field(Name, Type)
{
    /// <summary>
    /// The getter with addMaskFlag false hands out the live list, so edits made through it leave
    /// the flag unset.
    /// </summary>
    public override string Members => $$"""
        private readonly {{Type}} {{Store}} = new();
        {{Getter}}
        public int Get{{Title}}Count() => {{Store}}.Count;
        public {{Type}} Get{{Title}}(bool addMaskFlag)
        {
            if (addMaskFlag)
                AddMaskFlag({{Flag}});
            return {{Store}};
        }
        public void AddTo{{Title}}({{ElementType}} element)
        {
            {{Store}}.Add(element);
            AddMaskFlag({{Flag}});
        }
        public void Clear{{Title}}()
        {
            {{Store}}.Clear();
            ClearMaskFlag({{Flag}});
        }
        """;

    /// <summary>
    /// Clears first because AddRange appends: [1, 2] updated from [3] becomes [3].
    /// </summary>
    public override string Update => $"{Store}.Clear(); {Store}.AddRange(data.{Store});";

    public override string Copy => $"{Store}.AddRange(data.{Store});";

    public override string Clear => $"Clear{Title}();";
}
