namespace Cangming.Generator;

/// <summary>A list whose elements are copied by value. It is made when it is first asked for: most changes need none.</summary>
internal abstract record ListField(string Name, string Type, string ElementType) : Field(Name, Type)
{
    public override string Members => $$"""
        private {{Type}}? {{Store}};
        public partial {{Type}} {{Names.Escape(Name)}} => {{Store}} ??= new();
        public int Get{{Title}}Count() => {{Store}}?.Count ?? 0;
        public {{Type}} Get{{Title}}(bool addMaskFlag)
        {
            if (addMaskFlag)
                AddMaskFlag({{Flag}});
            return {{Own}};
        }
        public void AddTo{{Title}}({{ElementType}} element)
        {
            {{Own}}.Add(element);
            AddMaskFlag({{Flag}});
        }
        public void Clear{{Title}}()
        {
            {{Store}}?.Clear();
            ClearMaskFlag({{Flag}});
        }
        """;

    public override string Update => $"{Store}?.Clear(); if (data.{Store}?.Count > 0) {Own}.AddRange(data.{Store});";

    public override string Clear => $"Clear{Title}();";
}
