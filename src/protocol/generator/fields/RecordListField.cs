namespace Cangming.Generator;

/// <summary>A list of masked records, which report their changes to the record that holds them.</summary>
internal sealed record RecordListField(string Name, string Type, string ElementType) : Field(Name, Type)
{
    private string Cache => "__cache_" + Name;
    private string Create => $"__Create{Title}Item";
    private string CopyAll => $"__Copy{Title}";

    public override string Members => $$"""
        private readonly {{Type}} {{Store}} = new();
        private SizedObjectPool<{{ElementType}}>? {{Cache}};
        {{Getter}}
        public int Get{{Title}}Count() => {{Store}}.Count;
        public {{Type}} Get{{Title}}(bool addMaskFlag)
        {
            if (addMaskFlag)
                AddMaskFlag({{Flag}});
            return {{Store}};
        }
        public {{ElementType}} {{Create}}()
        {
            if ({{Cache}}?.Allocate() is not { } item)
                return new {{ElementType}}(this, {{Flag}}, __enableSmartAutoMask);
            item.SetMaskValue(0); // first, or clearing the child would clear this record's flag
            item.Clear();
            return item;
        }
        public {{ElementType}} AddNewTo{{Title}}()
        {
            var item = {{Create}}();
            {{Store}}.Add(item);
            AddMaskFlag({{Flag}});
            return item;
        }
        public void AddNullTo{{Title}}()
        {
            {{Store}}.Add(null!);
            AddMaskFlag({{Flag}});
        }
        public void Clear{{Title}}()
        {
            if (!__Recycle{{Title}}())
                {{Store}}.Clear();
            ClearMaskFlag({{Flag}});
        }
        public void EnableCache{{Title}}(int size) => {{Cache}} ??= new SizedObjectPool<{{ElementType}}>(size);
        public bool __Recycle{{Title}}()
        {
            if ({{Cache}} is null)
                return false;
            for (var i = {{Store}}.Count - 1; i >= 0; i--)
            {
                if ({{Store}}[i] is { } item && !{{Cache}}.Free(item))
                    break;
            }
            {{Store}}.Clear();
            return true;
        }
        private void {{CopyAll}}({{Type}} source)
        {
            {{Store}}.Clear();
            foreach (var item in source)
            {
                if (item is null)
                {
                    {{Store}}.Add(null!);
                    continue;
                }
                var copy = {{Create}}();
                copy.__CopyFlagged(item);
                {{Store}}.Add(copy);
            }
        }
        """;

    public override string Encode => $"DataObjectExtension.WriteList(bw, {Store});";

    public override string Decode => $"DataObjectExtension.ReadList(br, {Store}, {Create});";

    public override string Update => $"{CopyAll}(data.{Store});";

    public override string Clear => $"Clear{Title}();";

    public override string Text => $"DataObjectExtension.ToFormatString({Store}, newLineIndent + \"\\t\")";
}
