/*
 * Runs the rescue for the hole's states, which call CallForHelp while the hero is away, StartEvent
 * when he comes and LetPigsThank at the end. StartEvent creates the pigs and starts HoleEvent,
 * which puts them in the squad, sends in the enemies and waits for those in _zombies to fall. Two
 * flags mark the progress: _pigsAreOut is set as soon as the pigs join and is remembered for the
 * day, while IsActive is cleared at the end of the routine and moves the states on.
 */
namespace Fenholt.Places;

/// <summary>Two pigs are trapped in a hole with enemies. The hero frees them by fighting.</summary>
public sealed class HoleDungeonController : Component
{
    const float Step = 0.5f, CallLasts = 2, BetweenPigs = 2, ThanksLast = 4, Earshot = 40, GiantComesIn = 2.5f;

    static readonly Wait s_step = Wait.RealSeconds(Step);

    public required Door exitDoor;
    public required Room _room;
    public required LightWeightSpotRange playerSpot;
    public required Transform unitAppearPoint;
    public required Template unitPool;
    public required Template zombiePool;
    public Template? juggernautPool;
    public required Transform zombieAppearPoint;
    public required Transform _unitsContainer;

    /// <summary>Zombies that come after the first one.</summary>
    public float zombiesCount;
    public required DialogueAppearer _dialogueAppearer;
    public required DialoguePlayer _dialoguePlayer;
    public ConversationLine[] _helpMessages = [];
    public required AudioManager _outsideAudioMag;
    public required AudioManager _insideaudioMag;
    public required AudioPool _squeakSoundPool;

    /// <summary>Raised before each enemy crawls out.</summary>
    public readonly SceneEvent onZombie = [];

    /// <summary>Raised shortly before the juggernaut appears.</summary>
    public readonly SceneEvent onGiantHeard = [];

    /// <summary>Raised when the pigs are free, and at the start of the level if they were freed earlier that day.</summary>
    public readonly SceneEvent onEmpty = [];

    readonly List<SceneObject> _zombies = [];
    /// <summary>
    /// Stays empty if the pigs were freed earlier that day, so that nobody gives thanks then.
    /// </summary>
    UnitObject[] _pigs = [];
    Refrain? _calls;
    Container _diCont = null!;
    Player _player = null!;
    UnitsGlobalManager _units = null!;
    DayMemory _memory = null!;
    bool _pigsAreOut;

    public DialogueAppearer? UnitDialogueAppearer { get; private set; }
    public DialoguePlayer? UnitDialoguePlayer { get; private set; }

    /// <summary>False once the pigs are free and all enemies are dead.</summary>
    public bool IsActive { get; set; }
    /// <summary>
    /// Measured along X alone, and to both sides of the exit door: a hero 39 away hears the pigs,
    /// one 40 away does not.
    /// </summary>
    public bool HeroMayHear => MathF.Abs(_player.Position.X - exitDoor.Position.X) < Earshot;

    [Inject]
    void Construct(Container diCont, Player player, UnitsGlobalManager units, DayMemory memory) =>
        (_diCont, _player, _units, _memory) = (diCont, player, units, memory);

    protected override void OnCreated()
    {
        // The function hands over the flag as it is when the memory asks for it, not as it is now.
        _pigsAreOut = _memory.IsTaken(Object, () => _pigsAreOut);
        IsActive = !_pigsAreOut;
    }

    protected override void OnFirstRun()
    {
        if (_pigsAreOut) onEmpty.Invoke();
    }

    public void StartEvent()
    {
        // The hero cannot leave through this door until HoleEvent has put the pigs in his squad,
        // about two steps later.
        exitDoor.Object.SetActive(false);
        var place = unitAppearPoint.Position;
        var unit = Create(unitPool, place).Require<UnitObject>();
        var second = Create(unitPool, place with { X = place.X - BetweenPigs }).Require<UnitObject>();
        // The speech box may be hidden at this moment, so inactive objects are searched as well.
        UnitDialoguePlayer = unit.Object.GetBelow<DialoguePlayer>(includeInactive: true);
        UnitDialogueAppearer = unit.Object.GetBelow<DialogueAppearer>(includeInactive: true);
        _pigs = [unit, second];
        StartRoutine(HoleEvent());
    }

    /// <summary>Each pig that survived says one line.</summary>
    public void LetPigsThank(ConversationLine[] lines)
    {
        // The dead are left out before the lines are dealt, so if the first pig has died, the
        // second says the first line. Pigs beyond the number of lines stay silent.
        foreach (var (pig, line) in _pigs.Where(static pig => pig.Alive() && pig.Health > 0).Zip(lines))
            pig.Get<PunchlineController>()?.TriggerPunchline(line, ThanksLast);
    }

    public void PlaySqueakSound()
    {
        _outsideAudioMag.PlayAudio(_squeakSoundPool);
        _insideaudioMag.PlayAudio(_squeakSoundPool);
    }

    public IEnumerator<Wait> CallForHelp()
    {
        // Kept between calls, so that one Refrain chooses all the lines.
        _calls ??= new(_helpMessages);
        // This method is no iterator itself, so the squeak sounds as soon as it is called. The
        // line appears when the caller runs the returned routine.
        PlaySqueakSound();
        return PunchlineController.Say(_dialogueAppearer, _dialoguePlayer, _calls.Next(World.Random), CallLasts);
    }

    IEnumerator<Wait> HoleEvent()
    {
        yield return s_step;
        Release(zombiePool);
        yield return s_step;
        foreach (var pig in _pigs)
        {
            _units.spawner.Enlist(pig);
            _player.recruitSystem.TryAddToBack(pig);
        }
        // Set before onEmpty and before the other enemies come. If the hero leaves during the
        // fight, the pigs still count as freed that day.
        _pigsAreOut = true;
        onEmpty.Invoke();
        exitDoor.Object.SetActive(true);
        // The list doubles as the counter, as nothing is removed from it until the waiting loop
        // below. A fraction adds a whole zombie: 2.5 gives three.
        while (_zombies.Count < zombiesCount)
        {
            _zombies.Add(Release(zombiePool));
            yield return s_step;
        }
        if (juggernautPool is not null)
        {
            onGiantHeard.Invoke();
            yield return Wait.Seconds(GiantComesIn);
            // Added to the list, so that the pigs say thanks only after its death.
            _zombies.Add(Release(juggernautPool));
        }
        AnalyticsEvents.JuggernautSpawned();
        yield return s_step;
        while (_zombies.Count > 0)
        {
            // An enemy that was switched off counts as dead, like one that was destroyed. One is
            // removed in each step, so three that fall together keep the loop going for three
            // steps, or 1.5 seconds.
            if (_zombies.Find(static zombie => !zombie.Alive() || !zombie.Active) is { } fallen) _zombies.Remove(fallen);
            yield return s_step;
        }
        // This makes HoleActiveState give way to HoleInactiveState, where the pigs say thanks.
        IsActive = false;
    }

    SceneObject Release(Template enemy)
    {
        onZombie.Invoke();
        return Create(enemy, zombieAppearPoint.Position);
    }

    SceneObject Create(Template template, Vector3 place) => _diCont.Create(template, place, parent: _unitsContainer);
}
