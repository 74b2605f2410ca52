namespace Fenholt.Units;

/// <summary>Lets the steps follow the speed, so that no foot slides.</summary>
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
