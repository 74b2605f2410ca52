using System.Text.Json;
using Fenholt.Data;
using Fenholt.Firestore;

namespace Game.Tests.Data;

public class RecordsTests
{
    static readonly JsonSerializerOptions s_json = new() { IncludeFields = true };

    [Theory]
    [InlineData(typeof(HeroData), nameof(HeroData.hp), "hp", "hp")]
    [InlineData(typeof(HeroData), nameof(HeroData.price), "coins", "coins")]
    [InlineData(typeof(PerkData), nameof(PerkData.odds_ratio), "odds ratio", "odds_ratio")]
    [InlineData(typeof(BuildingProductionDataConfig), nameof(BuildingProductionDataConfig.product_type), "type", "product_type")]
    [InlineData(typeof(SetTryProgressData), nameof(SetTryProgressData.skip_day), null, "skip_day")]
    public void A_field_has_its_own_key_in_each_store(Type record, string field, string? cloudKey, string localKey)
    {
        Assert.Equal(cloudKey, CloudKeyAttribute.Of(record.GetField(field)!));
        using var saved = JsonSerializer.SerializeToDocument(Activator.CreateInstance(record), record, s_json);
        Assert.True(saved.RootElement.TryGetProperty(localKey, out _));
    }

    [Fact]
    public void A_record_dictionary_keeps_its_order_when_something_is_removed()
    {
        var map = new GameMapData { user_units = [] };
        foreach (var id in new[] { "archer1", "archer2", "archer3", "archer4" })
            map.user_units[id] = new UnitStateData { unit_id = id };

        map.user_units.Remove("archer2");
        map.user_units["archer5"] = new UnitStateData { unit_id = "archer5" };
        var loaded = JsonSerializer.Deserialize<GameMapData>(JsonSerializer.Serialize(map, s_json), s_json)!;

        Assert.Equal(["archer1", "archer3", "archer4", "archer5"], loaded.user_units!.Keys);
    }

    [Fact]
    public void Points_in_time_survive_a_save()
    {
        var day = new DayDataProgress { day_pass_timestamp = new Timestamp(600, 500) };
        var session = new UserSession(SavableTimestamp.FromDateTime(DateTime.UnixEpoch.AddSeconds(1.25)));

        Assert.Equal(new SavableTimestamp(1, 250_000_000), Reload(session).start);
        Assert.Equal(new Timestamp(600, 500), Reload(day).day_pass_timestamp);
    }

    static T Reload<T>(T record) => JsonSerializer.Deserialize<T>(JsonSerializer.Serialize(record, s_json), s_json)!;
}
