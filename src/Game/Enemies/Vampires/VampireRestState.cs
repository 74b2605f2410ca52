namespace Fenholt.Enemies;

public sealed class VampireRestState : State
{
    public VampireStateLinks stateLinks = null!;
    public float restTime;

    readonly Timer _restTimer = new();

    public float RestTime => restTime;

    public override void RunOnStart()
    {
        restTime = stateLinks.meleeAttack.AttackInterval;
        _restTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        return _restTimer.ElapsedTime < restTime ? this : stateLinks.Next;
    }
}
