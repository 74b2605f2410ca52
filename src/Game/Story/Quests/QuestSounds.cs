namespace Fenholt.Story;

/// <summary>Lets the player hear that somebody asks him for something, and that it is done.</summary>
public sealed class QuestSounds : Component
{
    public required QuestSystem quests;
    public required SoundProvider given;
    public required SoundProvider done;

    /// <summary>Several that end together are one success.</summary>
    const float Apart = 2;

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

    void PlayGiven(QuestConfiguration quest) => Play(given);
    void PlayDone(QuestConfiguration quest) => Play(done);

    void Play(SoundProvider sounds)
    {
        if (World.Time.Real < _quietUntil) return;
        _quietUntil = World.Time.Real + Apart;
        _soundsPlayer?.PlayOneTime(sounds);
    }
}
