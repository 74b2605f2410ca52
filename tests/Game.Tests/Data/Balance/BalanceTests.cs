/*
 * Runs BalanceCheck against the shipped data, first untouched and then with one deliberate mistake
 * per case. NewPlayer assembles a document with its configs, Replace changes or removes the value
 * at a path, and the check must then fail with a message that begins with the expected place. The
 * cases depend on the real contents of the data folder, so renaming an entry there means changing
 * its path here. A separate test parses the raw files for duplicate keys.
 */
using System.Text;
using System.Text.Json;

namespace Fenholt.Tests;

public class BalanceTests
{
    /// <summary>
    /// Root of both the raw file scan and the documents that NewPlayer builds.
    /// </summary>
    static readonly string s_folder = Path.Combine(GameSetup.ShippedContent, "data");

    [Fact]
    public void The_shipped_data_is_valid() => BalanceCheck.Verify(NewPlayer());

    [Fact]
    public void No_shipped_file_has_duplicate_keys()
    {
        // JsonDocument accepts repeated names by default. With this option Parse throws, which
        // fails the test, so no assertion is needed.
        var once = new JsonDocumentOptions { AllowDuplicateProperties = false };
        foreach (var path in Directory.EnumerateFiles(s_folder, "*.json", SearchOption.AllDirectories))
            JsonDocument.Parse(File.ReadAllText(path), once).Dispose();
    }

    /// <param name="json">The new value. Null removes the entry.</param>
    [Theory]
    [InlineData("balance/attack_modificators/holy/shadow_armor", null)]
    [InlineData("balance/sets/set-1/days/d04", null, "balance/sets/set-1/days has 0 days with order 3")]
    [InlineData("balance/sets/set-1/days/d04/order", "5", "balance/sets/set-1/days has 0 days with order 3")]
    [InlineData("balance/days/d10", null)]
    [InlineData("first-user/user_progress/maps/map-1/sets/set-1/days/day-7", null)]
    [InlineData("balance/days/d05/waves/wave-0", null)]
    [InlineData("balance/days/d02/waves/wave-1/order", "3")]
    [InlineData("balance/days/d02/waves/wave-1/direction", "\"rigth\"")]
    [InlineData("balance/days/d02/waves/wave-1/wave_dealy", "1", "balance/days/d02/waves/wave-1/wave_dealy is no key of WaveData")]
    [InlineData("balance/days/d02/waves/wave-1/wave_delay", "89000", "balance/days/d02/waves/wave-1/enemies/zombie ends")]
    [InlineData("balance/days/d02/waves/wave-1/enemies/zombie/id", "\"zombie_fast\"")]
    [InlineData("balance/days/d02/waves/wave-1/enemies/zombie/count", "0")]
    [InlineData("balance/days/d02/night_duration", "0")]
    [InlineData("balance/units/juggernaut", null)]
    [InlineData("balance/units/zombie/speed", "3.5")]
    [InlineData("balance/units/archer/combat_params/attack_speed", "0.0")]
    [InlineData("balance/units/archer/armor/type", "\"medium\"")]
    [InlineData("balance/units/archer/cost/0/type", "\"gems\"", "balance/units/archer/cost has no price in coins")]
    [InlineData("balance/structures/tower", null)]
    [InlineData("balance/structures/tower/upgrades/level_up_2", null)]
    [InlineData("balance/structures/tower/upgrades/level_up_2/full_repair_time", "0")]
    [InlineData("balance/structures/tower/upgrades/level_up_2/requirements/hall/id", "\"townhall\"")]
    [InlineData(
        "balance/structures/townhall/upgrades/level_up_2/requirements",
        """{ "own": { "type": "structure_level", "id": "barricade-left-1", "value": 2 } }""",
        "balance/structures/townhall/upgrades/level_up_2 requires itself")]
    [InlineData("balance/structures/forge/upgrades/level_up_1/production/0/type", "\"Shield\"")]
    [InlineData("balance/maps/map-1/structures/townhall-1", null, "balance/maps/map-1/structures has no town hall")]
    [InlineData("balance/maps/map-1/structures/barricade-left-1/type", "\"tower\"")]
    [InlineData("balance/maps/map-1/user_units/woodcutter1/unit_id", "\"woodcutter\"")]
    [InlineData("balance/talents/crit_dmg", null)]
    [InlineData("balance/talents/armor/odds ratio", "0.055")]
    [InlineData("balance/talents/armor/levels/50", null, "balance/talents/armor/levels must be 50")]
    [InlineData("balance/temporary_talents/armor/quality/blue", null)]
    [InlineData("balance/temporary_talents/armor/quality/blue/bonus", "30")]
    [InlineData("balance/perks/canister/quality", "\"red\"")]
    [InlineData("balance/perks/canister/cost/coins", null)]
    [InlineData("balance/items/club-1/combat_params", null)]
    [InlineData("balance/items/leather_cap/type", "\"Helmet\"")]
    [InlineData("balance/roulettes/perk_roulette/reroll_price", null)]
    [InlineData("balance/shop/coins-few", null)]
    [InlineData("balance/shop/trade-bow/goods", "\"Lute\"")]
    [InlineData("balance/shop/box/price", "0")]
    [InlineData("balance/heroes/warrior/levels/7/required_xp", "0")]
    [InlineData("first-user/sync_timestamp", "0")]
    [InlineData("first-user/user_progress/user_heroes/me-1/type", "\"knight\"", "balance/heroes/knight is missing")]
    [InlineData("first-user/user_progress/user_heroes/me-1/skills/regeneration", null)]
    [
        InlineData(
            "first-user/user_progress/user_heroes/me-1/active_items/club-1",
            null,
            "first-user/user_progress/user_heroes/me-1/active_items holds 0 weapons"),
    ]
    public void A_mistake_is_reported_with_its_path(string path, string? json, string? message = null)
    {
        // Replace edits the map in place, so each case loads its own copy and the mistakes cannot
        // add up.
        var user = NewPlayer();
        Replace(user, path, json);

        var fault = Assert.Throws<InvalidDataException>(() => BalanceCheck.Verify(user));

        // Without a message the fault must start with the path and a space. The space stops a
        // longer key with the same beginning from matching. A case gives its own message when the
        // mistake shows elsewhere, as when a removed day is reported by the days above it.
        Assert.StartsWith(message ?? path + " ", fault.Message);
    }

    /// <summary>
    /// The id "me" must stay in step with the "me-1" in the test paths. The configs go under the
    /// key from which BalanceCheck reads them.
    /// </summary>
    static FieldMap NewPlayer()
    {
        var data = new ShippedData(s_folder);
        var user = data.FirstDocument("me");
        user["configs"] = data.Configs();
        return user;
    }

    /// <summary>
    /// Walks to the container of the last key and edits it there. For
    /// "balance/units/archer/cost/0/type" it passes units, archer and cost, takes list element 0
    /// and sets type in that map. The last container must be a map, because the cast rejects a
    /// list.
    /// </summary>
    static void Replace(FieldMap user, string path, string? json)
    {
        var keys = path.Split('/');
        object? place = keys[0] == "balance" ? user["configs"] : user;
        foreach (var key in keys[1..^1]) place = place is List<object?> list ? list[int.Parse(key)] : ((FieldMap)place!)[key];
        var map = (FieldMap)place!;
        // Removal asserts that the key was there, so an outdated path fails with its own message.
        // Setting has no such check, which lets a case add an unknown key like wave_dealy. The
        // value is wrapped in an object so that a bare number or text can be read as a map and
        // taken out again.
        if (json is null) Assert.True(map.Remove(keys[^1]), $"{path} is not in the data");
        else map[keys[^1]] = CloudJson.Read(Encoding.UTF8.GetBytes($$"""{ "value": {{json}} }"""))["value"];
    }
}
