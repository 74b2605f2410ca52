/*
 * Checks how data records are turned into text and back: the keys of their fields, the order of
 * their dictionaries and the precision of timestamps. Apart from the cloud keys, which are read
 * from the attribute of a field, the tests go through RecordJson, mostly with Reload.
 */
using System.Text.Json;

namespace Fenholt.Tests;

public class RecordsTests
{
    [Theory]
    [InlineData(typeof(HeroData), nameof(HeroData.hp), "hp", "hp")]
    [InlineData(typeof(HeroData), nameof(HeroData.price), "coins", "coins")]
    [InlineData(typeof(PerkData), nameof(PerkData.odds_ratio), "odds ratio", "odds_ratio")]
    [InlineData(typeof(BuildingProductionDataConfig), nameof(BuildingProductionDataConfig.product_type), "type", "product_type")]
    [InlineData(typeof(SetTryProgressData), nameof(SetTryProgressData.skip_day), null, "skip_day")]
    public void A_field_has_its_own_key_in_each_store(Type record, string field, string? cloudKey, string localKey)
    {
        // Null is expected for a field without a key for the cloud, such as skip_day, which still
        // has a key in the local file.
        Assert.Equal(cloudKey, DataObjectFieldAttribute.Of(record.GetField(field)!));
        var sample = Activator.CreateInstance(record)!;
        var value = record.GetField(field)!;
        // Activator cannot create a string, which has no parameterless constructor.
        value.SetValue(sample, value.FieldType == typeof(string) ? "" : Activator.CreateInstance(value.FieldType));
        using var saved = JsonDocument.Parse(RecordJson.Write(sample).ToArray());
        Assert.True(saved.RootElement.TryGetProperty(localKey, out _));
    }

    [Fact]
    public void A_record_dictionary_keeps_its_order_when_something_is_removed()
    {
        var map = new GameMapData { user_units = [] };
        foreach (var id in new[] { "archer1", "archer2", "archer3", "archer4" })
            map.user_units[id] = new UnitStateData { unit_id = id };

        // Removing before adding is essential: a plain Dictionary would put archer5 into the freed
        // place, between archer1 and archer3.
        map.user_units.Remove("archer2");
        map.user_units["archer5"] = new UnitStateData { unit_id = "archer5" };
        var loaded = Reload(map);

        Assert.Equal(["archer1", "archer3", "archer4", "archer5"], loaded.user_units!.Keys);
    }

    [Fact]
    public void Timestamps_can_be_saved_and_loaded()
    {
        var day = new DayDataProgress { day_pass_timestamp = new Timestamp(600, 500) };
        var session = new UserSession(SavableTimestamp.FromDateTime(DateTime.UnixEpoch.AddSeconds(1.25)));

        // 1.25 seconds after the epoch are 1 second and 250,000,000 nanoseconds.
        Assert.Equal(new SavableTimestamp(1, 250_000_000), Reload(session).start);
        Assert.Equal(new Timestamp(600, 500), Reload(day).day_pass_timestamp);
    }

    static T Reload<T>(T record) where T : class => RecordJson.Read<T>(RecordJson.Write(record));
}
