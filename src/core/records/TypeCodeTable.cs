using System.Globalization;
using System.Text;

namespace tovu.CoreModule;

/// <summary>Guards the numbering of the record classes: one code a class, one class a code.</summary>
public sealed class TypeCodeTable
{
    public static readonly TypeCodeTable Current = new();

    private readonly Dictionary<string, ushort> typeCodeDic = [];
    private readonly Dictionary<ushort, string> codeTypeDic = [];
    private readonly Dictionary<ushort, Type> codeTypeCache = [];
    private readonly Lock _lockWrite = new();

    public TypeCodeTable()
    {
        AddType("tovu.CoreModule.TypeCodeTable", 1);
        AddType("tovu.CoreModule.ProtocolTable", 2);
        AddType("tovu.CoreModule.Result", 3);
        AddType("tovu.CoreModule.HandShake", 4);
        AddType("tovu.CoreModule.TimeAdjust", 5);
    }

    /// <summary>False, and mostly an error in the log, when the code is 0 or the name or the code is taken.</summary>
    public bool AddType(string typeName, ushort typeCode)
    {
        if (typeCode == 0)
        {
            Logger.Error("typeCode must not be zero!");
            return false;
        }

        lock (_lockWrite)
        {
            if (typeCodeDic.TryGetValue(typeName, out var knownCode))
            {
                if (knownCode != typeCode)
                {
                    Logger.Error("[{0}]duplicate add![{1},{2}]", typeName, typeCode, knownCode);
                }

                return false;
            }

            if (codeTypeDic.TryGetValue(typeCode, out var knownName))
            {
                Logger.Error("[{0},{1}] typeCode conflit!", typeName, knownName);
                return false;
            }

            typeCodeDic.Add(typeName, typeCode);
            codeTypeDic.Add(typeCode, typeName);
            return true;
        }
    }

    /// <inheritdoc cref="AddType(string, ushort)"/>
    public bool AddType(Type type, ushort typeCode)
    {
        lock (_lockWrite)
        {
            return AddType(type.FullName!, typeCode) && codeTypeCache.TryAdd(typeCode, type);
        }
    }

    /// <inheritdoc cref="AddType(string, ushort)"/>
    public bool AddType<X>(ushort code) => AddType(typeof(X), code);

    /// <summary>Every name with its code, for the log. To be called when all are registered.</summary>
    public override string ToString()
    {
        var text = StringBuilderCache.Acquire(64).Append("{\r\n");
        foreach ((var name, var code) in typeCodeDic.OrderBy(entry => entry.Key, StringComparer.Ordinal))
        {
            text.Append(CultureInfo.InvariantCulture, $"\t{code:D5} : {name},\r\n");
        }

        return StringBuilderCache.GetAndRelease(text.Append('}'));
    }
}
