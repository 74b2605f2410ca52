/*
 * Takes the engineer to the crypt and counts down the blows that its door withstands. Hit only
 * counts and gives the effects; the next RunCurrentState after the last blow breaks the door and
 * ends the work.
 */
namespace Fenholt.Units;

/// <summary>Breaks open the door of a crypt.</summary>
public sealed class EngineerCryptDoorBreakState : WorkState
{
    public required EngineerAnimationController anim;

    /// <summary>Finds the crypt.</summary>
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
        // Searched for only on arrival, then kept for the later frames.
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

    /// <summary>Called by the clip at each blow.</summary>
    public void Hit()
    {
        _hits--;
        // With 3 hits left, two blows shake the door, the third plays the breaking sound, and
        // later ones do nothing.
        if (_hits > 0)
        {
            _crypt?.Shake();
            audioManager.PlayAudio(doorhitsfx);
        }
        else if (_hits == 0) audioManager.PlayAudio(doorbreaksfx);
    }
}
