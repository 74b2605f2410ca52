/*
 * Holds what the states of the stump share: the pig, its way of hiding, the eyes and the purchase.
 * The states call ShowPig and EnableHiding when they start, and choose their successor by
 * PigBoughtOut, IsPaid and IsSleepingTime. A purchase runs EndEvent, which creates the recruit and
 * starts ConvertToUnit; that routine lets the recruit leap out, sets PigBoughtOut and finally
 * disables the event.
 */
namespace Fenholt.Places;

/// <summary>A shy pig lives in a hollow stump. It joins the hero if the player pays while it hides.</summary>
public sealed class PigStumpEventController : Component
{
    const float HideTime = 2;
    /// <summary>
    /// In seconds: the recruit appears 2.3 after the payment, lands 0.6 later, and the event is
    /// disabled 1 after that.
    /// </summary>
    const float EatTime = 2, ToAppear = 0.3f, ToEnd = 1;
    const float LeapHeight = 1.6f, LeapTime = 0.6f;

    /// <summary>Jumps in, looks over the rim and ducks.</summary>
    static readonly Curve s_slipIn = new() { (0, 0), (0.16, 2.4), (0.3, 1.5), (0.7, 1.5), (0.85, 0), (1, -1) };

    public required Transform leftBoundPoint;
    public required Transform rightBoundPoint;
    public required Transform stumpEntrance;
    public required RecruitPig pig;

    /// <summary>Hides the parts of the pig that are inside the stump.</summary>
    public required SpriteMask spriteMask;
    public required SceneObject eyes;
    public required ParticleSystem eatVFX;
    public required Shake shaker;
    public required AudioPool eatingSound;
    public required AudioPool finishSound;
    public required AudioManager audioMag;
    public required BuyFunc buyFunc;
    public required LightWeightSpotRange playerSpot;
    public required Template woodCutterPrefab;

    Container _diCont = null!;
    DayNightCycle _dayNight = null!;
    GameManager _gameMgr = null!;
    UnitsGlobalManager _units = null!;
    DayMemory _memory = null!;
    Routine? _hiding;
    Tween? _slip;

    public bool PigBoughtOut { get; private set; }

    /// <summary>Paid for, but still in the stump.</summary>
    public bool IsPaid { get; private set; }
    public Vector3 StumpEntrance => stumpEntrance.Position;
    public bool IsSleepingTime => _dayNight.CurrentPhase != DayPhase.Day;

    [Inject]
    void Construct(Container diCont, DayNightCycle dayNight, GameManager gameMgr, UnitsGlobalManager units, DayMemory memory) =>
        (_diCont, _dayNight, _gameMgr, _units, _memory) = (diCont, dayNight, gameMgr, units, memory);

    /// <summary>
    /// IsPaid is part of the condition, so a pig that was paid for but has not come out yet also
    /// counts as taken.
    /// </summary>
    protected override void OnCreated() => PigBoughtOut = _memory.IsTaken(Object, () => IsPaid || PigBoughtOut);
    protected override void OnEnabled() => buyFunc.onBought.AddListener(EndEvent);
    protected override void OnDisabled() => buyFunc.onBought.RemoveListener(EndEvent);

    public void EndEvent()
    {
        IsPaid = true;
        buyFunc.Object.SetActive(false);
        // Added to the settlement at once, so that the pig is saved even if the player leaves before it has come out.
        var recruit = _diCont.Create(woodCutterPrefab, StumpEntrance).Require<UnitObject>();
        _units.spawner.Enlist(recruit);
        recruit.Object.SetActive(false);
        StartRoutine(ConvertToUnit(recruit));
    }

    public void ShowPig()
    {
        // Both have to end before the model is put back: the tween would move it again, and the
        // routine would still call GetIntoStump and hide the pig.
        _hiding?.Stop();
        _slip?.Kill();
        pig._modelTransform!.LocalPosition = default;
        pig.Object.SetActive(true);
        spriteMask.Enabled = false;
        EnableEyes(false);
    }

    public void EnableHiding()
    {
        spriteMask.Enabled = true;
        _hiding?.Stop();
        _hiding = StartRoutine(Hide());
    }

    public void GetIntoStump()
    {
        pig.Object.SetActive(false);
        spriteMask.Enabled = false;
        // Runs 2 seconds after the hiding began. Sleeping time may have started meanwhile, and
        // then the eyes must stay hidden.
        EnableEyes(!IsSleepingTime);
    }

    public void EnableEyes(bool value) => eyes.SetActive(value);

    public void DisableEvent()
    {
        Object.GetBelow<StateManager>()!.Enabled = false;
        pig.Object.SetActive(false);
        playerSpot.Object.SetActive(false);
    }

    public Vector3 GetRandomDestination()
    {
        var left = leftBoundPoint.Position;
        // With bounds at 4 and 12, a random value of 0.25 gives X = 6. Y and Z are those of the
        // left point.
        return left with { X = float.Lerp(left.X, rightBoundPoint.Position.X, World.Random.Value) };
    }

    IEnumerator<Wait> Hide()
    {
        var model = pig._modelTransform!;
        // The tween runs from 0 to 1, so the values of the curve are the heights themselves: 2.4
        // after 0.32 seconds, -1 at the end. An inactive pig is not animated, but the wait and
        // GetIntoStump follow all the same.
        if (pig.Object.Active) _slip = World.Tweens.To(model, () => 0f, height => model.LocalPosition = new(0, height, 0), 1, HideTime).Eased(s_slipIn);
        yield return Wait.Seconds(HideTime);
        GetIntoStump();
    }

    IEnumerator<Wait> ConvertToUnit(UnitObject recruit)
    {
        eatVFX.Play();
        audioMag.PlayAudio(eatingSound);
        shaker.StartShake();
        // Chosen before the first wait, so the pig joins the payer even if he walks away during
        // the meal. If no player is in the spot, the game manager's player gets it.
        var squad = (playerSpot.Get<Player>(out var payer) ? payer : _gameMgr.Player).recruitSystem;
        yield return Wait.Seconds(EatTime);
        audioMag.StopCurrent();
        audioMag.PlayAudio(finishSound);
        yield return Wait.Seconds(ToAppear);
        EnableEyes(false);
        recruit.Position = spriteMask.Position;
        recruit.Object.SetActive(true);
        recruit.Movement.Enabled = false;
        yield return Wait.For(recruit.Transform.JumpTo(StumpEntrance, LeapHeight, LeapTime));
        recruit.Movement.Enabled = true;
        squad.TryAddToBack(recruit);
        // Must not be set before the leap is over: PigInsideState gives way to InactiveState on
        // it, and that disables the event.
        PigBoughtOut = true;
        yield return Wait.Seconds(ToEnd);
        DisableEvent();
    }
}
