namespace Fenholt.Story;

/// <summary>The first time: what is done at a wall is explained there.</summary>
public sealed class TutorialLeftBarricadeRepairState : TutorialRepairState;
