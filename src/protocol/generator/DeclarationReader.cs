/*
 * Turns the symbol of a marked class or struct into a RecordModel that the writers can use without
 * touching compiler symbols. A struct goes through PlainFields and a class through MaskedFields,
 * which hands its partial properties to ReadField and from there to ReadArray or ReadList. A
 * member that fits no case adds a Fault to the shared list instead of stopping the pass, so one
 * pass can report several. Each reader serves a single declaration, since its faults would
 * otherwise mix with those of the next.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;

namespace Cangming.Generator;

/// <summary>Reads a declaration into its model, and notes what cannot be a field.</summary>
internal sealed class DeclarationReader
{
    public const string Attribute = "vrel.game.RecordAttribute";

    /// <summary>
    /// Each field owns one bit of a 64-bit mask. C# takes the shift count of a long modulo 64, so a
    /// field with index 64 would get 1L &lt;&lt; 64 = 1, the bit of field 0.
    /// </summary>
    private const int MaxFields = 64;

    /// <summary>
    /// Keeps the ? of nullable references, so that a List&lt;string?&gt; is not written back as
    /// List&lt;string&gt;, which would differ from the declared property.
    /// </summary>
    private static readonly SymbolDisplayFormat FullType = SymbolDisplayFormat.FullyQualifiedFormat
        .AddMiscellaneousOptions(SymbolDisplayMiscellaneousOptions.IncludeNullableReferenceTypeModifier);

    private readonly ImmutableArray<Fault>.Builder faults = ImmutableArray.CreateBuilder<Fault>();

    public static RecordModel Read(INamedTypeSymbol type) => new DeclarationReader().ReadType(type);

    private RecordModel ReadType(INamedTypeSymbol type)
    {
        // Both readers are lazy and note faults only while they are enumerated, so the fields must
        // be collected here, before the faults are read for the model.
        var fields = (type.IsValueType ? PlainFields(type) : MaskedFields(type)).ToImmutableArray();
        if (!type.IsValueType && fields.Length > MaxFields)
        {
            faults.Add(Fault.At(Fault.TooManyFields, type));
        }

        return new RecordModel(type.ContainingNamespace.ToDisplayString(), type.Name, type.IsValueType,
            new(fields), new(faults.ToImmutable()));
    }

    private IEnumerable<Field> PlainFields(INamedTypeSymbol type)
    {
        foreach (var member in type.GetMembers().OfType<IFieldSymbol>().Where(member => !member.IsStatic))
        {
            if (member.AssociatedSymbol is null && Scalar.Of(member.Type) is { } scalar)
            {
                yield return new ScalarField(member.Name, scalar, 0);
            }
            else
            {
                // A field with an AssociatedSymbol is the hidden store of an auto property, for
                // example. The fault then names the declared member, not the hidden field.
                faults.Add(Fault.At(Fault.UnknownMember, member.AssociatedSymbol ?? member));
            }
        }
    }

    private IEnumerable<Field> MaskedFields(INamedTypeSymbol type)
    {
        foreach (var member in type.GetMembers())
        {
            if (member is IPropertySymbol { IsPartialDefinition: true } property)
            {
                // Null means that ReadField has already noted the fault.
                if (ReadField(property) is { } field)
                {
                    yield return field;
                }
            }
            else if (member is IPropertySymbol { IsStatic: false } && type.GetMembers().Any(IsStoreOf(member)))
            {
                // A forgotten "partial" would otherwise leave the member out of the record without a word.
                faults.Add(Fault.At(Fault.UnknownMember, member));
            }
        }
    }

    /// <summary>
    /// An auto property has a hidden field that points back to it. A property computed in its body
    /// has none, so it is passed over without a fault.
    /// </summary>
    private static Func<ISymbol, bool> IsStoreOf(ISymbol property) => member =>
        member is IFieldSymbol field && SymbolEqualityComparer.Default.Equals(field.AssociatedSymbol, property);

    private Field? ReadField(IPropertySymbol property)
    {
        var type = property.Type;
        var writable = property.SetMethod is not null;
        var initial = Argument(property, "InitialAttribute");

        if (Scalar.Of(type) is { } scalar && writable && (initial is null || scalar.IsNumber))
        {
            // The cast unboxes the attribute's argument, so it must have been passed as a long; a
            // boxed int would throw here.
            return new ScalarField(property.Name, scalar, (long)(initial ?? 0L));
        }

        // Arrays, lists and nested records must be get-only: the record owns the object and only
        // its contents change.
        if (!writable && initial is null)
        {
            if (type is IArrayTypeSymbol { Rank: 1, ElementType.SpecialType: SpecialType.System_Int32 })
            {
                // Returned even when null, because ReadArray has noted its own fault and going on
                // would add a second one for the same property.
                return ReadArray(property);
            }

            // An element type that ReadList refuses gives null and leads on to the fault at the
            // end.
            if (type is INamedTypeSymbol { Name: "List", Arity: 1 } listType && ReadList(property, listType.TypeArguments[0]) is { } list)
            {
                return list;
            }

            if (IsRecord(type) && !type.IsValueType)
            {
                return new NestedField(property.Name, Name(type));
            }
        }

        faults.Add(Fault.At(Fault.UnknownMember, property));
        return null;
    }

    private Field? ReadArray(IPropertySymbol property)
    {
        if (Argument(property, "LengthAttribute") is int length and > 0)
        {
            return new ArrayField(property.Name, length);
        }

        faults.Add(Fault.At(Fault.NoLength, property));
        return null;
    }

    private static Field? ReadList(IPropertySymbol property, ITypeSymbol element)
    {
        // Byte, Long and Float are not accepted as elements: a List<byte> is no record list
        // either, so it ends as null and ReadField reports it.
        if (Scalar.Of(element) is { Form: "Int" or "Short" or "Boolean" or "UTF8" } scalar)
        {
            return new ValueListField(property.Name, Name(property.Type), Name(element), scalar);
        }

        if (!IsRecord(element))
        {
            return null;
        }

        return element.IsValueType
            ? new PlainListField(property.Name, Name(property.Type), Name(element))
            : new RecordListField(property.Name, Name(property.Type), ClassName(element));
    }

    private static string Name(ITypeSymbol type) => type.ToDisplayString(FullType);

    /// <summary>The class itself, also where the declaration says that an element may be null.</summary>
    private static string ClassName(ITypeSymbol type) => Name(type.WithNullableAnnotation(NullableAnnotation.NotAnnotated));

    private static bool IsRecord(ITypeSymbol type) =>
        type.GetAttributes().Any(attribute => attribute.AttributeClass?.ToDisplayString() == Attribute);

    /// <summary>
    /// Finds the attribute by its class name alone, without the namespace, and gives its first
    /// constructor argument, or null where the attribute or the argument is missing.
    /// </summary>
    private static object? Argument(ISymbol symbol, string attributeName) => symbol.GetAttributes()
        .FirstOrDefault(attribute => attribute.AttributeClass?.Name == attributeName)?
        .ConstructorArguments.FirstOrDefault().Value;
}
