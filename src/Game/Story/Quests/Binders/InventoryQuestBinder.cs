namespace Fenholt.Quests.QuestBinders;

/// <summary>The player has looked into his bag, and closed it again.</summary>
public sealed class InventoryQuestBinder : QuestBinder;
