namespace Fenholt.Story;

/// <summary>How far something that the chief can ask for is. Saved by number.</summary>
public enum ErrandStage { New, Asked, Done, Paid }
