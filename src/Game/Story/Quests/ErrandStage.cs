namespace Fenholt.Story;

/// <summary>The stages of an errand. Saves contain them as numbers.</summary>
public enum ErrandStage { New, Asked, Done, Paid }
