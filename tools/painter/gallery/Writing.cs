namespace Cangming.Painter.Gallery;

/// <summary>A text that belongs to pictures, such as the joints of a fighter.</summary>
public sealed record Writing(string Name, Func<string> Text) : Work(Name)
{
    public override long Effort => 0;

    public override void Write(Stream file) => file.Write(System.Text.Encoding.UTF8.GetBytes(Text()));
}
