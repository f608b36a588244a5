/*
 * Compares encoded records with fixed hex strings, so a change of field order or width fails here.
 */
namespace Cangming.Tests.Protocol;

/// <summary>Saves hold these records byte for byte.</summary>
public class SavedRecordTests
{
    [Fact]
    public void Summary_of_a_save_keeps_its_layout()
    {
        // ToBinary stores a local time by its UTC ticks, so the bytes are the same in each time
        // zone.
        var summary = new RecorderSummuryData
        {
            name = "abc",
            age = 20,
            realm = 3,
            worldTime = 100,
            realTime = new DateTime(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc).ToLocalTime().ToBinary(),
        };

        Assert.Equal("1F030061626314000364000000" + "00C000995C0ADC88", Convert.ToHexString(Wire.Encode(summary)));
    }

    [Fact]
    public void Empty_chronicle_keeps_its_layout()
    {
        var log = new ForceLogData();
        log.GetLogsData(true);

        Assert.Equal("010000", Convert.ToHexString(Wire.Encode(log)));
    }
}
