/*
 * Offers the use key while the hero stands in the doorway, and DoorEnter then starts OpenDoor on
 * him. The routine fades to black, lets GoTo move him and his squad, waits, and fades in again.
 * The hero's Transitioning flag is set from start to end and keeps a second passage from starting,
 * through this door or another. isEnter chooses the floor height, the torch, the daylight and the
 * recruits' InDungeon flag, so it has to agree with leadRoom.
 */
namespace Fenholt.Places;

/// <summary>Takes the hero and his squad to another place while the screen is black.</summary>
public sealed class Door : Component
{
    const float DOOR_WAIT_TIME = 0.2f;
    const float UntilBlack = 0.24f, CameraGlides = 0.1f, SecondsToFollow = 2;

    public readonly SceneEvent onDoorOpen = [];

    /// <summary>Null if the door leads nowhere and only opens.</summary>
    public Room? leadRoom;

    /// <summary>True if the door leads underground.</summary>
    public bool isEnter;

    FadeScreen? _fadeScreen;
    Player _player = null!;
    Torch? _torch;
    DayNightCycle _timeCycle = null!;

    RecruitmentSystem Squad => _player.recruitSystem;

    [Inject]
    void Construct(DayNightCycle timeCycle) => _timeCycle = timeCycle;

    protected override void OnCreated()
    {
        var scene = Object.Scene!;
        _fadeScreen = scene.Find<FadeScreen>();
        _player = scene.Find<Player>()!;
        _torch = _player.Object.GetBelow<Torch>(includeInactive: true);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.TryGet<Player>(out _)) UseKey.Offer(this, DoorEnter);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.TryGet<Player>(out _)) UseKey.Withdraw(DoorEnter);
    }

    /// <summary>
    /// A destroyed door may get no OnTriggerExit, and its offer would outlive it.
    /// </summary>
    protected override void OnDestroyed() => UseKey.Withdraw(DoorEnter);

    public void DoorEnter()
    {
        if (!_player.Transitioning) World.Routines.Start(OpenDoor(), _player);
    }

    public void SetInDungeonForRecruits(bool value)
    {
        foreach (var recruit in Recruits()) recruit.InDungeon = value;
    }

    // Runs on the hero, because the door may be destroyed before he arrives.
    IEnumerator<Wait> OpenDoor()
    {
        _player.SetTransitioning(true);
        onDoorOpen.Invoke();
        _fadeScreen?.Fade(1, DOOR_WAIT_TIME);
        // Slightly longer than the fade of 0.2 seconds, so that the move happens when the screen
        // is already black.
        yield return Wait.Seconds(UntilBlack);
        // Without a room the screen still fades out and in, but nobody is moved.
        if (leadRoom is { } room) GoTo(room);
        // The screen stays black while the camera glides, which takes 0.1 of these 0.2 seconds.
        // The hero cannot walk until the wait is over.
        yield return Wait.Seconds(DOOR_WAIT_TIME);
        var movement = _player.movement;
        movement.Enabled = true;
        _fadeScreen?.Fade(0, DOOR_WAIT_TIME);
        // Sets the bounds again for all, because pigs may have rejoined the squad during the wait.
        if (leadRoom is { } end)
            foreach (var walker in Recruits().Select(static recruit => recruit.Movement).Append(movement))
                walker.SetBounds(end.MinX, end.MaxX);
        // Comes after the move, so that the squad gathers around the hero's new position.
        Squad.ReloadSquad(_player.Position);
        _player.SetTransitioning(false);
        // Started on the hero, like the routine, because the reminder is due after he has left the
        // door behind.
        if (!isEnter) _player.Delay(SecondsToFollow, RemindOfPigsBelow);
    }

    /// <summary>Tells the player that pigs are still underground. The delay before this gives fighting pigs time to follow.</summary>
    void RemindOfPigsBelow()
    {
        var pigs = _player.Object.Scene!.FindAll<UnitObject>();
        if (!_player.InDungeon && pigs.Exists(static pig => pig is { InDungeon: true, Health: > 0, stateData: not null }))
            Aside.Say(_player, Phrase.Of("hero.left-below"));
    }

    void GoTo(Room room)
    {
        room.Camera.TransitCamera(CameraGlides);
        var movement = _player.movement;
        movement.FullStop();
        // Stopped and disabled before the position changes, so that leftover movement does not
        // carry him away from the door. OpenDoor enables it again.
        movement.Enabled = false;
        movement.Position = room.Door.Position with { Z = 0 };
        // Below ground the floor is the height of the room's door; outside it is the common ground
        // level.
        var floor = isEnter ? room.Door.Position.Y : GameManager.groundLevel;
        movement.SetYOffset(floor);
        foreach (var recruit in Recruits())
        {
            recruit.Movement.SetYOffset(floor);
            recruit.Movement.SetDefaultZ();
            recruit.Movement.SetBounds(room.MinX, room.MaxX);
        }
        SetInDungeonForRecruits(isEnter);
        // Has to follow the move, because CarryTorch reads the hero's new position.
        CarryTorch();
        _timeCycle.ActivateLight(!isEnter);
    }

    void CarryTorch()
    {
        if (isEnter)
        {
            _torch?.EnableTorchPermanent();
            // The side of the world tells the two places apart: an X of 30 counts as the hole, 0
            // or -30 as the crypt.
            if (_player.Position.X > 0) AnalyticsEvents.PlayerEnteredHole();
            else AnalyticsEvents.PlayerEnteredCrypt();
            return;
        }
        // The permanent light is ended first, then the time of day decides whether the torch burns
        // outside.
        _torch?.UndoPermanentTorch();
        if (_timeCycle.CurrentPhase is DayPhase.Night or DayPhase.Sunset or DayPhase.Morning) _torch?.EnableTorch();
        else _torch?.DisableTorch();
    }

    /// <summary>
    /// Evaluated anew in each loop, so pigs that joined or died since the last one are taken into
    /// account. Squad members that are not a UnitObject are skipped.
    /// </summary>
    IEnumerable<UnitObject> Recruits() => Squad.BackRecruits.Concat(Squad.FrontRecruits).OfType<UnitObject>().Where(static recruit => recruit.Alive());
}
