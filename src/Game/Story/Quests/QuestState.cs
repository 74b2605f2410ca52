/*
 * A quest's stages; NotStarted comes first, so a new QuestConfiguration begins with it.
 */
namespace Fenholt.Story;

public enum QuestState { NotStarted, InProgress, Ended }
