namespace Fenholt.Quests;

public enum QuestState { NotStarted, InProgress, Ended }
