namespace Fenholt.Story;

/// <summary>
/// Shows one speech at a time. Everything that is said to the player goes through this component. A speech waits until the earlier ones have been
/// read. If a lesson or a clip interrupts it, it continues afterwards on the same page.
/// </summary>
public sealed class StoryTeller : Component
{
    /// <summary>Seconds between two speeches.</summary>
    const float Breath = 0.4f;

    /// <summary>Seconds after which an unread speech lets the next one go first.</summary>
    const float Patience = 10;

    /// <summary>Seconds after which a page turns by itself while enemies are near.</summary>
    const float ToTurn = 6;

    /// <summary>The reading speed, after which an interrupted page counts as read and is not repeated.</summary>
    const float LettersRead = 25, ToBegin = 0.5f;

    readonly List<Speech> _speeches = [];
    MajorDialogueBox _storyBox = null!;
    GameManager? _game;
    ObjectPool? _enemies;
    DialogueInputSubscriber? _input;
    bool _isHeard, _hasUseKey;
    float _since;

    /// <summary>Conditions under which no speech is shown.</summary>
    public List<Func<bool>> Interruptions { get; } = [];

    /// <summary>Whether a speech is shown or waiting.</summary>
    public bool IsSpeaking => _speeches.Count > 0;

    /// <summary>Whether a speech is shown in the middle of the screen. News do not count.</summary>
    public bool HasFloor => _isHeard && !_speeches[0].IsNews;
    public bool IsInterrupted => Interruptions.Exists(static speaks => speaks());

    /// <summary>Stories are not told during a fight. Below ground enemies are always near, so this does not count there.</summary>
    public bool IsInFight => AreEnemiesNear && !IsBelow;

    /// <summary>Whether any enemy of the night is left, even far from the hero.</summary>
    public bool IsUnderSiege => IsInFight || _enemies is { HasLivingEnemies: true };

    bool IsBelow => _game?.Player is { InDungeon: true };
    bool AreEnemiesNear => _game?.Player is { EnemiesNear: true };

    [Inject]
    void Construct(MajorDialogueBox storyBox) => _storyBox = storyBox;

    [Inject(Optional = true)]
    void Construct(GameManager? game, ObjectPool? enemies) => (_game, _enemies) = (game, enemies);

    /// <param name="then">
    /// Called once, when the player has turned the last page. Without lines, it is called as soon as all earlier speeches have been read.
    /// </param>
    /// <param name="seconds">Seconds after which a page turns by itself. 0: it waits for the player.</param>
    /// <param name="hasTime">Whether it can wait until no enemy is left anywhere.</param>
    /// <param name="isAsked">Whether the player has started it with the use key, which then turns its pages too.</param>
    /// <param name="isUrgent">Whether it is also told during a fight.</param>
    public void Tell(
        ConversationLine[] lines,
        Action? then = null,
        MajorDialogueBox.Speaker speaker = default,
        float seconds = 0,
        bool hasTime = false,
        bool isAsked = false,
        bool isUrgent = false)
    {
        // A speech that is still waiting is not added again.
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
            new(lines, then, seconds, _storyBox.DialogueAppearer, _storyBox.DialogueController)
            {
                Speaker = speaker, HasTime = hasTime, IsAsked = isAsked, IsUrgent = isUrgent,
            });
    }

    /// <summary>Adds news, which do not delay the story.</summary>
    public void Tell(AlertsDialogueBox box, ConversationLine[] lines, Action then, float seconds) =>
        _speeches.Add(new(lines, then, seconds, box.DialogueAppearer, box.DialogueController));

    /// <summary>Removes a speech without calling its callback.</summary>
    /// <returns>The number of pages that have been read.</returns>
    public int Drop(ConversationLine[] lines)
    {
        if (IsTelling(lines)) FallSilent();
        var heard = _speeches.Find(speech => speech.Lines == lines)?.Page ?? 0;
        _speeches.RemoveAll(speech => speech.Lines == lines);
        return heard;
    }

    /// <summary>Skips all lines of a speech. Its callback is still called.</summary>
    public void Skip(ConversationLine[] lines)
    {
        if (IsTelling(lines)) FallSilent();
        foreach (var speech in _speeches.Where(speech => speech.Lines == lines)) speech.Page = lines.Length;
    }

    /// <summary>Whether the speech is on the screen.</summary>
    public bool IsTelling(ConversationLine[] lines) => _isHeard && _speeches[0].Lines == lines;

    protected override void OnFrame()
    {
        _since += _isHeard ? World.Time.Delta : World.Time.UnscaledDelta;
        if (IsInterrupted || (_isHeard && !CanBeHeard(_speeches[0]))) FallSilent();
        else if (_isHeard) GoOn(_speeches[0]);
        else if (_since > Breath && !World.Time.IsPaused && FindNext()) Begin(_speeches[0]);
    }

    /// <summary>The scene ends, so all listeners of the page keys are removed.</summary>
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

    bool CanBeHeard(Speech speech) =>
        speech.IsNews || !IsFromAfar(speech) && (speech.IsUrgent || !(speech.HasTime ? IsUnderSiege : IsInFight));

    /// <summary>The elder is at his fire, so he cannot speak to a hero below ground.</summary>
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
    /// The use key turns the pages of speeches that the player has started with it. It also turns pages below ground and at doors, because there it
    /// would otherwise lead the hero away from the speaker.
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

    void ReadOn() => _speeches[0].Pages.ReadOn();

    void GoOn(Speech speech)
    {
        ShareUseKey(speech);
        _storyBox.ShowKey(_hasUseKey);
        if (speech.Page != speech.Pages.conversationIndex) (speech.Page, _since) = (speech.Pages.conversationIndex, 0);
        // A hero who is attacked below ground has no time to turn pages.
        var seconds = speech.Seconds > 0 || !AreEnemiesNear ? speech.Seconds : ToTurn;
        if (seconds > 0)
        {
            // News are short, and a speech that the player has asked for may be waiting.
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
        public bool IsUrgent { get; init; }

        /// <summary>The page on which it continues.</summary>
        public int Page { get; set; }
    }
}
