using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cangming.Game.Client;

/// <summary>How the account service writes and reads.</summary>
[JsonSerializable(typeof(RegisterData))]
[JsonSerializable(typeof(LoginResponse))]
[JsonSerializable(typeof(RemoteServerlistData))]
internal sealed partial class AccountJson : JsonSerializerContext
{
    /// <summary>Writes Chinese as it is.</summary>
    public static AccountJson Plain { get; } = new(new JsonSerializerOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
}
