using System.Text;

namespace tovu.CoreModule;

public sealed partial class WordFilter
{
    /// <summary>One character, at one place, of the words that begin alike.</summary>
    public sealed class TreeItem
    {
        private readonly Dictionary<char, TreeItem> childs = [];

        public TreeItem(string word, int index = 0) : this(index)
        {
            TryAddChild(word, index + 1);
        }

        private TreeItem(int depth)
        {
            this.depth = depth;
        }

        /// <summary>Index of the character within its words.</summary>
        public int depth { get; }

        /// <summary>Whether a word ends here.</summary>
        public bool isEnd { get; private set; }

        /// <summary>Adds the rest of a word below this character.</summary>
        public void TryAddChild(string word, int index)
        {
            var item = this;
            for (; index < word.Length; index++)
            {
                if (!item.childs.TryGetValue(word[index], out var child))
                {
                    child = new TreeItem(index);
                    item.childs.Add(word[index], child);
                }

                item = child;
            }

            item.isEnd = true;
        }

        /// <summary>The first end of a word on the way that the text spells from the position, or null.</summary>
        public TreeItem? HitChild(string content, int pos)
        {
            var item = this;
            for (; pos < content.Length && item.childs.TryGetValue(content[pos], out item); pos++)
            {
                if (item.isEnd)
                {
                    return item;
                }
            }

            return null;
        }

        public string ToFormatString(string indent)
        {
            var text = new StringBuilder($"{indent}isEnd = {isEnd}\r\n");
            foreach (var (character, child) in childs)
            {
                text.Append($"{indent}{character}= {{\r\n{child.ToFormatString(indent + "\t")}\r\n{indent}}}\r\n");
            }

            return text.ToString();
        }
    }
}
