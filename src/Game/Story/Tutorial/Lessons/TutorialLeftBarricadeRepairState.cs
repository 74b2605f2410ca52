namespace Fenholt.Story;

public sealed class TutorialLeftBarricadeRepairState : TutorialRepairState;
