/*
 * Checks the accessors for the units, tools and buildings of one map. Settlement serves a small
 * document with two kinds of buildings and returns the accessor of its map. The tests then call
 * its modules and compare the results with the records given at the start, with the accessors, and
 * with the numbers that listeners received. The accessors work on the given records, so changes
 * can be seen in both places.
 */
namespace Fenholt.Tests;

public class SettlementTests
{
    /// <summary>
    /// Only the forge has a production entry, and only these two building types have a
    /// configuration. Without a config argument, the map has an empty initial state.
    /// </summary>
    static (GameMapDataAccessor Map, UserDataAccessService Service) Settlement(GameMapData map, MapConfigData? config = null)
    {
        var service = UserDocuments.Serve(new()
        {
            configs = new()
            {
                maps = new() { ["map-1"] = config ?? new() },
                structures = new()
                {
                    ["townhall"] = new() { upgrades = new() { ["level_up_1"] = new() { max_hp = 500 } } },
                    ["forge"] = new() { upgrades = new() { ["level_up_1"] = new() { max_hp = 100, production = [new()] } } },
                },
            },
            user_progress = new() { maps = new() { ["map-1"] = map } },
        });
        return (service.GetMapData("map-1")!, service);
    }

    /// <summary>
    /// The type is the id without its final digits: "woodcutter7" becomes "woodcutter". The
    /// dictionary keeps the order of the ids, on which the tests for removal depend.
    /// </summary>
    static OrderedDictionary<string, UnitStateData> Units(params string[] ids) => new(ids.Select(id =>
        KeyValuePair.Create(id, new UnitStateData { unit_id = id, unit_type = id.TrimEnd('1', '2', '3', '4', '5', '6', '7', '8', '9') })));

    [Fact]
    public void A_new_unit_takes_the_next_free_number()
    {
        var (map, _) = Settlement(new() { user_units = Units("archer1", "archer3", "woodcutter7") });
        var counts = new List<int>();
        map.units.onRecruitsCountChange += counts.Add;

        // The gap at archer2 is not filled, and the number of the woodcutter does not matter: the
        // result is archer4. Listeners receive the number of units of all types, here 4, and 3
        // after the unit is erased.
        var archer = map.units.initNewUnitStateData("archer", 2.5f, invokeRecruitChange: true);

        Assert.Equal(("archer4", 2.5f, true), (archer.unit_id, archer.x_pos, archer.dataWasUpdated));
        Assert.Equal([4], counts);
        archer.EraseStateData();
        Assert.Equal([4, 3], counts);
    }

    [Fact]
    public void Free_woodcutters_are_removed_in_order_or_not_at_all()
    {
        var units = Units("woodcutter1", "woodcutter2", "woodcutter3", "woodcutter4", "woodcutter5");
        units.Remove("woodcutter2");
        units["woodcutter3"].is_busy = true;
        units.Add("woodcutter6", new() { unit_id = "woodcutter6", unit_type = "woodcutter" });
        // The woodcutters are now 1, 3, 4, 5 and 6, of which 3 is busy, so four are free.
        var (map, _) = Settlement(new() { user_units = units });

        // Five are more than the four free ones, so the call removes nobody instead of as many as
        // possible.
        Assert.False(map.units.tryRemoveFreeWoodcutters(5));
        Assert.Equal(5, map.units.unitsCount);
        // Takes the first free ones in the order of the dictionary: 1, 4 and 5. The busy 3 is
        // passed over, and 6 is left.
        Assert.True(map.units.tryRemoveFreeWoodcutters(3));
        Assert.Equal(["woodcutter3", "woodcutter6"], units.Keys);
        Assert.Equal(units.Keys, map.units.getAll().Keys);
    }

    [Fact]
    public void Requesting_a_unit_twice_returns_the_same_record()
    {
        var (map, _) = Settlement(new());
        // Here the caller gives the number of the unit, so a second request can find the first
        // record. The out value tells whether it existed before.
        var first = map.units.initUnitStateData("archer", 2, out var firstExisted);
        var second = map.units.initUnitStateData("archer", 2, out var secondExisted);

        Assert.Equal((false, true), (firstExisted, secondExisted));
        Assert.Same(first.data, second.data);
    }

    [Fact]
    public void An_empty_group_from_the_cloud_means_no_group()
    {
        var units = Units("archer1", "archer2");
        units["archer1"].group_attachment = new() { attachment_type = "", attach_target_id = "" };
        var (map, _) = Settlement(new() { user_units = units });

        Assert.All(map.units.getAll().Values, unit => Assert.Null(unit.group_attachment.attachment_type));

        // archer2 has no group record yet. Setting the type through the accessor creates one in
        // the unit's record, and Remove makes it null again.
        var joining = map.units.getAll()["archer2"].group_attachment;
        joining.attachment_type = DataStrings.Units.Group.AttachmentTypes.heroGroup;
        Assert.Equal("hero_group", units["archer2"].group_attachment!.attachment_type);
        joining.Remove();
        Assert.Null(units["archer2"].group_attachment);
    }

    [Fact]
    public void Adding_the_last_possible_tool_reports_a_full_stock()
    {
        var (map, _) = Settlement(new());
        var stock = map.intstruments_for_units;
        var counts = new List<int>();
        stock.AddOnChangeListener(counts.Add, InstrumentForUnit.Bow);

        // False does not mean that nothing was added: the fifth call fills the stock up to 5 and
        // returns false, and so does the sixth, which changes nothing. The calls happen while
        // Assert.Equal reads the sequence, so the amount must be checked after it.
        Assert.Equal([true, true, true, true, false, false], Enumerable.Range(0, 6).Select(_ => stock.AddInstrument(InstrumentForUnit.Bow)));
        Assert.Equal(5, stock.GetResourceAmount(InstrumentForUnit.Bow));
        // Taking more than there is fails as a whole and leaves the five tools in place.
        Assert.False(stock.RemoveInstrumentAmount(InstrumentForUnit.Bow, 6));
        Assert.True(stock.RemoveInstrumentAmount(InstrumentForUnit.Bow, 3));
        // Refused calls do not notify the listener: neither the sixth addition nor the removal of
        // six tools is in the list.
        Assert.Equal([1, 2, 3, 4, 5, 2], counts);
    }

    [Fact]
    public void A_reset_restores_the_initial_state_of_the_map()
    {
        // The three buildings cover different cases: the townhall has no level or health of its
        // own, the forge has both, and the type of the third is missing in the structure
        // configuration.
        var start = new MapConfigData
        {
            structures = new()
            {
                ["townhall-1"] = new() { type = "townhall" },
                ["forge-1"] = new() { type = "forge", level = 1, hp = 40 },
                ["gone-1"] = new() { type = "gone" },
            },
            units = Units("woodcutter1"),
        };
        // Differs from the initial state in its limit, units, buildings and tools, so that a part
        // skipped by the reset would be noticed.
        var (map, service) = Settlement(new()
        {
            units_limit = 25,
            user_units = Units("archer1", "archer2"),
            user_structures = new() { ["tent-1"] = new() },
            instrument_for_units = new() { ["Bow"] = 3 },
        }, start);
        var counts = new List<int>();
        map.units.onRecruitsCountChange += counts.Add;

        map.SetDefaultProgress(service.configs.getMapConfigData("map-1")!, service);

        // The old tent is gone, and the building of unknown type is left out without an error.
        Assert.Equal(["townhall-1", "forge-1"], map.structures.accessors.Keys);
        var hall = map.structures.findStructureByType("townhall")!;
        // Missing values are filled in: level 1 and the 500 health of the first upgrade. The forge
        // keeps its configured 40 instead of its maximum of 100.
        Assert.Equal((1, 500, "Idle"), (hall.level, hall.hp, hall.status));
        var forge = Assert.IsType<ProdBuildingDataAccessor>(map.structures.findStructureByID("forge-1"));
        Assert.Equal((40, StructureType.ProdBuilding), (forge.hp, forge.buildingType));
        Assert.Equal((10, 0), (map.units.maxUnitsCount, map.intstruments_for_units.GetResourceAmount(InstrumentForUnit.Bow)));
        // Listeners added before the reset stay connected and are told once, with the final number
        // of units.
        Assert.Equal([1], counts);

        // The reset must copy the units of the configuration. If it used the same records, playing
        // would change the initial state for the next reset.
        map.units.getAll()["woodcutter1"].hp = 12;
        Assert.Equal(0, start.units["woodcutter1"].hp);
    }

    [Theory]
    [InlineData(2.5f, 2500)]
    [InlineData(0.0009f, 0)]
    public void Production_is_saved_in_thousandths(float progress, int stored)
    {
        var (map, _) = Settlement(new());
        var forge = map.structures.initNewSructureData(null, "forge-1", "forge", 3, StructureType.ProdBuilding);

        ((ProdBuildingDataAccessor)forge).progress = progress;

        // The stored number is whole, and fractions are cut off, not rounded: 0.0009 is 0.9
        // thousandths and becomes 0.
        Assert.Equal(stored, ((ProdBuildingData)forge.data).prod_progress);
        Assert.Equal((0, "NotConstructed"), (forge.level, forge.status));
    }
}
