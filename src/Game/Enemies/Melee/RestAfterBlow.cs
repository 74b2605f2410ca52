namespace Fenholt.Enemies;

/// <summary>Draws breath for as long as its weapon needs between two blows.</summary>
public abstract class RestAfterBlow : State
{
    readonly Timer _restTimer = new();

    public float RestTime { get; private set; }

    protected abstract MeleeAttack Weapon { get; }
    protected abstract State Next { get; }

    public override void RunOnStart()
    {
        RestTime = Weapon.AttackInterval;
        _restTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        return _restTimer.ElapsedTime < RestTime ? this : Next;
    }
}
