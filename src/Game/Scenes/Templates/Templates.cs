namespace Fenholt.Scenes;

/// <summary>
/// Everything that a level can create, one line for each kind. For pigs see <see cref="Trades"/>, for buildings <see cref="BuildingKinds"/>.
/// </summary>
public static class Templates
{
    public static readonly Template MainCamera = new("MainCamera", CameraTemplate.Build);
    public static readonly Template Hero = new("Hero", HeroTemplate.Build);
    public static readonly Template HeroCall = new("HeroCall", HeroTemplate.Call);
    public static readonly Template StepDust = new("StepDust", DustTemplates.Step) { IsReused = true };
    public static readonly Template SprintDust = new("SprintDust", DustTemplates.Start);

    public static readonly Template Drummer = new("Drummer", DrummerTemplate.Build);
    public static readonly Template Chips = new("Chips", WoodcutterTemplate.Chips);

    public static readonly Template Arrow = new("Arrow", ProjectileTemplates.Arrow) { IsReused = true };
    public static readonly Template Bolt = new("Bolt", ProjectileTemplates.Bolt) { IsReused = true };
    public static readonly Template FireArrow = new("FireArrow", ProjectileTemplates.FireArrow) { IsReused = true };
    public static readonly Template Spit = new("Spit", ProjectileTemplates.Spit) { IsReused = true };
    public static readonly Template SpitSplash = new("SpitSplash", ProjectileTemplates.SpitSplash) { IsReused = true };
    public static readonly Template Splinters = new("Splinters", ProjectileTemplates.Splinters) { IsReused = true };
    public static readonly Template Grenade = new("Grenade", GrenadeTemplate.Build);
    public static readonly Template Explosion = new("Explosion", GrenadeTemplate.Explosion);
    public static readonly Template ExplosionShake = new("ExplosionShake", GrenadeTemplate.Shake);
    public static readonly Template Burn = new("Burn", BurnTemplate.Build);
    public static readonly Template OilBurn = new("OilBurn", BurnTemplate.OfOil);

    public static readonly Template Zombie = new("Zombie", ZombieTemplate.Slow);
    public static readonly Template ZombieFast = new("ZombieFast", ZombieTemplate.Fast);
    public static readonly Template ZombieSpider = new("ZombieSpider", SpitterTemplate.Build);
    public static readonly Template Juggernaut = new("Juggernaut", JuggernautTemplate.Build);
    public static readonly Template ExplodeSpider = new("ExplodeSpider", ExplodeSpiderTemplate.Build);
    public static readonly Template MiniSpider = new("MiniSpider", MiniSpiderTemplate.Build);
    public static readonly Template SpiderMother = new("SpiderMother", SpiderMotherTemplate.Build);
    public static readonly Template Vampire = new("Vampire", VampireTemplate.Build);
    public static readonly Template Bat = new("Bat", BatTemplate.Build);
    public static readonly Template Cocoon = new("Cocoon", CocoonTemplate.Build);
    public static readonly Template ZombieGrave = new("ZombieGrave", GraveTemplate.OfZombies);
    public static readonly Template OldGrave = new("OldGrave", GraveTemplate.Old);
    public static readonly Template JuggernautGrave = new("JuggernautGrave", GraveTemplate.OfJuggernaut);
    public static readonly Template RisenZombie = new("RisenZombie", GraveTemplate.RisenZombie);
    public static readonly Template RisenJuggernaut = new("RisenJuggernaut", GraveTemplate.RisenJuggernaut);

    public static readonly Template RoomZombie = new("RoomZombie", ZombieTemplate.OfRoom);
    public static readonly Template RoomJuggernaut = new("RoomJuggernaut", JuggernautTemplate.OfRoom);
    public static readonly Template RoomVampire = new("RoomVampire", VampireTemplate.OfRoom);
    public static readonly Template RoomMiniSpider = new("RoomMiniSpider", MiniSpiderTemplate.OfRoom);
    public static readonly Template RoomCocoon = new("RoomCocoon", CocoonTemplate.OfRoom);
    public static readonly Template Prisoner = new("Prisoner", CryptPrison.Prisoner);
    public static readonly Template TrappedWoodcutter = new("TrappedWoodcutter", HoleTemplate.Trapped);

    public static readonly Template Potion = new("Potion", GoodsTemplates.Potion);
    public static readonly Template Fuel = new("Fuel", GoodsTemplates.Fuel);
    public static readonly Template Coin = new("Coin", HeapTemplates.Coin);
    public static readonly Template Acorn = new("Acorn", HeapTemplates.Acorn);
    public static readonly Template Mushroom = new("Mushroom", HeapTemplates.Mushroom);

    public static readonly Template Trash = new("Trash", HeapTemplates.Trash);
    public static readonly Template Sacks = new("Sacks", HeapTemplates.Sacks);
    public static readonly Template Goods = new("Goods", HeapTemplates.Goods);
    public static readonly Template ManyGoods = new("ManyGoods", HeapTemplates.ManyGoods);
    public static readonly Template AcornHeap = new("AcornHeap", HeapTemplates.Acorns);
    public static readonly Template Mound = new("Mound", HeapTemplates.Mound);
    public static readonly Template Wreck = new("Wreck", HeapTemplates.Wreck);

    public static readonly Template Grove = new("Grove", GroveTemplate.Build);
    public static readonly Template GroveSite = new("GroveSite", GroveTemplate.Site);
    public static readonly Template WildOak = new("WildOak", WildOakTemplate.Build);
    public static readonly Template Temple = new("Temple", TempleTemplate.Build);
    public static readonly Template GiftChest = new("GiftChest", GiftChestTemplate.Build);
    public static readonly Template Crypt = new("Crypt", CryptTemplate.Build);
    public static readonly Template Stump = new("Stump", StumpTemplate.Build);
    public static readonly Template FlowerField = new("FlowerField", FlowerFieldTemplate.Build);
    public static readonly Template DeadFlower = new("DeadFlower", FlowerFieldTemplate.Flower);
    public static readonly Template Slave = new("Slave", CaravanTemplate.Slave);

    public static readonly Template Review = new("Review", ReviewWindow.Build);

    public static readonly Template PracticeArrow = new("PracticeArrow", ArcheryRange.Arrow);
    public static readonly Template AimMark = new("AimMark", ArcheryRange.Mark);
    public static readonly Template PracticeArcher = new("PracticeArcher", OlderTroop.Archer);
    public static readonly Template PracticeCrossbowman = new("PracticeCrossbowman", OlderTroop.Crossbowman);
    public static readonly Template PracticeWorker = new("PracticeWorker", OlderTroop.Worker);
    public static readonly Template PracticeZombie = new("PracticeZombie", OlderEnemies.Zombie);
    public static readonly Template PracticeSpider = new("PracticeSpider", OlderEnemies.Spider);
    public static readonly Template PracticeLaboratory = new("PracticeLaboratory", PracticeTown.Laboratory);
    public static readonly Template PracticeTent = new("PracticeTent", PracticeTown.Tent);
    public static readonly Template PracticeSite = new("PracticeSite", PracticeTown.Site);

    /// <summary>By their ids in the balance table.</summary>
    public static Dictionary<string, Template> Enemies => new()
    {
        ["zombie"] = Zombie,
        ["zombie_fast"] = ZombieFast,
        ["zombie_spider"] = ZombieSpider,
        ["juggernaut"] = Juggernaut,
        ["bat"] = Bat,
        ["mini_spider"] = MiniSpider,
        ["explode_spider"] = ExplodeSpider,
        ["spider_mother"] = SpiderMother,
        ["vampire"] = Vampire,
    };
}
