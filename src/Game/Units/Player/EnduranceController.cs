/*
 * Drains the endurance ring while the hero sprints and moves, and refills it otherwise. Each
 * physics step reads the fill, sets the tired pose from it, ends the sprint at 0 and only then
 * drains or refills.
 */
namespace Fenholt.Units;

/// <summary>Sprinting tires the hero: first he hangs his head, and in the end he stops running.</summary>
public sealed class EnduranceController : Component
{
    public CircleProgress EnduranceProgress { get; set; } = null!;
    public required Movement _move;
    public required Animator anim;
    public string _SprintingBoolName = "IsSprinting";
    public string _ExhaustBoolName = "Exhausted";
    public string _fullyExhaustedBoolName = "FullyExhausted";
    public string _exhaustedLayerName = "Exhausted";
    public float _exhaustStart = 0.3f;
    public float _fullyExhaustedThreshold = 0.4f;
    public (float, float) _minMaxExhaustedLayerWeights = (0.3f, 1);

    float _lowest, _highest;
    int _exhaustedLayerId, _sprinting, _exhausted, _fullyExhausted;

    protected override void OnFirstRun()
    {
        var (a, b) = _minMaxExhaustedLayerWeights;
        (_lowest, _highest) = (MathF.Min(a, b), MathF.Max(a, b));
        _exhaustedLayerId = anim.LayerIndex(_exhaustedLayerName);
        _sprinting = Animator.HashOf(_SprintingBoolName);
        _exhausted = Animator.HashOf(_ExhaustBoolName);
        _fullyExhausted = Animator.HashOf(_fullyExhaustedBoolName);
    }

    protected override void OnPhysicsStep()
    {
        var fill = EnduranceProgress.FillAmount;
        var isExhausted = fill <= _exhaustStart;
        // The weight grows as the ring empties. With the default values a fill of 0.3 gives 0.3,
        // 0.15 gives 0.65 and 0 gives 1. _exhaustStart must be above 0, as it divides.
        if (isExhausted) anim.SetLayerWeight(_exhaustedLayerId, float.Lerp(_lowest, _highest, 1 - fill / _exhaustStart));
        anim.SetBool(_exhausted, isExhausted);
        // The exact comparison works because CircleProgress clamps the fill to 0. Clearing the
        // sprint flag here lets the recovery start in this same step.
        if (fill == 0)
        {
            _move.UnSprint();
            anim.SetBool(_sprinting, false);
        }
        if (anim.GetBool(_sprinting) && _move.speed != 0) EnduranceProgress.ProgressCircle();
        else EnduranceProgress.Recover();
        anim.SetBool(_fullyExhausted, !_move.IsSprinting && EnduranceProgress.FillAmount <= _fullyExhaustedThreshold);
    }
}
