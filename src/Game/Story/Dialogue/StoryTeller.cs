namespace Fenholt.Story;

/// <summary>
/// One voice at a time. Whoever has something to say to the player says it through here: he waits until those before him
/// have been heard out, and when a lesson or a clip takes the floor he falls silent and goes on afterwards where he was.
/// </summary>
public sealed class StoryTeller : Component
{
    /// <summary>Between two voices.</summary>
    const float Breath = 0.4f;

    /// <summary>To whom nobody listens for so long, he lets others speak first.</summary>
    const float Patience = 10;

    /// <summary>A page on which nobody has the hands to turn.</summary>
    const float ToTurn = 6;

    /// <summary>A page that has stood there for long enough has been read, and nobody says it again.</summary>
    const float LettersRead = 25, ToBegin = 0.5f;

    readonly List<Speech> _speeches = [];
    MajorDialogueBox _storyBox = null!;
    GameManager? _game;
    ObjectPool? _enemies;
    DialogueInputSubscriber? _input;
    bool _isHeard, _hasUseKey;
    float _since;

    /// <summary>Those who wait for nobody.</summary>
    public List<Func<bool>> Interruptions { get; } = [];

    /// <summary>Somebody speaks, or is about to.</summary>
    public bool IsSpeaking => _speeches.Count > 0;

    /// <summary>He fills the middle of the screen, as news do not.</summary>
    public bool HasFloor => _isHeard && !_speeches[0].IsNews;
    public bool IsInterrupted => Interruptions.Exists(static speaks => speaks());

    /// <summary>In a fight nobody listens to tales; they are told afterwards. Below the ground there is always somebody.</summary>
    public bool IsInFight => AreEnemiesNear && !IsBelow;

    /// <summary>Somewhere an enemy of the night still stands, maybe far from the hero.</summary>
    public bool IsUnderSiege => IsInFight || _enemies is { AnybodyLeft: true };

    bool IsBelow => _game?.Player is { InDungeon: true };
    bool AreEnemiesNear => _game?.Player is { EnemiesNear: true };

    [Inject]
    void Construct(MajorDialogueBox storyBox) => _storyBox = storyBox;

    [Inject(Optional = true)]
    void Construct(GameManager? game, ObjectPool? enemies) => (_game, _enemies) = (game, enemies);

    /// <param name="then">Called once, when the player has turned the last page. Without any lines: as soon as everybody else has been heard.</param>
    /// <param name="seconds">After so many a page turns by itself. 0: it waits for the player.</param>
    /// <param name="hasTime">It can wait until no enemy is left, also none whom the hero does not see.</param>
    /// <param name="isAsked">The player has pressed the use key to hear it, and turns its pages with the same key.</param>
    public void Tell(
        ConversationLine[] lines,
        Action? then = null,
        MajorDialogueBox.Speaker speaker = default,
        float seconds = 0,
        bool hasTime = false,
        bool isAsked = false)
    {
        // Who has not been heard yet need not repeat himself.
        if (lines.Length > 0 && _speeches.Find(speech => speech.Lines == lines) is { } known)
        {
            if (!isAsked || known.IsAsked) return;
            known.IsAsked = true;
            if (IsTelling(lines)) ShareUseKey(known);
            return;
        }
        var news = _speeches.FindIndex(_isHeard ? 1 : 0, static speech => speech.Speaker is null);
        _speeches.Insert(
            news < 0 ? _speeches.Count : news,
            new(lines, then, seconds, _storyBox.DialogueAppearer, _storyBox.DialogueController) { Speaker = speaker, HasTime = hasTime, IsAsked = isAsked });
    }

    /// <summary>News, for which the story does not wait.</summary>
    public void Tell(AlertsDialogueBox box, ConversationLine[] lines, Action then, float seconds) =>
        _speeches.Add(new(lines, then, seconds, box.DialogueAppearer, box.DialogueController));

    /// <summary>Nobody wants to hear it any more; what was to follow does not.</summary>
    /// <returns>The pages that he has heard.</returns>
    public int Drop(ConversationLine[] lines)
    {
        if (IsTelling(lines)) FallSilent();
        var heard = _speeches.Find(speech => speech.Lines == lines)?.Page ?? 0;
        _speeches.RemoveAll(speech => speech.Lines == lines);
        return heard;
    }

    /// <summary>The words come too late; what was to follow them does not.</summary>
    public void Skip(ConversationLine[] lines)
    {
        if (IsTelling(lines)) FallSilent();
        foreach (var speech in _speeches.Where(speech => speech.Lines == lines)) speech.Page = lines.Length;
    }

    /// <summary>It is on the screen.</summary>
    public bool IsTelling(ConversationLine[] lines) => _isHeard && _speeches[0].Lines == lines;

    protected override void OnFrame()
    {
        _since += _isHeard ? World.Time.Delta : World.Time.UnscaledDelta;
        if (IsInterrupted || (_isHeard && !CanBeHeard(_speeches[0]))) FallSilent();
        else if (_isHeard) GoOn(_speeches[0]);
        else if (_since > Breath && !World.Time.IsPaused && FindNext()) Begin(_speeches[0]);
    }

    /// <summary>He leaves with his scene, and so does everybody who listens to the same keys.</summary>
    protected override void OnDisabled()
    {
        StopListening();
        _input?.ClearInputSubscriptions();
    }

    bool FindNext()
    {
        for (var i = 0; i < _speeches.Count; i++)
        {
            if (!CanBeHeard(_speeches[i])) continue;
            var next = _speeches[i];
            _speeches.RemoveAt(i);
            _speeches.Insert(0, next);
            return true;
        }
        return false;
    }

    bool CanBeHeard(Speech speech) => speech.IsNews || !(IsFromAfar(speech) || (speech.HasTime ? IsUnderSiege : IsInFight));

    /// <summary>The elder stays by his fire, and does not call into the earth.</summary>
    bool IsFromAfar(Speech speech) => speech is { Speaker: MajorDialogueBox.Speaker.Elder, Lines.Length: > 0 } && IsBelow;

    void Begin(Speech speech)
    {
        if (speech.Page == speech.Lines.Length)
        {
            End();
            return;
        }
        (_isHeard, _since) = (true, 0);
        if (speech.Speaker is { } speaker) _storyBox.LetSpeak(speaker);
        speech.Pages.SetConversationLines(speech.Lines);
        speech.Pages.conversationIndex = speech.Page;
        speech.Pages.AddCallBackOnConversationEnd(End);
        speech.Box.TextBoxApear();
        speech.Pages.StartDialogue();
        _input = new(speech.Pages);
        _input.SubscribeInput();
        if (!speech.IsNews) InputEvents.OnConfirm += ReadOn;
    }

    /// <summary>
    /// Whoever has asked turns the pages with the key that he asked with. So does everybody below the ground and at any door:
    /// there the same key leads away, and nobody walks out on a speaker.
    /// </summary>
    void ShareUseKey(Speech speech)
    {
        var isWanted = !speech.IsNews && (speech.IsAsked || IsBelow || _game is not null && UseKey.LeadsAway(_game.Player.Position.X));
        if (isWanted == _hasUseKey) return;
        _hasUseKey = isWanted;
        if (isWanted) UseKey.Open(_storyBox, ReadOn);
        else UseKey.Close(_storyBox);
    }

    void StopListening()
    {
        _input?.UnSubscribeInput();
        InputEvents.OnConfirm -= ReadOn;
        UseKey.Close(_storyBox);
        _hasUseKey = false;
    }

    /// <summary>Whoever is quicker than the letters wants to read the line, not to miss its end.</summary>
    void ReadOn()
    {
        var pages = _speeches[0].Pages;
        if (pages.CurrentLineCompleted()) pages.ToNextLine();
    }

    void GoOn(Speech speech)
    {
        ShareUseKey(speech);
        _storyBox.ShowKey(_hasUseKey);
        if (speech.Page != speech.Pages.conversationIndex) (speech.Page, _since) = (speech.Pages.conversationIndex, 0);
        // Whoever is attacked below the ground needs his hands.
        var seconds = speech.Seconds > 0 || !AreEnemiesNear ? speech.Seconds : ToTurn;
        if (seconds > 0)
        {
            // News are short, and the player may stand before somebody whom he has asked something.
            var isAwaited = speech.IsNews && _speeches.Exists(next => !next.IsNews && CanBeHeard(next));
            if (_since > (isAwaited ? Math.Clamp(TimeToRead(speech), seconds / 2, seconds) : seconds)) speech.Pages.ToNextLine();
        }
        else if (_since > Patience && _speeches.Count > 1)
        {
            FallSilent();
            _speeches.RemoveAt(0);
            _speeches.Add(speech);
        }
    }

    void End()
    {
        var speech = _speeches[0];
        FallSilent();
        _speeches.RemoveAt(0);
        speech.Then?.Invoke();
    }

    void FallSilent()
    {
        if (_isHeard)
        {
            var speech = _speeches[0];
            if (_since > TimeToRead(speech)) speech.Page++;
            _isHeard = false;
            StopListening();
            speech.Pages.RemoveCallBackOnConversationEnd(End);
            speech.Box.TextBoxDisapear();
        }
        _since = 0;
    }

    float TimeToRead(Speech speech) => ToBegin + speech.Lines[speech.Page].Text.In(World.Language).Length / LettersRead;

    sealed record Speech(ConversationLine[] Lines, Action? Then, float Seconds, DialogueAppearer Box, DialogueController Pages)
    {
        public MajorDialogueBox.Speaker? Speaker { get; init; }

        public bool IsNews => Speaker is null;
        public bool HasTime { get; init; }
        public bool IsAsked { get; set; }

        /// <summary>Where he goes on.</summary>
        public int Page { get; set; }
    }
}
