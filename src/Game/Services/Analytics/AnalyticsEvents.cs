namespace Fenholt.Services;

/// <summary>Takes notes of what players do.</summary>
public interface IAnalyticsService
{
    void Record(string name, params ReadOnlySpan<(string Name, object? Value)> parameters);
}

/// <summary>The game's own events by name.</summary>
public static class AnalyticsEvents
{
    /// <summary>None until it has started and may collect; nothing is sent before.</summary>
    public static IAnalyticsService? Service { get; set; }

    public static void PlayerDeath(PlayTimeManager? playTime) =>
        Service?.Record("PlayerDeath", ("playTime", playTime?.PlayTime ?? "0"), ("playSessionCount", playTime?.SessionCount ?? -1));

    public static void InventoryOpened() => Service?.Record("InventoryOpen");
    public static void ItemEquiped(string itemName) => Service?.Record("ItemEquiped", ("itemName", itemName));
    public static void PlayerEnteredHole() => Service?.Record("HoleEntered");
    public static void PlayerEnteredCrypt() => Service?.Record("CryptEntered");
    public static void JuggernautSpawned() => Service?.Record("JuggernautSpawned");
    public static void VampireKilled() => Service?.Record("VampireKilled");
    public static void UpgradeDecisionMade(string upgradeName) => Service?.Record("Upgrade", ("upgradeName", upgradeName));
    public static void AcornPickUp(int count) => Service?.Record("AcornPickedUp", ("acornsCurrentCount", count));
    public static void BaseDestroyed(string name) => Service?.Record("BaseDestroyed", ("buildingName", name));
    public static void RestartGame() => Service?.Record("RestartGame");
    public static void GameCompleted() => Service?.Record("GameComplete");
    public static void DayStarted(int dayNumber) => Service?.Record("DayStart", ("dayNumber", dayNumber));
    public static void QuestStarted(string questName) => Service?.Record("QuestStarted", ("questName", questName));

    public static void QuestComplete(PlayTimeManager? playTime, string questName) =>
        Service?.Record("QuestCompleted", ("playTime", playTime?.PlayTime ?? "null"), ("questName", questName));

    public static void NightStarted(int dayNumber) => Service?.Record("NightStart", ("dayNumber", dayNumber));
}
