namespace Fenholt.Story;

/// <summary>Plays a sound when a quest is given, and when it is done.</summary>
public sealed class QuestSounds : Component
{
    /// <summary>Quests that end within this time share one sound.</summary>
    const float Apart = 2;

    public required QuestSystem quests;
    public required SoundProvider given;
    public required SoundProvider done;

    readonly HashSet<QuestConfiguration> _given = [];
    double _quietUntil;

    [Inject(Optional = true)] SoundsPlayer? _soundsPlayer = null;

    protected override void OnEnabled()
    {
        quests.QuestGiven += PlayGiven;
        quests.QuestEnded += PlayDone;
    }

    protected override void OnDisabled()
    {
        quests.QuestGiven -= PlayGiven;
        quests.QuestEnded -= PlayDone;
    }

    void PlayGiven(QuestConfiguration quest)
    {
        _given.Add(quest);
        Play(given);
    }

    // Quests can also end without having been given, for example by throwing a grenade.
    void PlayDone(QuestConfiguration quest)
    {
        if (_given.Remove(quest)) Play(done);
    }

    void Play(SoundProvider sounds)
    {
        if (World.Time.Real < _quietUntil) return;
        _quietUntil = World.Time.Real + Apart;
        _soundsPlayer?.PlayOneTime(sounds);
    }
}
