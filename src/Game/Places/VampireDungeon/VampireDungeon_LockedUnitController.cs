/*
 * Runs the freeing of a caged prisoner, from unlocking to release. EnableFreeing opens the way by
 * activating the spot and listening to it; entering the spot then offers the use key, and leaving
 * withdraws it. Using the key calls ReleaseUnit, which starts the timed Release routine. UnitFreed
 * is kept in the day memory, so a prisoner freed earlier is not created again.
 */
namespace Fenholt.Places;

/// <summary>A pig in a cage. The hero can free it only while the vampires are dead.</summary>
public sealed class VampireDungeon_LockedUnitController : Component
{
    const float CageFalls = 0.35f, CageBreaks = 0.1f, ThanksLast = 6;

    public required Template woodCutterPool;
    public required Animator cageAnim;

    /// <summary>Where the pig sits. It moves with the cage.</summary>
    public required Transform seat;
    public required ParticleSystem freeingVFX;
    public required LightWeightSpotRange playerSpot;
    public required AudioManager audioMag;
    public AudioClip? breakSFX;
    public required AudioPool pigSFX;

    /// <summary>Asks the hero to call it, because it does not follow by itself.</summary>
    public required ConversationLine thanks;

    WoodCutterLockedObject _prisoner = null!;
    Container _diCont = null!;
    Player _player = null!;
    DayMemory _memory = null!;
    bool _isOpening;

    public bool UnitFreed { get; private set; }

    public bool IsUnlocked => playerSpot.Object.Active;

    /// <summary>The cage is unlocked and the hero stands below it.</summary>
    public bool IsHelpNear => playerSpot is { IsActiveAndEnabled: true, CollidedWithObstacle: true };

    [Inject]
    void Construct(Container diCont, Player player, DayMemory memory) => (_diCont, _player, _memory) = (diCont, player, memory);

    protected override void OnCreated() => UnitFreed = _memory.IsTaken(Object, () => UnitFreed);

    protected override void OnFirstRun()
    {
        // _prisoner stays null when the unit is already freed. EnableFreeing returns early in that
        // case, so the key is not offered for it.
        if (UnitFreed) cageAnim.Object.SetActive(false);
        else _prisoner = _diCont.Create(woodCutterPool, seat.Position, parent: seat).Require<WoodCutterLockedObject>();
    }

    protected override void OnDisabled()
    {
        playerSpot.OnEnter -= ListenToUse;
        playerSpot.OnExit -= IgnoreUse;
        // Withdraws an offer still open, since the exit event is no longer heard. EnableFreeing
        // has to be called again before the spot is listened to.
        IgnoreUse();
    }

    public void EnableFreeing()
    {
        if (UnitFreed) return;
        cageAnim.SetTrigger("Open");
        // Removing a handler that is not attached does nothing, so repeated calls still leave one
        // subscription and one offer per entry.
        playerSpot.OnEnter -= ListenToUse;
        playerSpot.OnExit -= IgnoreUse;
        playerSpot.OnEnter += ListenToUse;
        playerSpot.OnExit += IgnoreUse;
        playerSpot.Object.SetActive(true);
    }

    public void ReleaseUnit()
    {
        // The flag is never cleared, so a second use during the 0.45 seconds of waiting cannot
        // start another release.
        if (_isOpening) return;
        _isOpening = true;
        StartRoutine(Release());
    }

    public void PlayPigSound() => audioMag.PlayAudio(pigSFX);

    IEnumerator<Wait> Release()
    {
        // Taken before the waits, so the prisoner lands at the height where the hero stood when
        // the release began, even if he moves meanwhile.
        var ground = _player.Position.Y;
        cageAnim.SetTrigger("Drop");
        yield return Wait.Seconds(CageFalls);
        freeingVFX.Play();
        audioMag.PlayAudio(breakSFX);
        yield return Wait.Seconds(CageBreaks);
        UnitFreed = true;
        IgnoreUse();
        _prisoner.Movement.SetYOffset(ground);
        playerSpot.Object.SetActive(false);
        _prisoner.Release();
        _prisoner.Get<PunchlineController>()?.TriggerPunchline(thanks, ThanksLast);
        cageAnim.Object.SetActive(false);
    }

    void ListenToUse() => UseKey.Offer(this, ReleaseUnit);

    void IgnoreUse() => UseKey.Withdraw(ReleaseUnit);
}
