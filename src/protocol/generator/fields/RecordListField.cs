/*
 * Writes the code for a list whose items are built with their parent record and its flag. The list
 * is created on demand, and an optional pool supplies and takes back items. Adding, clearing and
 * copying share the generated create method, so a pooled item is reset before it is used again.
 */
namespace Cangming.Generator;

/// <summary>A list of masked records, which report their changes to the record that holds them.</summary>
internal sealed record RecordListField(string Name, string Type, string ElementType) : Field(Name, Type)
{
    /// <summary>
    /// Stays null until EnableCache is called; a second call keeps the first pool and ignores the
    /// new size.
    /// </summary>
    private string Cache => "__cache_" + Name;
    /// <summary>
    /// The created item is not yet in the list and no flag is raised; the caller adds it.
    /// </summary>
    private string Create => $"__Create{Title}Item";
    private string CopyAll => $"__Copy{Title}";

    /// <summary>
    /// Recycling walks from the end and stops at the first item the pool refuses, then empties the
    /// list. With 5 items and room for 2, items 4 and 3 are pooled and the others dropped. It
    /// returns false only without a pool, which tells Clear to empty the list itself. Copying keeps
    /// null entries so positions match the source, and does not recycle the old items.
    /// </summary>
    public override string Members => $$"""
        private {{Type}}? {{Store}};
        private SizedObjectPool<{{ElementType}}>? {{Cache}};
        public partial {{Type}} {{Names.Escape(Name)}} => {{Store}} ??= new();
        public int Get{{Title}}Count() => {{Store}}?.Count ?? 0;
        public {{Type}} Get{{Title}}(bool addMaskFlag)
        {
            if (addMaskFlag)
                AddMaskFlag({{Flag}});
            return {{Own}};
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
            {{Own}}.Add(item);
            AddMaskFlag({{Flag}});
            return item;
        }
        public void AddNullTo{{Title}}()
        {
            {{Own}}.Add(null!);
            AddMaskFlag({{Flag}});
        }
        public void Clear{{Title}}()
        {
            if (!__Recycle{{Title}}())
                {{Store}}?.Clear();
            ClearMaskFlag({{Flag}});
        }
        public void EnableCache{{Title}}(int size) => {{Cache}} ??= new SizedObjectPool<{{ElementType}}>(size);
        public bool __Recycle{{Title}}()
        {
            if ({{Cache}} is null)
                return false;
            for (var i = {{Own}}.Count - 1; i >= 0; i--)
            {
                if ({{Own}}[i] is { } item && !{{Cache}}.Free(item))
                    break;
            }
            {{Own}}.Clear();
            return true;
        }
        private void {{CopyAll}}({{Type}}? source)
        {
            {{Store}}?.Clear();
            if (source is null || source.Count == 0)
                return;
            {{Own}}.EnsureCapacity(source.Count);
            foreach (var item in source)
            {
                if (item is null)
                {
                    {{Own}}.Add(null!);
                    continue;
                }
                var copy = {{Create}}();
                copy.__CopyFlagged(item);
                {{Own}}.Add(copy);
            }
        }
        """;

    public override string Encode => $"DataObjectExtension.WriteList(bw, {Store});";

    /// <summary>
    /// Passes the create method itself, so items read from the wire also get their parent and may
    /// come from the pool.
    /// </summary>
    public override string Decode => $"DataObjectExtension.ReadList(br, {Own}, {Create});";

    public override string Update => $"{CopyAll}(data.{Store});";

    public override string Clear => $"Clear{Title}();";

    public override string Text => $"DataObjectExtension.ToFormatString({Own}, newLineIndent + \"\\t\")";
}
