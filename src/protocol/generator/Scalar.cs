using Microsoft.CodeAnalysis;

namespace Cangming.Generator;

/// <summary>A number, a bool or a text: its type in the code and the name of its form in the codec.</summary>
internal sealed record Scalar(string Type, string Form)
{
    public bool IsNumber => Form is not ("Boolean" or "UTF8");
    public bool IsText => Form == "UTF8";

    public static Scalar? Of(ITypeSymbol type) => type.SpecialType switch
    {
        SpecialType.System_Int32 => new("int", "Int"),
        SpecialType.System_Int16 => new("short", "Short"),
        SpecialType.System_Byte => new("byte", "Byte"),
        SpecialType.System_Int64 => new("long", "Long"),
        SpecialType.System_Single => new("float", "Float"),
        SpecialType.System_Boolean => new("bool", "Boolean"),
        SpecialType.System_String => new("string?", "UTF8"),
        _ => null,
    };

    /// <summary>The value as it would arrive through the codec, which has no empty text.</summary>
    public string Copy(string value) => IsText ? $"{value} is \"\" ? null : {value}" : value;

    /// <summary>The argument that appends the value to a debug text.</summary>
    public string Text(string value) => IsNumber ? $"CultureInfo.InvariantCulture, $\"{{{value}}}\"" : value;
}
