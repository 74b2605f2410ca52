namespace Fenholt.Story;

/// <summary>The player has looked into his bag, and closed it again.</summary>
public sealed class InventoryQuestBinder : QuestBinder;
