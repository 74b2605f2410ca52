/*
 * Checks how the service treats documents that are built in memory and handed over by
 * UserDocuments.Serve. The tests pass in incomplete or faulty documents, act through the objects
 * of the service, and compare what these return with what the document itself holds. Since the
 * service works on the very object it was given, a test can keep a reference to the document and
 * inspect it afterwards.
 */
namespace Fenholt.Tests;

public class UserDocumentTests
{
    [Fact]
    public void Invalid_values_in_an_edited_document_are_corrected()
    {
        var hall = new StructureConfigData { upgrades = new() { ["level_up_1"] = new() } };
        // Complete adds the coins, the map and the set that the next lines change, so it has to
        // run before them.
        var document = UserDocuments.Complete(new() { configs = new() { structures = new() { ["townhall"] = hall } } });
        document.resources!["coins"].value = -7;
        var map = document.user_progress!.maps!["map-1"];
        map.user_structures = new() { ["hall"] = new() { type = "townhall", status = "Idle", level = 40 }, ["site"] = new() { type = "townhall", level = -1 } };
        // The set has one day, so day_num 30 points past its end and falls back to 0, as does the
        // negative number of fires.
        map.sets!["set-1"].user_set_progress = new() { curren_set_try = new() { day_num = 30, temple_fires = -2 } };

        var service = UserDocuments.Serve(document);
        Assert.Equal((0, 0), (service.progress.current_active_day, service.progress.CurrentTry!.temple_fires));
        Assert.Equal(0, service.resources.tryGetResourceCount("coins"));
        // The map is still the one taken from the document, so the corrections were made in place.
        // With a single upgrade configured, level 40 comes down to 1, and -1 comes up to 0.
        Assert.Equal([1, 0], map.user_structures.Values.Select(static structure => structure.level));
    }

    [Fact]
    public void Money_can_only_be_spent_if_there_is_enough()
    {
        var service = UserDocuments.Serve(new() { resources = new() { ["gems"] = new() { type = "gems", value = 10 } } });
        var events = new List<string>();
        var gems = service.resources.getResource("gems")!;
        gems.onChange += (currency, difference) => events.Add($"{currency} {difference}");
        gems.onValueChange += amount => events.Add($"{amount}");

        Assert.False(service.resources.tryDecreaseResourceCount("gems", 11));
        // Adding 0 succeeds but raises no event and does not mark the currency as updated. Coins
        // are absent from this document, and the next line shows that adding to an absent currency
        // fails instead of creating it.
        Assert.True(service.resources.tryIncreaseResourceCount("gems", 0));
        Assert.False(service.resources.tryIncreaseResourceCount("coins", 5));
        Assert.False(gems.dataWasUpdated);
        Assert.True(service.resources.tryDecreaseResourceCount("gems", 10));

        // Only the successful payment is announced, first with its difference and then with the
        // new amount.
        Assert.Equal(["gems -10", "0"], events);
        Assert.Equal((0, 0), (service.resources.tryGetResourceCount(""), service.resources.tryGetResourceCount("coins")));
    }

    [Theory]
    [InlineData("continious_buffs_roulette")]
    [InlineData("temp_buffs_roulette")]
    [InlineData("perk_roulette")]
    public void Each_roll_increases_the_next_price(string roulette)
    {
        // Like a document from the cloud, which does not store two of the three prices.
        var prices = UserDocuments.Serve(new() { user_progress = new() { user_prices = new() } }).progress.Prices;

        prices.InitRoulete(roulette, RollType.Roll, 150, "coins");
        // The second call for the same roll must not replace the price. Otherwise the increase
        // below would start from 10 and not from 150.
        prices.InitRoulete(roulette, RollType.Roll, 10, "gems");
        prices.IncreasePriceByPercent(roulette, RollType.Roll, 15, out var next);
        prices.InitRoulete(roulette, RollType.ReRoll, 5, "gems");
        prices.IncreasePriceByPercent(roulette, RollType.ReRoll, 10, out var nextReroll);

        // Fractions are dropped: 150 plus 15 percent is 172.5 and becomes 172, and 5 plus 10
        // percent is 5.5 and stays 5. Roll and ReRoll keep separate prices.
        Assert.Equal((172, 5), (next, nextReroll));
        Assert.Equal(172, prices.GetCurrentPrice(roulette, RollType.Roll));
    }

    [Fact]
    public void Settings_are_created_on_first_use()
    {
        var document = new UserFullData();
        var settings = UserDocuments.Serve(document).getUserSettings();
        var changes = 0;
        settings.OnSoundVolumeChanged += () => changes++;

        Assert.Equal(0, settings.sound_volume);
        settings.sound_volume = -144;
        // The same volume is set again on purpose: the event is raised for each assignment, so two
        // changes are expected below.
        settings.sound_volume = -144;
        // A joystick type that is not known is read as Default instead of causing an error.
        document.user_settings!.joystick_type = "Steering wheel";

        Assert.Equal((2, -144f, UserData.JoystickType.Default), (changes, document.user_settings.sound_volume, settings.joystick_type));
    }

    [Fact]
    public void An_item_for_this_session_is_not_saved()
    {
        var document = new UserFullData();
        var inventory = UserDocuments.Serve(document).progress.inventory;
        inventory.AddItemInInventory(new() { item_id = "axe" });
        inventory.AddItemInInventoryOnlyForThisSession(new() { item_id = "toy" });

        Assert.Equal(["axe", "toy"], inventory.items.Select(item => item.item_id));
        // Both items are in the inventory during play, but only the lasting one gets an entry in
        // the document, which is what a save contains.
        Assert.Equal(["axe"], document.user_progress!.user_inventory!.Keys);
    }

    [Fact]
    public void The_first_hero_is_selected_at_every_start()
    {
        var document = new UserFullData { user_progress = new() { choosed_hero = "unknown" } };
        var progress = UserDocuments.Serve(document).dataAccessor.user_progress;
        // The selection made at the start must not count as a change, hence dataWasUpdated stays
        // false.
        Assert.Equal(("warrior", false), (progress.choosed_hero_id, progress.dataWasUpdated));
    }

    [Fact]
    public void A_day_is_found_by_its_order_in_the_set()
    {
        // The number passed to getDayConfigData is a place in the sorted set. Here "late" has
        // order 1 and moves behind "first" and "second", although it is declared before them, so
        // place 0 is "first".
        var configs = UserDocuments.Serve(new()
        {
            configs = new()
            {
                sets = new() { ["set-1"] = new() { days = new() { ["late"] = new() { order = 1 }, ["first"] = new(), ["second"] = new() } } },
                days = new()
                {
                    ["first"] = new()
                    {
                        night_duration = 1999,
                        waves = new() { ["wave-0"] = new() { wave_delay = 2500, enemies = new() { ["bat"] = new() { count = 3 } } } },
                    },
                },
            },
        }).configs;

        var day = configs.getDayConfigData("map-1", "set-1", 0)!;

        // Durations are stored in milliseconds. The night is cut to whole seconds, 1999 to 1,
        // while the delay of a wave keeps its fraction, 2500 to 2.5.
        Assert.Equal((1, 2.5f, 3), (day.night_duration_seconds, day.getWave(0)!.wave_delay, day.getWave(0)!.getEnemy()["bat"]));
        Assert.Null(day.getWave(1));
        Assert.Null(configs.getDayConfigData("map-1", "set-1", 1));
        // Places 1 and 2 exist in the set, but their days have no entry among the configured days,
        // which gives null and not an exception.
        Assert.Null(configs.getDayConfigData("map-1", "set-1", 2));
    }
}
