namespace System.Runtime.CompilerServices;

/// <summary>The compiler asks for this class to compile records, and the old target lacks it.</summary>
internal static class IsExternalInit;
