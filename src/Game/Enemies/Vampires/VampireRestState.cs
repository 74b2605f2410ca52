namespace Fenholt.Enemies;

public sealed class VampireRestState : State
{
    public VampireStateLinks stateLinks = null!;

    readonly Timer _restTimer = new();

    public float RestTime { get; private set; }

    public override void RunOnStart()
    {
        RestTime = stateLinks.meleeAttack.AttackInterval;
        _restTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        return _restTimer.ElapsedTime < RestTime ? this : stateLinks.Next;
    }
}
