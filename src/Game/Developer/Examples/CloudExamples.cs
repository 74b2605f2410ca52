/*
 * Demonstrates, behind buttons, a room document, a save built from a building, change tracking in
 * records, a routine that outlasts scenes and the loading of kept bundles. The classes are
 * independent of each other. Those that derive from the data example need the user data injected
 * before a button is pressed, and some also need a current map or a chosen hero.
 */
namespace Fenholt.Developer;

public sealed class DocumentPartExample : DataExample
{
    [ButtonMethod("Open a room and leave it")]
    public void OpenRoom() => World.Tasks.Forget(OpenAndLeave());

    /// <summary>The room is left again at once, so it is never sent to the cloud.</summary>
    async Task OpenAndLeave()
    {
        var room = new DocumentDataPart<RoomData>(Data.preferences, "example_room", static () => new RoomData());
        room.Initialize(static () => Task.CompletedTask, static () => false);
        room.SaveCashToLocalData();
        // The edit is awaited, so the log below reads the room with the user already in it.
        await room.Edit(part =>
        {
            (part.Active, part.UserID) = (true, Data.dataAccessor.uid);
            part.CreationDate.UpdateFromTimestamp(Data.tryGetSetData("map-1", "set-1")!.attribution.PassTimestamp);
        });
        Log.Info($"{room.CashedDataObject.UserID} is in the room");
        // The reset comes before the second save, so that the default replaces the joined room in
        // the local data.
        room.ResetCashToDefault();
        room.SaveCashToLocalData();
    }
}

public sealed class SaveConstructorExample : DataExample
{
    [ButtonMethod("Log what the cloud would get of the first building")]
    public void DoSomething()
    {
        // Needs a current map with at least one building, because First throws on an empty
        // collection.
        var building = Data.CurrentMap!.structures.accessors.Values.First();
        var file = new FirestoreSaveConstructor(building.dataPosition);
        file.MovePointerAtPos(building.dataPosition, outsideStop: 1);
        file.AddParsedData(building.getFirestoreSaveFile(), building.dataPosition.key!);
        Log.Info($"{building.dataPosition}: {string.Join(", ", file.ConstructSaveFile().Keys)}");
        // There may be no data for the next level; then, or without a cost in coins, the price is
        // logged as 0.
        var next = building.getUpgradeDataForLevel(building.level + 1);
        Log.Info($"{building.buildingType}, which grows for {next?.cost.GetValueOrDefault(DataStrings.Resources.coins)?.value ?? 0} coins");
    }
}

public sealed class WorkingWithSkillsExample : DataExample
{
    [ButtonMethod("Log how records report changes")]
    public void DoSomething()
    {
        var (uid, place) = (Data.dataAccessor.uid, Data.progress.getCurrentChoosedHero()!.dataPosition);
        // The initializer assigns armor after the constructor has run, which counts as a change,
        // while the stat is left as constructed.
        var (skills, stat) = (new SkillDataAccessor(new(), uid, place) { armor = 3 }, new StatDataAcessor(new(), uid, place));
        Log.Info($"Skills have changed: {skills.dataWasUpdated}. A stat has not, and sends {stat.getFirestoreSaveFile().Count} fields");
    }

    [ButtonMethod("Make room for one pig fewer")]
    public void LowerLimit() => Data.CurrentMap!.units.DecreaseUnitMaxCount(1);
}

public sealed class LastingRoutineExample : Component
{
    Routine? _count;

    [ButtonMethod("Count seconds through all scenes, or stop it")]
    public void Toggle()
    {
        if (_count is { } counting) CoroutineUtility.StopCoroutine(counting);
        // Presses alternate: a running count was stopped above and is forgotten here, and an empty
        // field starts a new one on the world.
        _count = _count is null ? CoroutineUtility.StartCoroutine(World, Count()) : null;
    }

    static IEnumerator<Wait> Count()
    {
        // The loop has no end of its own and waits first, so "1" appears after one second.
        for (var second = 1; ; second++)
        {
            yield return Wait.Seconds(1);
            Log.Info($"{second}");
        }
    }
}

public sealed class BundlesExample : Component
{
    /// <summary>
    /// Optional, so it stays null without a manager and the button then does nothing.
    /// </summary>
    [Inject(Optional = true)] BundlesManager? _bundles = null;

    [ButtonMethod("Open every bundle that this device keeps")]
    public void OpenAll() => _bundles?.bundleCache?.LoadAll();
}
