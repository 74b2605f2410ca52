namespace Fenholt.Units;

/// <summary>Adapts the step animation to the speed, so that feet do not slide.</summary>
public sealed class SyncAnimationSpeed : Component
{
    public required Animator targetAnimator;
    public string speedParameter = "Speed";
    public float speedKoeficient = 1;

    Movement _movement = null!;

    protected override void OnCreated() => _movement = Require<Movement>();

    protected override void OnFrame()
    {
        var speed = _movement.MaxSpeed / speedKoeficient;
        if (targetAnimator.GetFloat(speedParameter) != speed) targetAnimator.SetFloat(speedParameter, speed);
    }
}
