/*
 * Returns the crypt to its closed state and waits there until the trigger zone goes inactive.
 * RunOnStart resets vampires, zombies, surroundings and zone, then RunCurrentState polls the zone
 * and picks the next state. The first waking leads to the cutscene, later ones straight to
 * _triggeredState.
 */
namespace Fenholt.Places;

/// <summary>The coffins are closed until the hero steps on the sign in front of them.</summary>
public sealed class DungeonSleepState : State
{
    public DungeonActiveState _triggeredState = null!;
    public DungeonCutsceneState _cutsceneState = null!;
    public required VampireDungeonContext _dungeonContext;
    public required VampireSpawner _vampireSpawner;
    public required DungeonEnvironmentController _environmrntController;
    public required ZombieSpawner _zombieSpawner;
    public AudioSource[] _activateDugeonSounds = [];

    /// <summary>The warning about the sign, skipped once the hero has stepped on it.</summary>
    public ConversationLine[] _warning = [];

    StoryTeller _story = null!;
    DayMemory _memory = null!;
    bool _wereWoken;

    [Inject]
    void Construct(StoryTeller story, DayMemory memory) => (_story, _memory) = (story, memory);

    /// <summary>
    /// The callback hands the current flag to the day memory as 1 or 0. The pattern matches only a
    /// single positive value, so [1] gives true, while [0] or null gives false.
    /// </summary>
    protected override void OnCreated() => _wereWoken = _memory.Recall("woken vampires", () => [_wereWoken ? 1 : 0]) is [> 0];

    public override void RunOnStart()
    {
        _vampireSpawner.SetGetUpStrategy(new VampireGetUpFromCoffin());
        _vampireSpawner.ResetVampiresToCoffins();
        _zombieSpawner.RemoveZombies();
        _environmrntController.ResetDungeon();
        _dungeonContext.TriggerZone.SetActive(true);
    }

    public override State RunCurrentState()
    {
        if (_dungeonContext.TriggerZone.ZoneActive) return this;
        foreach (var sound in _activateDugeonSounds) sound.Play();
        _story.Skip(_warning);
        // Read before the flag is set, or the cutscene would never be chosen.
        var isFirst = !_wereWoken;
        _wereWoken = true;
        return isFirst ? _cutsceneState : _triggeredState;
    }
}
