namespace Fenholt.Story;

/// <summary>Units that enter this place say something about it. Each line is used once.</summary>
public sealed class PunchlineTriggerZone : Component
{
    const float Answer = 0.5f;

    public required List<ConversationLine> _punchlines;
    public float _timeBetweenLines = 1;

    bool _currentlyShowing;
    [Inject(Optional = true)] StoryTeller? _story = null;

    protected override void OnTriggerEnter(Collider other)
    {
        if (_punchlines.Count > 0 && other.TryGet(out UnitObject? unit) && unit.Object.GetBelow<PunchlineController>() is { } speaker)
            StartRoutine(Speak(speaker));
    }

    /// <summary>If two units arrive together, the second waits for the first.</summary>
    IEnumerator<Wait> Speak(PunchlineController speaker)
    {
        _currentlyShowing = !_currentlyShowing;
        var answers = !_currentlyShowing;
        if (answers) yield return Wait.Seconds(_timeBetweenLines);
        // No jokes during an attack.
        if (_punchlines.Count == 0 || _story is { IsUnderSiege: true }) yield break;
        var line = _punchlines[0];
        _punchlines.RemoveAt(0);
        if (answers) yield return Wait.Seconds(Answer);
        if (speaker.Alive() && speaker.IsActiveAndEnabled) speaker.TriggerPunchline(line);
    }
}
