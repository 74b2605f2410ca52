/*
 * Turns happenings in the game into named events with parameters and hands them to one static
 * Service. While Service is null, a call does nothing and does not even evaluate its arguments, so
 * game code can call these methods at any time. InitAnalyticsWithDefault sets Service once
 * collection is on. The names and keys are written into the records as they stand, so renaming one
 * makes new records differ from those already stored.
 */
namespace Fenholt.Services;

/// <summary>The names of the game's own events.</summary>
public static class AnalyticsEvents
{
    /// <summary>Null until recording is allowed. Events before that are dropped.</summary>
    public static IAnalyticsService? Service { get; set; }

    /// <summary>
    /// Without a manager the event is still sent, with the text "0" as play time and -1 as session
    /// count, a number that no real count can have.
    /// </summary>
    public static void PlayerDeath(PlayTimeManager? playTime) =>
        Service?.Record("PlayerDeath", ("playTime", playTime?.PlayTime ?? "0"), ("playSessionCount", playTime?.SessionCount ?? -1));

    /// <summary>
    /// A missing play time becomes the text "null" here, but "0" in PlayerDeath, so whoever
    /// evaluates the records has to know both.
    /// </summary>
    public static void QuestComplete(PlayTimeManager? playTime, string questName) =>
        Service?.Record("QuestCompleted", ("playTime", playTime?.PlayTime ?? "null"), ("questName", questName));

    public static void QuestStarted(string questName) => Service?.Record("QuestStarted", ("questName", questName));
    public static void NewGame() => Service?.Record("NewGame");
    public static void AcornPickUp(int count) => Service?.Record("AcornPickedUp", ("acornsCurrentCount", count));
    public static void RestartGame() => Service?.Record("RestartGame");
    public static void UpgradeDecisionMade(string upgradeName) => Service?.Record("Upgrade", ("upgradeName", upgradeName));
    public static void InventoryOpened() => Service?.Record("InventoryOpen");
    public static void VampireKilled() => Service?.Record("VampireKilled");
    public static void TutorialSkip(bool skipped) => Service?.Record("TutorialSkip", ("skipped", skipped));
    public static void TrashCleared(string trashName) => Service?.Record("TrashCleared", ("trashName", trashName));

    /// <summary>
    /// The type of the unit picks the name, tested from top to bottom: a CrossBowMan gives
    /// CrossbowManProduced. Null matches none of the types, so it ends as UnknownRecruit, like a
    /// unit of another type.
    /// </summary>
    public static void RecruitProduced(UnitObject? unit) => Service?.Record(unit switch
    {
        WorkerObject => "WorkerProduced",
        FlamethrowerObject => "PyromanProduced",
        CrossBowMan => "CrossbowManProduced",
        _ => "UnknownRecruit",
    });

    public static void BaseBuilt(string name) => Service?.Record("BaseBuilt", ("buildingName", name));
    public static void BaseDestroyed(string name) => Service?.Record("BaseDestroyed", ("buildingName", name));
    public static void PlayerEnteredHole() => Service?.Record("HoleEntered");
    public static void PlayerEnteredCrypt() => Service?.Record("CryptEntered");
    public static void ItemEquiped(string itemName) => Service?.Record("ItemEquiped", ("itemName", itemName));
    public static void JuggernautSpawned() => Service?.Record("JuggernautSpawned");
    public static void DayStarted(int dayNumber) => Service?.Record("DayStart", ("dayNumber", dayNumber));
    public static void NightStarted(int dayNumber) => Service?.Record("NightStart", ("dayNumber", dayNumber));
    public static void GameCompleted() => Service?.Record("GameComplete");
    public static void WentToNextLevel() => Service?.Record("WentToNextLevel");
    /// <summary>
    /// The three level events share the keys set_id and level_id, so that the start and the end of
    /// a level can be matched.
    /// </summary>
    public static void LevelStarted(int setID, int levelID) => Service?.Record("LevelStart", ("set_id", setID), ("level_id", levelID));
    public static void LevelPassed(int setID, int levelID) => Service?.Record("LevelPassed", ("set_id", setID), ("level_id", levelID));
    public static void LevelLost(int setID, int levelID) => Service?.Record("LevelLost", ("set_id", setID), ("level_id", levelID));
}
