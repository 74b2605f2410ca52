/*
 * Turns a level and the user's progress into named lines of text, so that two moments can be
 * compared by comparing strings. Take collects the lines from the user data and from components in
 * the scene, and Keeper, Work and Lying supply parts of them. Compare then lists the keys whose
 * values differ, with "none" for a key that is missing on one side. Take needs a fully built
 * level, because it relies on finding the hero, the caravan, the crypt and other single
 * components.
 */
namespace Fenholt.Tests;

/// <summary>Describes everything that a player has or sees in a day, except positions, with a line for each object.</summary>
static class DayPicture
{
    public static SortedDictionary<string, string> Take(Scene scene, UserDataAccessService user)
    {
        var (picture, map) = (new SortedDictionary<string, string>(StringComparer.Ordinal), user.CurrentMap!);
        foreach (var currency in user.dataAccessor.resources.Keys) picture[$"purse {currency}"] = $"{user.resources.tryGetResourceCount(currency)}";
        foreach (var tool in Enum.GetValues<InstrumentForUnit>()) picture[$"stock {tool}"] = $"{map.intstruments_for_units.GetResourceAmount(tool)}";
        // Items with a count of zero get no line, so an empty entry and a missing one look the
        // same.
        foreach (var item in InventoryItems.All.Where(item => user.progress.inventory.FindItemData(item.itemID) is { count: > 0 }))
            picture[$"bag {item.itemID}"] = $"{user.progress.inventory.FindItemData(item.itemID)!.count}";

        var (hero, harvest) = (scene.Find<Player>()!, scene.Find<ResourceManager>()!);
        picture["hero"] = $"health {hero.Health:0}";
        picture["harvest"] = $"{harvest.acorns.Count} acorns, {harvest.mushrooms.Count} mushrooms";
        // Inactive pigs are included and marked as away, while dead ones and those without state
        // data are left out. Work relies on this filter, as it reads the state data without a
        // check.
        foreach (var pig in scene.FindAll<UnitObject>(includeInactive: true).Where(static pig => pig.stateData is not null && pig.Health > 0))
            picture[$"pig {pig.unitID}"] = $"{pig.GetType().Name}, health {pig.Health:0}, {Keeper(pig)}, {Work(pig)}{(pig.Object.Active ? "" : ", away")}";
        foreach (var building in scene.FindAll<Building>(includeInactive: true).Where(static building => building.buildingData is not null))
            picture[$"building {building.buildingID}"] =
                $"{building.state}, level {building.level}, health {building.integrity.health:0}, work {building.buildingData!.build_time_remains / 10}";
        // Loose things are only counted by template and by whether they lie below a height of -50,
        // so a shift within the same half makes no difference.
        foreach (var lying in Lying(scene).CountBy(static thing => $"{thing.Template!.Name} {(thing.Transform.Position.Y < -50 ? "below" : "above")}"))
            picture[$"lies {lying.Key}"] = $"{lying.Value}";
        // The rounded X is part of the key and tells apart heaps of the same name.
        foreach (var heap in scene.FindAll<FarmResources>().Where(static heap => heap.resources.Count > 0))
            picture[$"heap {heap.Object.Name} {heap.Position.X:0}"] = string.Join(" ", heap.AllParts.SelectMany(static part => part.Keep()));
        picture["gatherers"] = $"{scene.FindAll<AcornInteractionZone>().Sum(static heap => heap.RecruitsOnSpot)}";
        var grove = scene.Find<AcornTreeFarm>()!;
        // A grove without a build zone gets -1, which differs from a site whose progress is still
        // 0.
        picture["grove"] = $"level {grove.farmLevel}, site {grove.Object.GetBelow<BuildZone>()?.progress ?? -1:0}, grown {grove.CycleProgress:0}";
        var caravan = scene.Find<Caravan>()!;
        picture["caravan"] = $"{caravan.IsHere}, {caravan.FirstSlave is not null}, {caravan.SecondSlave is not null}, chest {caravan.chest.readyToOpen}";
        picture["stump"] = $"{scene.Find<PigStumpEventController>()!.PigBoughtOut}";
        picture["hole"] = $"{scene.Find<HoleDungeonController>()!.IsActive}";
        picture["prisoner"] = $"{scene.Find<VampireDungeon_LockedUnitController>(includeInactive: true)!.UnitFreed}";
        picture["crypt"] = $"open {scene.Find<Crypt>()!.door!.Object.Active}";
        picture["enemies left"] = $"{scene.Find<ObjectPool>()!.HasLivingEnemies}";
        picture["vampires"] = $"can be woken: {scene.Find<VampireWakeUpTriggerZone>(includeInactive: true)!.ZoneActive}";
        // The count comes from the dead vampires, not from a stock of stakes.
        picture["stakes"] = $"used {scene.Find<VampireDungeonContext>()!.Vampires.Count(static vampire => vampire.VampireState == VampireState.Dead)}";
        picture["cocoons"] = $"{scene.FindAll<SpiderCocoon>(includeInactive: true).Count(static cocoon => cocoon.IsTorn)} are torn";
        picture["flowers"] = $"{scene.FindAll<FlowerSpawner_V2>(includeInactive: true).Sum(static field => field.Left)}";
        picture["den"] = $"up to {scene.Find<SpiderDungeon>(includeInactive: true)!._enterRoom.MaxX}";
        foreach (var treasure in scene.FindAll<Treasure>(includeInactive: true)) picture[$"treasure {treasure.Position.X:0}"] = $"{treasure.IsTaken}";
        picture["fires"] = $"{user.progress.CurrentTry!.bonfire_lit}";
        return picture;
    }

    /// <returns>The lines that differ.</returns>
    public static string[] Compare(SortedDictionary<string, string> one, SortedDictionary<string, string> other) =>
    [
        .. one.Keys.Union(other.Keys).Where(thing => one.GetValueOrDefault(thing) != other.GetValueOrDefault(thing))
            .Select(thing => $"{thing}: {one.GetValueOrDefault(thing, "none")} => {other.GetValueOrDefault(thing, "none")}"),
    ];

    static string Keeper(UnitObject pig) => pig.Keeper?.GetType().Name ?? "free";

    /// <summary>
    /// A missing entry and an empty one both give "no work".
    /// </summary>
    static string Work(UnitObject pig) => pig.stateData!.state_arguments.GetValueOrDefault("stateManager", "") is { Length: > 0 } work ? work : "no work";

    /// <summary>
    /// Items count only if they come from a template, because Take names lying things by their
    /// template.
    /// </summary>
    static IEnumerable<SceneObject> Lying(Scene scene) =>
        scene.FindAll<Resource>().Where(static thing => !thing.IsPickedUp).Select(static thing => thing.Object)
            .Concat(scene.FindAll<Item_PickUp>().Where(static thing => thing.Object.Template is not null).Select(static thing => thing.Object));
}
