using Cangming.Config;

namespace Cangming.Tests.Config;

/// <summary>Gives the same text for every file.</summary>
sealed class OneFile(string? text) : JsonFileProvider
{
    public string? GetJsonFile(string jsonFileName) => text;
}
