using System.Text.Json.Serialization;

namespace Cangming.Config;

/// <summary>The readers of all tables, written at build time: one line a table.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, RespectNullableAnnotations = true)]
[JsonSerializable(typeof(TableFile<SurName>))]
[JsonSerializable(typeof(TableFile<RewardInfo>))]
[JsonSerializable(typeof(TableFile<StoreInfo>))]
partial class TableJson : JsonSerializerContext;
