/*
 * Builds user documents in memory and turns them into a working service. Complete fills gaps and
 * leaves existing parts alone, WithHero wraps one hero in a small fixed balance, and Serve
 * constructs the service and hands it the document. Serve adds nothing but a missing uid, so a
 * test that relies on the usual parts has to call Complete first.
 */
namespace Fenholt.Tests;

/// <summary>Creates small documents for tests, and the service that uses them.</summary>
static class UserDocuments
{
    public const string User = "user";

    public static UserDataAccessService Serve(UserFullData document)
    {
        // Changes the caller's own document. The caller can go on using the same object to see
        // what the service did to it.
        document.uid ??= User;
        var service = new UserDataAccessService();
        service.Construct(new(), new("v.0.1.0", ""), new());
        service.InitUserData(document);
        return service;
    }

    /// <summary>Adds the parts that every player's document has.</summary>
    public static UserFullData Complete(UserFullData document)
    {
        // Must be set before the hero is added, because the hero's key is made from it, for
        // example "user-1".
        document.uid ??= User;
        document.resources ??= [];
        // TryAdd leaves a currency that the test has already set, with its value, untouched.
        foreach (var currency in new[] { "coins", "gems" }) document.resources.TryAdd(currency, new() { type = currency });
        var progress = document.user_progress ??= new();
        progress.user_inventory ??= [];
        (progress.user_heroes ??= []).TryAdd($"{document.uid}-1", new() { talents_stats_sum = new() { ["armor"] = 0 } });
        (progress.maps ??= []).TryAdd("map-1", new());
        (progress.maps["map-1"].sets ??= []).TryAdd("set-1", new() { days = new() { ["day-1"] = new() } });
        return document;
    }

    public static UserFullData WithHero(HeroData hero)
    {
        // Overwrites whatever type the caller gave, since the balance below has levels for the
        // warrior only.
        hero.type = "warrior";
        // Gives each known stat a sum of 0, unless the caller brought sums of its own.
        hero.talents_stats_sum ??= new(DataStrings.Hero.stats.Select(stat => KeyValuePair.Create(stat, 0)));
        return new UserFullData
        {
            uid = User,
            configs = new()
            {
                heroes = new() { ["warrior"] = new() { levels = Levels((100, 300), (200, 320), (500, 340)) } },
                items = new()
                {
                    ["axe"] = new WeaponItemDataConfig
                    {
                        type = "weapon",
                        combat_params = new() { attack_speed = 1000, damage = 10, crit_chance = 0.05f, crit_dmg = 50, range = 2, type = "chopping" },
                    },
                    ["club"] = new WeaponItemDataConfig { type = "weapon", combat_params = new() { attack_speed = 800, damage = 14, type = "crushing" } },
                    ["fuel"] = new WeaponItemDataConfig { type = "Consumable", combat_params = new() },
                    ["cap"] = new ArmourItemDataConfig { type = "helmet", armor = new() { type = "light", value = 10 } },
                    ["mail"] = new ArmourItemDataConfig { type = "Armor", armor = new() { type = "middle", value = 20 } },
                },
                perks = new() { ["hide"] = new() { id = "hide", armor = 5 } },
                temporary_talents = new()
                {
                    ["attack_speed"] = new() { id = "attack_speed", quality = new() { ["green"] = new() { bonus = 3 } } },
                    ["crit_dmg"] = new() { id = "crit_dmg", quality = new() { ["green"] = new() { bonus = 4 } } },
                },
            },
            user_progress = new() { user_heroes = new() { [$"{User}-1"] = hero } },
        };
    }

    /// <summary>
    /// Keys count from "1" in the order of the arguments, so the second pair (200, 320) becomes
    /// level "2" with 200 required experience and 320 health.
    /// </summary>
    static OrderedDictionary<string, HeroLevelConfig> Levels(params (int Xp, int Health)[] levels) => new(levels.Select((level, i) =>
        KeyValuePair.Create($"{i + 1}", new HeroLevelConfig { required_xp = level.Xp, max_hp = level.Health, regeneration = 1 })));
}
