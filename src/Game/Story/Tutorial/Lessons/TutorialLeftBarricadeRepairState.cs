namespace Fenholt.Story;

/// <summary>The first repair lesson, with explanations at the wall.</summary>
public sealed class TutorialLeftBarricadeRepairState : TutorialRepairState;
