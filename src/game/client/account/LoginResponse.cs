using System.Text.Json.Serialization;

namespace Cangming.Game.Client;

/// <summary>The account of this run, or why there is none.</summary>
public sealed class LoginResponse
{
    /// <summary>Empty when all is well.</summary>
    public string? error { get; set; }

    public string? userId { get; set; }

    public string? token { get; set; }

    /// <summary>The time of the request that this answers.</summary>
    public long verificationCode { get; set; }

    /// <summary>What another platform's login brought.</summary>
    [JsonIgnore] public object? thirdData { get; set; }
}
