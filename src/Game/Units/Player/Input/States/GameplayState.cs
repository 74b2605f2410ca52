/*
 * Turns the two sticks into walking, recruiting, orders and a changing back row, once per call of
 * RunCurrentState. That method first checks for a door, death and a pause, and reads the sticks
 * only if none of them applies. PlayerInput also calls Recruit and GiveOrder, past the flags in
 * Command that limit the stick to one call per push.
 */
namespace Fenholt.Units;

/// <summary>The player walks the hero and commands his squad.</summary>
public sealed class GameplayState : State
{
    const float WalkFrom = 0.4f;
    const float CommandFrom = 0.8f;
    const double SortInterval = 0.6;

    public required DeathState _deathState;
    public required LocationTransitionState _transitionState;
    public required Movement playerMovement;
    public required Player _player;
    public required RecruitmentSystem recruitmentSystem;
    public required PlayerAnimatorController playerAnimationController;

    VirtualStick _moveJoystic = null!;
    VirtualStick _recruitJoystic = null!;
    bool _recruited;
    bool _ordered;
    double _canSortFrom;

    [Inject]
    void Construct(PlayerControls controls) => (_moveJoystic, _recruitJoystic) = (controls.Move, controls.Recruit);

    public override State? RunCurrentState()
    {
        // The door comes before death: with Transitioning set and no health left, the transition
        // state still wins.
        if (_player.Transitioning)
        {
            playerMovement.UnSprint();
            playerAnimationController.Sprinting(false);
            return _transitionState;
        }
        if (_player.Health <= 0) return _deathState;
        // Nothing is read while the game is paused, so that a key held since before is no new order afterwards.
        if (World.Time.IsPaused) return this;
        Walk(_moveJoystic.Horizontal);
        Command(_recruitJoystic.Vertical);
        SortSquadRecruits();
        return this;
    }

    public void Recruit()
    {
        playerAnimationController.Recruit();
        recruitmentSystem.RecruitSquad();
        InputEvents.OnRecruit?.Invoke();
    }

    public void GiveOrder()
    {
        InputEvents.OnRelease?.Invoke();
        recruitmentSystem.GiveOrder();
        playerAnimationController.Order();
    }

    /// <summary>While the stick is held to one side, the back row keeps changing its order.</summary>
    public void SortSquadRecruits()
    {
        // Real time spaces the changes: after one at 10.0 s, the next can come at 10.6 s. With
        // fewer than two in the back row the wait is not started again, so a second arrival can be
        // sorted at once.
        if (MathF.Abs(_recruitJoystic.Horizontal) <= CommandFrom || World.Time.Real < _canSortFrom) return;
        if (recruitmentSystem.BackRecruits.Count < 2) return;
        recruitmentSystem.ChangeOrder();
        _canSortFrom = World.Time.Real + SortInterval;
    }

    void Walk(float horizontal)
    {
        // A tilt of 0.3 neither starts nor stops him, so what he was doing goes on. Exactly 0
        // stops him even while Movement is disabled. Where the way ends, the slightest tilt turns
        // him to that side.
        if (horizontal == 0) playerMovement.Stop();
        else if (!playerMovement.Enabled) return;
        else if (playerMovement.IsAtEnd(horizontal))
        {
            playerMovement.RotateTowards(playerMovement.Position + new Vector3(horizontal, 0, 0));
            playerMovement.Stop();
        }
        else if (horizontal > WalkFrom) playerMovement.GoRight();
        else if (horizontal < -WalkFrom) playerMovement.GoLeft();
    }

    // Each push of the stick counts once, however long it is held.
    void Command(float vertical)
    {
        // Readings of 0.9, 0.9, 0.5 and 0.9 recruit twice: the flag holds back the second, and 0.5
        // clears it for the last.
        if (vertical > CommandFrom && !_recruited)
        {
            _recruited = true;
            Recruit();
        }
        else if (vertical < CommandFrom && _recruited)
        {
            _recruited = false;
            playerAnimationController.Untrigger("Recruit");
        }
        if (vertical < -CommandFrom && !_ordered)
        {
            _ordered = true;
            GiveOrder();
        }
        else if (vertical > -CommandFrom && _ordered)
        {
            _ordered = false;
        }
    }
}
