namespace Fenholt.Story;

public sealed class TutorialRightBarricadeRepairState : TutorialRepairState;
