namespace Fenholt.Enemies;

public sealed class VampireRestState : State
{
    public VampireStateLinks stateLinks = null!;
    public float restTime;

    CoroutineTimer? _restTimer;

    public float RestTime => restTime;

    public override void RunOnStart()
    {
        restTime = stateLinks.meleeAttack.AttackInterval;
        _restTimer ??= new CoroutineTimer(this);
        _restTimer.Restart(restTime);
    }

    public override State? RunCurrentState() => _restTimer is { TimeOver: false } ? this : stateLinks.Next;
}
