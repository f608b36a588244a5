using System.Reflection;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using Cangming.Game.Client;

namespace Cangming.Game.Tests.Client;

public sealed class PlayerSettingTests : IDisposable
{
    private readonly string before = StoredSettings.Instance.GetString(PlayerSetting.kSaveDataKey);

    public void Dispose() => StoredSettings.Instance.SetString(PlayerSetting.kSaveDataKey, before);

    [AvaloniaFact]
    public void Whatever_the_player_changes_comes_back()
    {
        var setting = new PlayerSetting();
        setting.SetVariable("甲", 5);
        foreach (var change in typeof(PlayerSetting).GetMethods().Where(it => it.Name.StartsWith("Change")))
        {
            object[] values = change.GetParameters()[0].ParameterType == typeof(bool) ? [true, false] : [(byte)7, (byte)8];
            var kept = Array.ConvertAll(values, value =>
            {
                change.Invoke(setting, [value]);
                var next = new PlayerSetting();
                next.Load();
                Assert.Equal((change.Name, Choices(setting)), (change.Name, Choices(next)));
                return Choices(next);
            });
            Assert.True(kept[0] != kept[1], $"{change.Name} changes nothing.");
        }
    }

    private static string Choices(PlayerSetting setting) => string.Join(' ',
        from property in typeof(PlayerSetting).GetProperties(BindingFlags.Public | BindingFlags.Instance)
        where property.PropertyType.IsPrimitive && !property.Name.EndsWith("DataVersion")
        select $"{property.Name} {property.GetValue(setting)}") + $" 甲 {setting.GetVariable("甲", 0)}";
}
