/*
 * Decides what follows once the vampires are down. RunOnStart starts a timer, and RunCurrentState
 * advances it each time it runs. If every vampire is dead, the dungeon becomes inactive; otherwise
 * the state waits for the time limit. After that, the survivors rise from the ground if the hero
 * is inside, or the crypt goes back to its sleep state if he is not.
 */
namespace Fenholt.Places;

/// <summary>All vampires lie on the ground. Those without a stake get up again.</summary>
public sealed class DungeonVampireLayState : State
{
    /// <summary>Closes the speech after some seconds, because the player cannot turn pages during a fight.</summary>
    const float ToRead = 6, TauntsLast = 5;

    public required DungeonInActiveState _dungeonInactiveState;
    public required DungeonSleepState _dungeonSleepState;
    public required DungeonActiveState _dungeonActiveState;
    public required VampireDungeonContext _dungeonContext;
    public required VampireSpawner _vampireSpawner;
    public required QuestConfiguration _tryKillVampiresQuest;
    public float _timeToWakeUp;
    public float _timeToWakeUpFirstTime = 4;
    public ConversationLine[] _hateSpeechLines = [];
    public ConversationLine[] _characterDialogue = [];

    readonly Timer _wakeUpTimer = new();
    StoryTeller _story = null!;
    Player _player = null!;
    QuestCallBack _questCallBack = null!;
    bool _firstTimeWakeUp = true;
    int _taunts;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story, Player player) => (_questCallBack, _story, _player) = (new(questSystem), story, player);

    public override void RunOnStart() => _wakeUpTimer.Start();
    public override void RunOnExit() => _wakeUpTimer.Stop();

    public override State RunCurrentState()
    {
        _wakeUpTimer.Evaluate(World.Time.Delta);
        // Checked before the timer, so staking the last vampire ends the fight without a wait.
        // TrueForAll is also true for an empty array.
        if (Array.TrueForAll(_dungeonContext.Vampires, static vampire => vampire.VampireState == VampireState.Dead)) return _dungeonInactiveState;
        // The first limit applies until it has run out once in this object's life, not once per
        // visit to the state.
        if (_wakeUpTimer.ElapsedTime < (_firstTimeWakeUp ? _timeToWakeUpFirstTime : _timeToWakeUp)) return this;
        var isFirst = _firstTimeWakeUp;
        _firstTimeWakeUp = false;
        if (_dungeonContext.PlayerInside)
        {
            // The hero says that blows are not enough. If he has a stake, he knows that, and needs the use key for it.
            if (isFirst && !_player.HasStake) _story.Tell(_characterDialogue, speaker: MajorDialogueBox.Speaker.Hero, seconds: ToRead);
            GetUp();
            return _dungeonActiveState;
        }
        // The first time, an absent hero gets a longer chance. The timer keeps running, so with
        // limits of 4 and 10 seconds the crypt goes to sleep at 10, not at 14.
        if (isFirst) return this;
        _vampireSpawner.SetGetUpStrategy(new VampireGetUpFromCoffin());
        return _dungeonSleepState;
    }

    void GetUp()
    {
        // The strategy has to be set first, because GetUpVampires uses whichever one is in force.
        _vampireSpawner.SetGetUpStrategy(new VampireGetUpFromGround());
        _vampireSpawner.GetUpVampires();
        PlayVampiresHateSpeech();
        _questCallBack.MarkAsDone(_tryKillVampiresQuest);
    }

    void PlayVampiresHateSpeech()
    {
        foreach (var vampire in _dungeonContext.Vampires)
        {
            if (vampire.VampireState == VampireState.Dead) continue;
            var mouth = vampire.Require<VampireExposedComponents>();
            // The counter runs on across vampires and calls, so the lines take turns: with 3
            // lines, a count of 4 picks index 1. At least one line is needed, since a remainder by
            // zero throws.
            var taunt = _hateSpeechLines[_taunts++ % _hateSpeechLines.Length];
            StartRoutine(PunchlineController.Say(mouth.DialogueApearer, mouth.DialoguePlayer, taunt, TauntsLast));
        }
    }
}
