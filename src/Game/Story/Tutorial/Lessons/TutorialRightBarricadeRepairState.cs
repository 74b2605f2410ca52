namespace Fenholt.Story;

/// <summary>Once more, on the other side, and with fewer words.</summary>
public sealed class TutorialRightBarricadeRepairState : TutorialRepairState;
