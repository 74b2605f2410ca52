namespace Fenholt.Enemies;

/// <summary>Whoever does not finish it in time has to begin again.</summary>
public sealed class VampireLayState : State
{
    public VampireStateLinks stateLinks = null!;
    public float layTime;

    readonly Timer _layTimer = new();

    public override void RunOnStart() => _layTimer.Restart();

    public override State? RunCurrentState()
    {
        // Somebody else has got it up.
        if (!stateLinks.IsDown) return stateLinks.Next;
        _layTimer.Evaluate(World.Time.Delta);
        if (_layTimer.ElapsedTime < layTime) return this;
        var vampire = stateLinks.vampire;
        stateLinks.anim.ResetAfterLay();
        vampire.ResetParams();
        vampire.onReset.Invoke();
        vampire.SetVampireState(VampireState.Live);
        return stateLinks.Next;
    }
}
