namespace Fenholt.Units;

/// <summary>Three good blows open any door.</summary>
public sealed class EngineerCryptDoorBreakState : WorkState
{
    public required EngineerAnimationController anim;

    /// <summary>Reaches the door.</summary>
    public SpotRange spot = null!;
    public AudioManager audioManager = null!;
    public required AudioPool doorhitsfx;
    public required AudioPool doorbreaksfx;

    Crypt? _crypt;
    int _hits;

    public override void RunOnStart()
    {
        base.RunOnStart();
        (_crypt, _hits) = (null, Crypt.Durability);
    }

    public override State? RunCurrentState()
    {
        if (recruit.Occupied) return idleState;
        if (!Stands) return this;
        if (_crypt is null) spot.Get(out _crypt);
        if (!_crypt.Alive()) return idleState;
        if (_hits <= 0)
        {
            _crypt.Break();
            return idleState;
        }
        recruit.Movement.RotateTowards(_crypt.Position);
        anim.Destroying(true);
        return this;
    }

    protected override void Stop()
    {
        anim.Destroying(false);
        base.Stop();
    }

    /// <summary>Called by each blow of the clip.</summary>
    public void Hit()
    {
        _hits--;
        if (_hits > 0)
        {
            _crypt?.Shake();
            audioManager.PlayAudio(doorhitsfx);
        }
        else if (_hits == 0) audioManager.PlayAudio(doorbreaksfx);
    }
}
