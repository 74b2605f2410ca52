/*
 * Walks the player document and its balance configs as a tree of Entry values and throws at the
 * first value that breaks a rule. Verify wraps the map, compares its shape with the game's classes
 * and then runs the checks by topic. Because the shape comes first, later checks can concentrate
 * on ranges, references between tables and the ids from KnownIds. They share two read-only roots,
 * _user and _configs, and modify neither. The Entry indexer throws on a missing key, so a read
 * whose result is discarded is a check that the key exists.
 */
namespace Fenholt.Tests;

/// <summary>
/// Searches a new player's document and the balance configs for mistakes that the game would silently ignore:
/// a night without enemies, a building that cannot be built, a unit without a price.
/// </summary>
public sealed class BalanceCheck
{
    static readonly string[] s_damageTypes = ["chopping", "crushing", "holy", "natural", "piercing", "shadow"];
    /// <summary>
    /// Units and armour name these types bare, while the modificator table appends "_armor" to
    /// them.
    /// </summary>
    static readonly string[] s_armorTypes = ["light", "middle", "heavy", "holy", "shadow"];

    readonly Entry _user;
    readonly Entry _configs;

    BalanceCheck(FieldMap user)
    {
        _user = new Entry("first-user", "first-user", user);
        // The configs hang below the user in memory but are reported under "balance". Entry builds
        // child paths from this one, so faults below it start with "balance/" instead of
        // "first-user/configs/".
        _configs = _user["configs"] with { Path = "balance" };
    }

    /// <param name="user">The document with its configs, as the cloud returns it.</param>
    /// <exception cref="InvalidDataException">Names the first wrong or missing entry by its path in the files.</exception>
    public static void Verify(FieldMap user)
    {
        var check = new BalanceCheck(user);
        check.VerifyShape();
        check.VerifyAttackModificators();
        check.VerifyDays();
        check.VerifyUnits();
        check.VerifyStructures();
        check.VerifyMap();
        check.VerifyTalents();
        check.VerifyPerks();
        check.VerifyItems();
        check.VerifyRoulettes();
        check.VerifyShop();
        check.VerifyHero();
    }

    void VerifyShape()
    {
        // The configs go first because the user's tree contains them too. In the other order their
        // faults would carry a "first-user/configs" path.
        RecordShape.Verify(_configs, typeof(ConfigsData));
        RecordShape.Verify(_user, typeof(UserFullData));
        // A whole number would mean "no timestamp", and no save would ever be uploaded.
        if (_user["sync_timestamp"].Value is not double) throw _user["sync_timestamp"].Fault("needs a decimal point");
    }

    void VerifyAttackModificators()
    {
        var table = _configs["attack_modificators"];
        // Asks for 6 x 5 = 30 cells, such as holy/shadow_armor. A missing cell faults just like
        // one that is zero or negative.
        foreach (var damage in s_damageTypes)
            foreach (var armor in s_armorTypes) table[damage][$"{armor}_armor"].MustBeAboveZero();
    }

    void VerifyDays()
    {
        var days = _configs["sets"]["set-1"]["days"];
        var progress = _user["user_progress"]["maps"]["map-1"]["sets"]["set-1"]["days"];
        // Orders count from 0 but progress keys from 1: order 3 belongs to "day-4". The key of the
        // matching set entry, such as "d04", then leads to the day's own config.
        for (var number = 0; number < SetData.DayCount; number++)
        {
            var today = days.Entries.Where(day => day["order"].Whole == number).ToList();
            if (today.Count != 1) throw days.Fault($"has {today.Count} days with order {number} but needs one");
            VerifyDay(_configs["days"][today[0].Key], number);
            _ = progress[$"day-{number + 1}"];
        }
    }

    /// <summary>
    /// The fighting part of the night is the share (23 - sunset) / (24 - day length) of
    /// night_duration. With a sunset at 18 and a dawn at 6 that is 5 / 12, so a night_duration of
    /// 120000 ms would leave 50000 ms for spawning.
    /// </summary>
    void VerifyDay(Entry day, int number)
    {
        day["day_duration"].MustBeAboveZero();
        day["night_duration"].MustBeAboveZero();
        day["reward"][DataStrings.Resources.coins]["value"].MustBeAboveZero();
        // night_duration covers all hours outside dawn to sunset. Fights last from an hour after sunset to midnight.
        var night = day["night_duration"].Number * (23 - KnownIds.Sunset) / (24 - (KnownIds.Sunset - KnownIds.Dawn));
        foreach (var wave in day["waves"].Numbered("wave-", 0))
        {
            // On the day with order 1 a wave may have order 2 at most; 3 is a fault.
            if (wave["order"].Whole > number + 1) throw wave["order"].Fault($"must be at most {number + 1}, or the wave never comes");
            wave["direction"].MustBeOneOf(Enum.GetNames<WaveDirection>().Select(static name => name.ToLowerInvariant()));
            if (!wave["enemies"].Entries.Any()) throw wave["enemies"].Fault("is empty");
            foreach (var enemy in wave["enemies"].Entries) VerifyEnemy(enemy, wave["wave_delay"].Whole, night);
        }
    }

    /// <summary>
    /// Finds the moment when the last enemy of a group appears. A wave_delay of 10000, an
    /// enemy_delay of 2000 and 5 enemies at intervals of 3000 give 10000 + 2000 + 4 * 3000 = 24000
    /// ms, which must be less than the night. A missing enemy_delay counts as 0.
    /// </summary>
    void VerifyEnemy(Entry enemy, long waveDelay, double night)
    {
        enemy["id"].MustBe(enemy.Key);
        enemy["id"].MustBeOneOf(KnownIds.Enemies);
        // Also proves that the enemy has an entry among the units, since the indexer faults
        // without one.
        _configs["units"][enemy.Key]["speed"].MustBeAboveZero();
        enemy["count"].MustBeAboveZero();
        var wait = enemy.TryGet("enemy_delay", out var delay) ? delay.Whole : 0;
        var last = waveDelay + wait + (enemy["count"].Whole - 1) * enemy["interval_between_enemies"].Whole;
        if (last >= night) throw enemy.Fault($"ends {last} ms after nightfall, but the night ends after {night:0} ms");
    }

    void VerifyUnits()
    {
        var units = _configs["units"];
        foreach (var id in KnownIds.Units) _ = units[id];
        // A price list may hold several currencies, but one of them has to be coins.
        foreach (var cost in KnownIds.UnitsForSale.Select(id => units[id]["cost"]))
            if (!cost.Entries.Any(price => price["type"].Text == DataStrings.Resources.coins)) throw cost.Fault("has no price in coins");
        foreach (var unit in units.Entries)
        {
            unit["max_hp"].MustBeAboveZero();
            unit["armor"]["type"].MustBeOneOf(s_armorTypes);
            VerifyAttack(unit["combat_params"]);
        }
    }

    /// <summary>
    /// Shared by units, the attacks of structure levels and weapons, so a stricter rule here
    /// applies to those three.
    /// </summary>
    static void VerifyAttack(Entry attack)
    {
        attack["type"].MustBeOneOf(s_damageTypes);
        attack["attack_speed"].MustBeAboveZero();
        attack["range"].MustBeAboveZero();
    }

    void VerifyStructures()
    {
        // Several structures can share a type, and levels belong to the type, so each type is
        // checked once.
        foreach (var type in KnownIds.Structures.Values.Distinct())
        {
            var levels = _configs["structures"][type]["upgrades"].Numbered("level_up_", 1);
            foreach (var level in levels) VerifyLevel(level, type);
            // Numbered has proved that the levels run from 1 without a gap, so the count is also
            // the highest level. Each level starts with an empty chain.
            for (var level = 1; level <= levels.Count; level++) VerifyBuildable(type, level, []);
        }
    }

    void VerifyLevel(Entry level, string type)
    {
        level["max_hp"].MustBeAboveZero();
        level["full_repair_time"].MustBeAboveZero();
        // Zero is accepted here: the coin cost must exist and be a whole number, nothing more.
        _ = level["cost"][DataStrings.Resources.coins]["value"].Whole;
        if (level.TryGet("attack", out var attacks))
            foreach (var attack in attacks.Entries) VerifyAttack(attack);
        // Nothing about production may be required before this line, because a level without it
        // ends here.
        if (!level.TryGet("production", out var products)) return;
        foreach (var product in products.Entries)
        {
            product["prod_time"].MustBeAboveZero();
            // KnownIds lowercases the product names and the lookup is case-sensitive, so "shield"
            // can match where "Shield" faults.
            if (!KnownIds.Conversions.ContainsKey((type, product["type"].Text)) && !KnownIds.Goods.Contains((type, product["type"].Text)))
                throw product["type"].Fault($"is \"{product["type"].Text}\", which a {type} does not make");
        }
    }

    /// <summary>Follows the requirements of a level. A level that requires itself can never be built.</summary>
    void VerifyBuildable(string type, long level, HashSet<(string, long)> waiting)
    {
        var entry = _configs["structures"][type]["upgrades"][$"level_up_{level}"];
        // The set holds the chain being followed, not everything visited. If A2 needs B1 and B1
        // needs A2, the second arrival at A2 fails to add the pair and faults instead of recursing
        // forever.
        if (!waiting.Add((type, level))) throw entry.Fault("requires itself");
        // The level below is an implied requirement, so a loop through a lower level is found too.
        if (level > 1) VerifyBuildable(type, level - 1, waiting);
        if (entry.TryGet("requirements", out var requirements))
            foreach (var requirement in requirements.Entries)
            {
                requirement["type"].MustBe(DataStrings.Structures.Requirements.structureLevelRequirement);
                requirement["id"].MustBeOneOf(KnownIds.Structures.Keys);
                VerifyBuildable(KnownIds.Structures[requirement["id"].Text], requirement["value"].Whole, waiting);
            }
        // Leaving the chain lets two requirements lead to the same level without being taken for a
        // loop.
        waiting.Remove((type, level));
    }

    void VerifyMap()
    {
        var map = _configs["maps"]["map-1"];
        foreach (var structure in map["structures"].Entries)
        {
            if (!KnownIds.Structures.TryGetValue(structure.Key, out var type)) throw structure.Fault("stands nowhere in the level");
            // The type is stored twice, in the config and in the town's layout, and both must
            // agree.
            structure["type"].MustBe(type);
        }
        if (!map["structures"].Entries.Any(structure => structure["type"].Text == DataStrings.Structures.townHall))
            throw map["structures"].Fault("has no town hall");

        var units = map["user_units"];
        foreach (var unit in units.Entries)
        {
            unit["unit_id"].MustBe(unit.Key);
            unit["unit_type"].MustBeOneOf(KnownIds.Units);
        }
        if (!units.Entries.Any(unit => unit["unit_type"].Text == DataStrings.Units.woodcutter)) throw units.Fault("has no woodcutter");
    }

    void VerifyTalents()
    {
        // A talent needs at least as many levels as the longest hero has. With 50 hero levels, a
        // talent whose levels end at 49 faults.
        var heroLevels = _configs["heroes"].Entries.Max(hero => hero["levels"].Entries.Count());
        _configs["talents"].MustHoldJust(KnownIds.Talents);
        foreach (var talent in _configs["talents"].Entries)
        {
            talent["id"].MustBe(talent.Key);
            VerifyOdds(talent);
            if (talent["levels"].Numbered("", 1).Count < heroLevels) throw talent["levels"].Fault($"must be {heroLevels}, as many as the hero's");
        }

        _configs["temporary_talents"].MustHoldJust(KnownIds.Talents);
        foreach (var talent in _configs["temporary_talents"].Entries)
        {
            talent["id"].MustBe(talent.Key);
            // This must precede the loop: it ensures that Single below finds a design for the
            // quality.
            talent["quality"].MustHoldJust(KnownIds.Qualities);
            foreach (var quality in talent["quality"].Entries)
            {
                VerifyOdds(quality);
                var promised = RarityDesigns.All.Single(rarity => rarity.quality == quality.Key).bonusValue;
                if (quality["bonus"].Whole != promised) throw quality["bonus"].Fault($"must be {promised}, which the wheel promises");
            }
        }
    }

    /// <summary>The random choice supports only whole percents.</summary>
    static void VerifyOdds(Entry entry)
    {
        // The tolerance absorbs binary rounding: 0.07 * 100 is slightly more than 7 and still
        // passes, while 0.055 gives 5.5 and faults. The lower bound rejects zero and negative
        // odds, which would otherwise count as whole.
        var percent = entry["odds ratio"].Number * 100;
        if (percent < 0.5 || Math.Abs(percent - Math.Round(percent)) > 1e-6) throw entry["odds ratio"].Fault("must be whole percents");
    }

    void VerifyPerks()
    {
        _configs["perks"].MustHoldJust(KnownIds.Perks);
        foreach (var perk in _configs["perks"].Entries)
        {
            perk["id"].MustBe(perk.Key);
            perk["quality"].MustBeOneOf(KnownIds.Qualities);
            perk["cost"][DataStrings.Resources.coins]["value"].MustBeAboveZero();
            VerifyOdds(perk);
        }
    }

    void VerifyItems()
    {
        _configs["items"].MustHoldJust(KnownIds.Items);
        foreach (var item in _configs["items"].Entries)
        {
            item["id"].MustBe(item.Key);
            // A weapon needs valid combat values, a consumable needs neither check, and the
            // remaining types must name their armor type.
            if (item["type"].Text == DataStrings.Items.Types.weapon) VerifyAttack(item["combat_params"]);
            else if (item["type"].Text != DataStrings.Items.Types.consumable) item["armor"]["type"].MustBeOneOf(s_armorTypes);
        }
    }

    void VerifyRoulettes()
    {
        string[] roulettes = [DataStrings.Roulettes.Continious, DataStrings.Roulettes.Temps, DataStrings.Roulettes.Perk];
        foreach (var roulette in roulettes.Select(id => _configs["roulettes"][id]))
            foreach (var price in new[] { roulette["roll_price"], roulette["reroll_price"] })
            {
                price["value"].MustBeAboveZero();
                // The currency of a roll must be a resource that the new player's document already
                // lists.
                _ = _user["resources"][price["type"].Text];
            }
    }

    void VerifyShop()
    {
        var shop = _configs["shop"];
        string[] shelves =
        [
            ShopValues.Box, ShopValues.Gift, .. ShopValues.Tools.Select(static tool => tool.Offer), .. ShopValues.Coins.Select(static coins => coins.Offer),
        ];
        // Together with the shelf check below this works in both directions: the market's offers
        // must exist, and an offer outside the trades must be one the market knows.
        foreach (var offer in shelves) _ = shop[offer];
        foreach (var offer in shop.Entries)
        {
            if (offer["shelf"].Text != "trades")
            {
                if (!shelves.Contains(offer.Key)) throw offer.Fault("is unknown to the market");
            }
            else if (TradeContainer.GetInstrument(offer["goods"].Text) == InstrumentForUnit.None) offer["goods"].MustBeOneOf(["supply", "coins"]);
            offer["currency"].MustBeOneOf([DataStrings.Resources.coins, DataStrings.Resources.gems, "break", "day"]);
            // "break" and "day" are not paid from a resource, so their price is not checked.
            if (offer["currency"].Text is DataStrings.Resources.coins or DataStrings.Resources.gems) offer["price"].MustBeAboveZero();
            // The && binds before the ||: a count is required on the three named shelves, or on
            // another shelf when its goods are coins.
            if (offer["shelf"].Text is "box" or "coins" or "gift" || offer.TryGet("goods", out var goods) && goods.Text == "coins")
                offer["count"].MustBeAboveZero();
        }
    }

    void VerifyHero()
    {
        // The hero's key is built from the user id, so the id "me" leads to "me-1".
        var hero = _user["user_progress"]["user_heroes"][$"{_user["uid"].Text}-1"];
        foreach (var level in _configs["heroes"][hero["type"].Text]["levels"].Numbered("", 1))
        {
            level["max_hp"].MustBeAboveZero();
            level["required_xp"].MustBeAboveZero();
        }
        hero["hp"].MustBeAboveZero();
        hero["skills"].MustHoldJust(DataStrings.Hero.stats);
        // Looks up the type through item_id in the item configs, so an equipped item without a
        // config faults before the count is compared.
        var weapons = hero["active_items"].Entries.Count(item => _configs["items"][item["item_id"].Text]["type"].Text == DataStrings.Items.Types.weapon);
        if (weapons != 1) throw hero["active_items"].Fault($"holds {weapons} weapons but the hero fights with one");
    }
}
