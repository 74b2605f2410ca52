namespace Fenholt.Story;

/// <summary>The second repair lesson, on the other side and with fewer texts.</summary>
public sealed class TutorialRightBarricadeRepairState : TutorialRepairState;
