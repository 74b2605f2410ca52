/*
 * Pins down how DataObjectsConvertor turns records into cloud maps and back. Sent converts a
 * record and passes it through CloudJson.Copy, and Read builds a record from JSON text or a map
 * with the rules from Settings. The tests cover round trips, omitted fields, missing and invalid
 * values, enumerations, numbered lists and the choice of a derived class. Tour and Stop are small
 * records for behaviour that needs its own attributes.
 */
using System.Text;

namespace Fenholt.Tests;

public class CloudConversionTests
{
    [Fact]
    public void A_document_is_unchanged_after_its_way_through_the_cloud()
    {
        // Mixes the cases that are easy to lose: a float without an exact binary value, a very
        // large timestamp, ordered map keys, and a derived record stored in a map of its base
        // class.
        var document = new UserFullData
        {
            uid = "me",
            all_attempts_count = 3,
            all_pass_duration = 0.1f,
            sync_timestamp = 202612312359599999,
            creationTime = new SavableTimestamp(600, 500),
            user_progress = new UserProgressData
            {
                maps = new()
                {
                    ["map-1"] = new GameMapData
                    {
                        instrument_for_units = new() { ["Shield"] = 2, ["PitchFork"] = 1 },
                        user_structures = new()
                        {
                            ["forge-1"] = new ProdBuildingData
                            {
                                hp = 5, building_type = StructureType.ProdBuilding, prod_progress = 700, product = InstrumentForUnit.Shield,
                            },
                            ["tent-1"] = new UserStructureData { level = 2 },
                        },
                        user_units = new() { ["archer1"] = new UnitStateData { state_arguments = new() { ["stateManager"] = "work forge-1" } } },
                    },
                },
            },
        };

        var sent = Sent(document);
        var read = Read<UserFullData>(sent);

        // Compares the two sent forms, so a field that is lost or altered on reading shows up even
        // if no assertion below names it.
        Assert.Equivalent(sent, Sent(read));
        Assert.Equal((0.1f, 202612312359599999, new SavableTimestamp(600, 500)), (read.all_pass_duration, read.sync_timestamp, read.creationTime));
        var map = read.user_progress!.maps!["map-1"];
        Assert.Equal(["Shield", "PitchFork"], map.instrument_for_units!.Keys);
        // The class is not stored as such. It comes back because building_type matches the rule in
        // Settings, while tent-1 matches none and stays the base class.
        Assert.Equal(InstrumentForUnit.Shield, Assert.IsType<ProdBuildingData>(map.user_structures!["forge-1"]).product);
        Assert.IsType<UserStructureData>(map.user_structures["tent-1"]);
        Assert.Equal("work forge-1", map.user_units!["archer1"].state_arguments!["stateManager"]);
    }

    [Fact]
    public void Only_changeable_records_are_sent()
    {
        var sent = Sent(new UserFullData
        {
            configs = new ConfigsData { units = [] },
            purchases = [new PurchaseData(), new PurchaseData()],
            achievements = new() { ["first"] = new AchievemntData() },
            user_settings = new SettingsData { quality = 1 },
        });

        Assert.False(sent.ContainsKey("configs"));
        Assert.False(sent.ContainsKey("uid"));
        // Records with nothing to send still keep their place: two purchases become two nulls, and
        // the achievement keeps its key with a null. Dropping them would change the length of the
        // list and the keys of the map.
        Assert.Equal(new List<object?> { null, null }, sent["purchases"]);
        Assert.Equal(new FieldMap { ["first"] = null }, sent["achievements"]);
        // The field is an int, but after the copy in Sent the value is a long, hence 1L.
        Assert.Equal(1L, ((FieldMap)sent["user_settings"]!)["quality"]);
    }

    [Fact]
    public void A_flat_conversion_skips_nested_records_but_includes_maps_of_records()
    {
        // The second argument of the conversion is false here, while Sent passes true. The nested
        // progress record is left out, yet the records inside the days map are still written.
        var set = new SetData { order = 4, user_set_progress = new SetProgress(), days = new() { ["day-1"] = new DayDataProgress { passed = true } } };
        var sent = DataObjectsConvertor.CreateFirestoreDataFromObject(set, false, FieldVisibility.WriteToFirestoreData, false)!;

        Assert.False(sent.ContainsKey("user_set_progress"));
        // Without the copy through CloudJson the value remains an int.
        Assert.Equal(4, sent["order"]);
        Assert.Equal(true, ((FieldMap)((FieldMap)sent["days"]!)["day-1"]!)["passed"]);
    }

    [Fact]
    public void A_missing_key_gives_an_empty_value_and_null_stays_null()
    {
        // Absent keys give usable empties, even inside a nested record that is created for the
        // purpose. An explicit null is kept, so callers have to distinguish the two.
        var missing = Read<UserFullData>("{}");
        Assert.Equal(("", 0, 0L), (missing.uid, missing.all_attempts_count, missing.creationTime.Seconds));
        Assert.Empty(missing.resources!);
        Assert.Empty(missing.purchases!);
        Assert.Equal("", missing.user_progress!.choosed_hero);
        Assert.Empty(missing.user_progress.maps!);

        var none = Read<UserFullData>("""{ "uid": null, "resources": null, "user_progress": null }""");
        Assert.Equal((null, null, null), (none.uid, none.resources, none.user_progress));
    }

    [Theory]
    [InlineData("""{ "hp": 3.0 }""", 3)]
    [InlineData("""{ "hp": 2.5 }""", 2)]
    [InlineData("""{ "hp": "7" }""", 7)]
    [InlineData("""{ "hp": "much" }""", 0)]
    [InlineData("""{ "hp": null }""", 0)]
    [InlineData("""{ "hp": 99999999999 }""", int.MaxValue)]
    [InlineData("""{ "hp": {} }""", 0)]
    public void An_invalid_number_affects_only_its_own_field(string json, int hp)
    {
        var map = CloudJson.Read(Encoding.UTF8.GetBytes(json));
        // The id is added behind the bad number to show that reading goes on after it. An unusable
        // value gives 0, and one that is too large gives the highest int.
        map.Add("id", "tent-1");
        var structure = Read<UserStructureData>(map);
        Assert.Equal((hp, "tent-1"), (structure.hp, structure.id));
    }

    /// <summary>
    /// An unknown name falls back to Default instead of failing the read.
    /// </summary>
    [Theory]
    [InlineData("\"ProdBuilding\"", StructureType.ProdBuilding)]
    [InlineData("\"1\"", StructureType.ProdBuilding)]
    [InlineData("\"Castle\"", StructureType.Default)]
    public void Enumerations_are_read_by_name_or_number(string stored, StructureType expected) =>
        Assert.Equal(expected, Read<UserStructureData>($$"""{ "building_type": {{stored}} }""").building_type);

    [Fact]
    public void Maps_of_numbers_accept_no_texts_but_maps_of_texts_accept_numbers()
    {
        // A single text spoils the whole map of numbers, which becomes null, although armor was
        // valid. This differs from a plain field, where a bad number costs just that field.
        Assert.Null(Read<HeroData>("""{ "stats": { "armor": 1, "hp": "many" } }""").stats);
        Assert.Equal("5", Read<ContiniousStatUpgradeLevelConfig>("""{ "require": { "user_lvl": 5 } }""").requirements!["user_lvl"]);
    }

    [Fact]
    public void Numbered_elements_are_stored_by_name()
    {
        // The numbers are deliberately out of order. The keys follow the list, "stop-2" before
        // "stop-1", and reading restores the same order, so nothing sorts by number.
        var tour = new Tour { stops = [new Stop { number = 2, place = "b" }, new Stop { number = 1, place = "a" }] };
        var sent = Sent(tour);
        Assert.Equal(["stop-2", "stop-1"], ((FieldMap)sent["stops"]!).Keys);
        Assert.Equal([(2, "b"), (1, "a")], Read<Tour>(sent).stops!.Select(stop => (stop.number, stop.place)));

        // A key without the prefix makes the whole list null. The convertor itself throws for that
        // name, so the read has to absorb the exception.
        var odd = Read<Tour>("""{ "stops": { "halt-1": {} } }""");
        Assert.Null(odd.stops);
        var refusal = Assert.Throws<ArgumentException>(() => new IteratedNameConvertor("stop-").ConvertNameToId("halt-1"));
        Assert.Equal("Can't convert name: \"halt-1\" to id!", refusal.Message);
    }

    [Fact]
    public void Fields_respect_their_direction_and_default_value()
    {
        // The toll is readable but not writable, so it never reaches the sent map. On reading, the
        // default of 9 applies when the key is missing, and a stored 5 wins over it.
        Assert.False(Sent(new Tour { toll = 5 }).ContainsKey("toll"));
        Assert.Equal(9, Read<Tour>("{}").toll);
        Assert.Equal(5, Read<Tour>("""{ "toll": 5 }""").toll);
    }

    /// <summary>
    /// The rules compare text exactly: "Armor" selects the armour class, while "armor" matches no
    /// rule and leaves the base class.
    /// </summary>
    [Theory]
    [InlineData("weapon", typeof(WeaponItemDataConfig))]
    [InlineData("Consumable", typeof(WeaponItemDataConfig))]
    [InlineData("Armor", typeof(ArmourItemDataConfig))]
    [InlineData("armor", typeof(ItemDataConfig))]
    public void The_type_of_an_item_decides_its_class(string type, Type expected) =>
        Assert.IsType(expected, Read<ConfigsData>($$"""{ "items": { "thing": { "type": "{{type}}" } } }""").items!["thing"]);

    /// <summary>
    /// The copy gives values the types they have after cloud JSON, so the tests compare what a
    /// reader would receive.
    /// </summary>
    static FieldMap Sent(UpdatableData record) => (FieldMap)CloudJson.Copy(
        DataObjectsConvertor.CreateFirestoreDataFromObject(record, true, FieldVisibility.WriteToFirestoreData, false))!;

    static T Read<T>(string json) => Read<T>(CloudJson.Read(Encoding.UTF8.GetBytes(json)));

    static T Read<T>(FieldMap map) => (T)DataObjectsConvertor.CreateObjectFromFirestoreData(map, typeof(T), Settings(), "Test")!;

    /// <summary>
    /// Holds the rules that pick a derived class by the text of a key. A record that matches no
    /// rule is built as its base class, which the tests for tent-1 and "armor" rely on.
    /// </summary>
    static ParseSettings Settings()
    {
        var settings = new ParseSettings();
        settings.AddParseSetting(new(typeof(ItemDataConfig),
            new(typeof(WeaponItemDataConfig), new ParseRule("type", "weapon", "Consumable")),
            new(typeof(ArmourItemDataConfig), new ParseRule("type", "Armor", "Bracers", "helmet"))));
        settings.AddParseSetting(
            new(typeof(UserStructureData), new ParseWhenSetting(typeof(ProdBuildingData), new ParseRule("building_type", "ProdBuilding"))));
        return settings;
    }

    sealed class Tour : UpdatableData
    {
        [DataObjectField] public List<Stop>? stops;
        /// <summary>
        /// The default is a long, as whole numbers arrive from the cloud, and is converted to the
        /// int field.
        /// </summary>
        [DataObjectField(FieldVisibility = FieldVisibility.ReadFromFirestoreData, DefaultValue = 9L)] public int toll;
    }

    sealed class Stop : UpdatableData
    {
        /// <summary>
        /// The number is stored in the key and not as a value: 2 becomes "stop-2", and reading
        /// strips the prefix to get 2 again.
        /// </summary>
        [DataObjectCounter("stop-")] public int number;
        [DataObjectField] public string? place;
    }
}
