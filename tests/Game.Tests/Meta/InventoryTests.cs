namespace Fenholt.Tests;

public sealed class InventoryTests : IDisposable
{
    readonly OpenPage _page = new("window-inventory");

    /// <summary>
    /// These lookups run at each access, so they find the present objects again after a scene has
    /// been loaded.
    /// </summary>
    SlotManager Slots => _page.Find<SlotManager>();
    HeroDataAccessor Hero => _page.User.progress.getHero("warrior")!;
    Rig Figure => _page.World.Scenes.Active.Find<HeroDress>()!.Require<Rig>();
    UserProgressAccessor.Inventory Inventory => _page.User.progress.inventory;

    /// <summary>The items with the slots from which they were put on, or in which they are.</summary>
    IEnumerable<(string Item, string? Slot)> Worn => Hero.equipment.equipped.Select(static item => (item.item_id!, item.slot)).Order();

    public void Dispose() => _page.Dispose();

    [Fact]
    public void Equipment_can_be_put_on_with_keys_and_replaces_the_previous_piece()
    {
        Own("leather_cap");
        Own("iron_helmet");
        Choose("leather_cap");
        _page.Tap(Key.Enter);
        Assert.Equal(("leather_cap", 1), (Figure.LookOf("HeadGear"), Hero.stats.armorSum));

        _page.Run(1);
        Choose("iron_helmet");
        _page.Tap(Key.Enter);
        Assert.Equal("iron_helmet", Figure.LookOf("HeadGear"));
        // Worn is sorted by item id, so the order of putting on does not matter here.
        Assert.Equal(["club-1", "grenade", "healing_potion", "iron_helmet"], Worn.Select(static worn => worn.Item));
        Assert.Equal((false, true), (SlotOf("leather_cap").isEquipped, SlotOf("iron_helmet").isEquipped));

        _page.Run(1);
        Choose("iron_helmet");
        _page.Click("Take off");
        Assert.Equal(("None", 0), (Figure.LookOf("HeadGear"), Hero.stats.armorSum));
    }

    [Fact]
    public void The_bag_opens_with_the_equipped_item_selected()
    {
        Own("axe-1");
        Choose("axe-1");
        _page.Click("Equip");
        // Closing and reopening the bag makes it choose its selection afresh.
        _page.Tap(Key.I);
        _page.Tap(Key.I);
        Assert.Equal("axe-1", Slots.selected?.Item?.itemID);
    }

    [Fact]
    public void The_bag_hides_the_interface_of_the_level()
    {
        var play = _page.Find<GameUIController>().gameplayCanvas;
        Assert.False(play.Active);
        _page.Tap(Key.I);
        Assert.True(play.Active);
    }

    [Fact]
    public void Items_that_the_user_does_not_own_can_only_be_looked_at()
    {
        Choose("halberd-1");
        // The button of an item that is not owned can be clicked, but neither it nor the drag may
        // change the weapon.
        _page.Click("Not yours yet");
        _page.Drag(SlotOf("halberd-1"), _page.Find<HeroVisual>());
        Assert.Equal(("club-1", 19), (Figure.LookOf("Weapon"), Hero.stats.damage));
    }

    /// <summary>At first the grenade is in the first slot and the potion in the second.</summary>
    [Theory]
    [InlineData("grenade", 2, "grenade", "quick_2", "healing_potion", "quick_1")]
    [InlineData("grenade", 1, "grenade", "quick_1", "healing_potion", "quick_0")]
    [InlineData("fuel_refill", 0, "fuel_refill", "quick_0", "healing_potion", "quick_1")]
    public void Supplies_can_be_dragged_to_slots_of_the_quick_bar(string item, int place, string first, string firstPlace, string second, string secondPlace)
    {
        var bar = Slots.quickBarEquipmentPanel.quickBarSlots;
        // An item already on the bar is dragged from there, and one that is not, such as
        // fuel_refill, from the bag.
        _page.Drag(bar.Find(slot => slot.Item?.itemID == item) ?? SlotOf(item), bar[place]);
        // A move to a free slot leaves the other supply alone, a move to the potion's slot swaps
        // the two, and fuel_refill from the bag replaces the grenade, which is then no longer
        // worn.
        Assert.Equal([(first, firstPlace), (second, secondPlace)], Worn.Where(static worn => worn.Slot!.StartsWith("quick")));
        var keys = bar.ConvertAll(static slot => slot.keyText.Text);

        _page.Tap(Key.Escape);
        var inPlay = _page.Find<QuickBarHUD>().barSlots;
        Assert.Equal(item, inPlay[place].Item?.itemID);
        Assert.Equal(inPlay.Select(static slot => slot.keyText.Text), keys);
    }

    [Fact]
    public void Equipment_changes_the_stats_as_announced()
    {
        foreach (var stat in (string[])["crushingDMG", "choppingDMG", "armor_light_bonus", "armor_heavy_bonus"])
            Hero.hero_stats_upgrades.setTalentLevel(stat, 4, _page.User.configs.getStatUpgradeConfigs().First(config => config.id == stat).getLevelConfig(4));
        _page.Tap(Key.I);
        _page.Tap(Key.I);
        foreach (var gear in InventoryItems.Gear)
        {
            if (Hero.equipment.equipped.Any(worn => worn.item_id == gear.itemID)) continue;
            var stat = gear.functions.OfType<PlayerStatChange>().Single();
            // The announced value is a difference to the gear worn now, so the sum has to be taken
            // before the old piece is removed.
            var promised = Now() + stat.value;
            foreach (var worn in Hero.equipment.equipped.Where(worn => worn.item_type == $"{gear.equipType}")) Hero.equipment.removeEquipment(worn.item_id!);
            Hero.equipment.addEquipment(new() { item_id = gear.itemID, item_type = $"{gear.equipType}" });
            Assert.Equal(promised, Now(), 0.01f);

            float Now() => gear.equipType == EquipmentType.Weapon ? Hero.stats.damage / Hero.stats.attack_speed : Hero.stats.armorSum;
        }
    }

    [Fact]
    public void A_supply_dragged_onto_the_hero_moves_to_the_first_free_slot()
    {
        var bar = Slots.quickBarEquipmentPanel.quickBarSlots;
        // This empties slot 0 while the potion keeps slot 1, so slot 0 is the first free one for
        // the second drag.
        _page.Drag(SlotOf("grenade"), bar[2]);
        _page.Drag(SlotOf("grenade"), _page.Find<HeroVisual>());
        Assert.Equal(("grenade", null), (bar[0].Item?.itemID, bar[2].Item?.itemID));
    }

    [Fact]
    public void The_slot_of_a_used_up_supply_is_free_for_another_one()
    {
        InventoryItems.Stew.AddTo(Inventory);
        _page.Tap(Key.I);
        _page.Tap(Key.I);
        foreach (var (item, place) in (new[] { ("grenade", 0), ("healing_potion", 1), ("stew", 2) }))
            _page.Drag(SlotOf(item), Slots.quickBarEquipmentPanel.quickBarSlots[place]);
        // Slots 0 and 1 stay taken, so slot 2 is the first free one as soon as the stew's count is
        // 0.
        Inventory.FindItemData("stew")!.count = 0;
        _page.Drag(SlotOf("fuel_refill"), _page.Find<HeroVisual>());
        Assert.Equal("fuel_refill", Slots.quickBarEquipmentPanel.quickBarSlots[2].Item?.itemID);
    }

    [Fact]
    public void A_supply_moves_to_the_slot_that_the_player_chooses_next()
    {
        Choose("fuel_refill");
        _page.Click("Take along");
        Assert.True(Slots.LockedNavigation);
        _page.Click(Slots.quickBarEquipmentPanel.quickBarSlots[2]);
        // In the sorted list the fuel comes second, after club-1 and before the other supplies.
        Assert.Equal((false, ("fuel_refill", "quick_2")), (Slots.LockedNavigation, Worn.ElementAt(1)));
    }

    [Fact]
    public void Potions_work_only_for_a_wounded_hero_and_not_while_the_game_is_paused()
    {
        var (hero, potions) = (_page.Find<Player>(), Inventory.FindItemData("healing_potion")!);
        var slot = _page.Find<QuickBarHUD>().barSlots[1];
        hero.ReceiveDamage(hero.MaxHealth - 100, DamageType.Default);
        _page.World.Time.Hold(this);
        // UseItem must refuse by itself while time is held: health stays at 100 and the count at
        // 3.
        slot.UseItem();
        Assert.Equal((100, 3), (hero.Health, potions.count));

        _page.World.Time.Release(this);
        _page.Tap(Key.I);
        _page.Tap(Key.Digit2);
        // The potion used here heals 120 to 130 points and lowers the count to 2. The second
        // press, after the large buff, leaves the count there and sets the inVain phrase instead.
        Assert.InRange(hero.Health, 220, 230);
        hero.HealthBuff(1000);
        _page.Tap(Key.Digit2);
        Assert.Equal((2, "2"), (potions.count, slot.CountText!.Text));
        Assert.Equal(InventoryItems.HealingPotion.inVain, _page.Find<Aside>().words.Phrase);
    }

    [Fact]
    public void Closing_the_window_of_an_item_ends_the_comparison_of_stats()
    {
        Choose("iron_helmet");
        var bars = _page.Find<StatChangeWindow>();
        Assert.True(bars.backGround.Active);
        _page.Click(Slots.actionsWithItemPanel!.armourModalButtons.modalWindow.closeButton!);
        _page.Run(0.5f);
        Assert.Equal((false, "0", 1f), (bars.backGround.Active, bars.defenseBar.number!.Text, SlotOf("iron_helmet").Transform.LocalScale.X));
    }

    [Fact]
    public void Grenades_need_no_slot_and_fuel_is_not_used_without_a_tank()
    {
        Hero.equipment.removeEquipment("grenade");
        // InventoryItems are shared static objects, so their links to records are cleared first;
        // the 10 grenades can then come only from loading the scene.
        foreach (var item in InventoryItems.All) item.setItemData(null);
        _page.World.Scenes.Load("window-play");
        _page.Run(0.5f);
        Assert.Equal(10, InventoryItems.Grenade.Count);

        var slot = _page.Find<QuickBarHUD>().barSlots[0];
        slot.PutItemInSLot(InventoryItems.FuelRefill);
        slot.UseItem();
        Assert.Equal(2, InventoryItems.FuelRefill.Count);
    }

    [Fact]
    public void Records_of_unknown_items_do_not_affect_the_others()
    {
        Inventory.AddItemInInventory(new() { item_id = "relic", count = 1 });
        Hero.equipment.addEquipment(new() { item_id = "relic" });
        using var log = new LogRecord();
        _page.Tap(Key.I);
        _page.Tap(Key.I);
        Assert.Contains("Item \"relic\" that was equipped before is now not present in inventory", log.Errors);
        // The bag is filled without a gap up to index 16 and the club stays in hand, so loading
        // goes on past the unknown record.
        Assert.Equal((17, "club-1"), (Slots.inventorySlotsPanel.inventorySlots.FindIndex(static slot => slot.isEmpty), Figure.LookOf("Weapon")));
    }

    [Fact]
    public void The_user_can_pick_up_items_of_a_kind_without_a_record()
    {
        var find = new Item_PickUp { _item = new EquippableItem { itemID = "relic" } };
        _page.World.Scenes.Active.Add(new SceneObject("Find") { Components = { new BoxCollider(), find } });
        find.PickUp();
        // The item and the inventory must agree on the count, so PickUp has to create the record
        // and link the item to it.
        Assert.Equal((1, 1), (find._item.Count, Inventory.FindItemData("relic")!.count));
        _page.Tap(Key.I);
        _page.Run(1.2f);
        Assert.True(find.IsDestroyed);
    }

    [Fact]
    public void The_text_file_of_the_inventory_lists_slots_counts_and_worn_equipment()
    {
        _page.Find<SaveLoadManager>().SaveInventory();
        var lines = File.ReadAllText(Path.Combine(_page.Host.DataFolder, "testSave.txt")).Split('\n');
        // A line holds the id, the slot in the bag and the count; supplies on the quick bar add
        // their place there, so 3 potions in bag slot 2 read healing_potion,2,3,1. Items with a
        // count of 0 are listed too.
        Assert.Equal(["", "club-1,0,1", "grenade,1,10,0", "healing_potion,2,3,1", "fuel_refill,3,2", "axe-1,4,0"], lines[..6]);
    }

    /// <summary>
    /// A hyphen goes together with the number after it, but without a number it leaves a space, as
    /// in the last case, where two underscores also stay two spaces.
    /// </summary>
    [Theory]
    [InlineData("iron_sword-2", "Iron Sword")]
    [InlineData("leather_armour-12", "Leather Armour")]
    [InlineData("Spear-1", "Spear")]
    [InlineData("a__b-", "A  B ")]
    public void Items_are_named_after_their_ids(string id, string name) => Assert.Equal(name, ItemNumbers.StringFormat(id));

    [Fact]
    public void Effects_of_items_on_the_hero_can_be_undone()
    {
        var handler = _page.Find<PlayerChangeHandler>();
        var movement = handler.player!.movement;
        var speed = movement.MaxSpeed;
        List<ItemFunction> boots = [new ChangeMoveSpeed { moveSpeedMultiplier = 2 }];
        handler.DoChange(boots);
        handler.DoChange(boots);
        // Two changes give four times the speed and undoing one halves it, so effects stack and
        // are taken back one by one.
        handler.UndoChange(boots);
        Assert.Equal(2 * speed, movement.MaxSpeed);
    }

    /// <summary>
    /// Needs an existing record; it changes the count but equips nothing.
    /// </summary>
    void Own(string item) => Inventory.FindItemData(item)!.count = 1;
    void Choose(string item) => _page.Click(SlotOf(item));
    /// <summary>
    /// Single throws when the item has no slot in the bag or more than one, so a test stops right
    /// at a wrong assumption.
    /// </summary>
    Slot SlotOf(string item) => Slots.inventorySlotsPanel.findSlotsWithItem(item).Single();
}
