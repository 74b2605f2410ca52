namespace Fenholt.Story;

/// <summary>The quest to look into the bag. It is completed when the bag is closed.</summary>
public sealed class InventoryQuestBinder : QuestBinder;
