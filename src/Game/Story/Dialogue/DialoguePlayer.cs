/*
 * Types lines or plain phrases onto a label in routines, one letter per wait, and can also erase
 * them letter by letter. PlayLine first clears the previous line and keeps its routine, so that
 * ClearAndStop can end it early. ShowCompleteLine skips the typing and writes the coloured parts
 * at once. Both ways mark the line as done, which DialogueController reads to decide between
 * typing a line and turning the page.
 */
namespace Fenholt.Story;

/// <summary>Types texts onto the label of its object, letter by letter.</summary>
public sealed class DialoguePlayer : Component
{
    /// <summary>The least time between two sounds, because thirty sounds per second would only be noise.</summary>
    const float BetweenScratches = 0.08f;

    public AudioManager? _textAppearAudioManager;
    public AudioPool? _textAppearAudioPool;

    Label _text = null!;
    Color _defaultColor;
    Routine? _playTextRoutine;
    /// <summary>
    /// Negative infinity lets the very first sound pass the time check.
    /// </summary>
    double _scratchedAt = double.NegativeInfinity;

    public event Action? OnStopTyping;
    public bool IsPlaying { get; private set; }

    protected override void OnCreated()
    {
        _text = Require<Label>();
        _defaultColor = _text.Color;
    }

    public void PlayLine(ConversationLine line)
    {
        // A line that is refused here is not marked as done, so it is still typed on a later call.
        if (!Object.ActiveInHierarchy) return;
        ClearAndStop();
        _playTextRoutine = StartRoutine(Type(line));
    }

    public void ShowCompleteLine(ConversationLine line)
    {
        ClearAndStop();
        CompleteAndShowText(line);
        PlaySound();
    }

    public void CompleteAndShowText(ConversationLine line)
    {
        _text.Phrase = line.ConversationConfigurations.Aggregate(Phrase.Empty, static (before, part) => before + InColor(part, part.LocalizedText));
        line.SetConversationDone(true);
        OnStopTyping?.Invoke();
    }

    public void ClearAndStop()
    {
        // The field stays set after a line has been typed to its end, so this also clears a
        // finished line and raises OnStopTyping once more. Listeners must cope with repeated
        // calls.
        if (_playTextRoutine is null) return;
        _playTextRoutine.Stop();
        _playTextRoutine = null;
        IsPlaying = false;
        ClearText();
        OnStopTyping?.Invoke();
    }

    /// <summary>
    /// Resets the colour as well, which undoes ChangeTextColor.
    /// </summary>
    public void ClearText() => (_text.Text, _text.Color) = ("", _defaultColor);
    public void ChangeTextColor(Color color) => _text.Color = color;
    public void PlayString(Phrase text, float letterWait) => StartRoutine(Type(text, letterWait));

    /// <summary>Removes the text again, starting from its end. Does nothing while another text is being typed.</summary>
    public void ClearTextCurrent(float letterWait)
    {
        if (!IsPlaying) StartRoutine(Erase(letterWait));
    }

    IEnumerator<Wait> Type(ConversationLine line)
    {
        ClearText();
        IsPlaying = true;
        // Holds the finished parts in their colours, in front of the part that is being typed.
        var before = Phrase.Empty;
        foreach (var part in line.ConversationConfigurations)
        {
            var text = part.LocalizedText;
            // The words are read again for each letter, so the length check fits the current
            // language even if it changes during typing. An empty part skips the loop and takes no
            // time.
            for (var length = 1; text.In(World.Language) is var words && length <= words.Length; length++)
            {
                // The rest of the text is already there but invisible, so that letters do not move while it is typed.
                _text.Phrase = before + InColor(part, words[..length]) + $"<color=#00000000>{words[length..]}</color>";
                PlaySound();
                yield return Wait.Seconds(part.TextSettings.AppearTime);
            }
            // The whole part replaces the split text and becomes the prefix of the next part.
            _text.Phrase = before += InColor(part, text);
        }
        line.SetConversationDone(true);
        StopTyping();
    }

    IEnumerator<Wait> Type(Phrase text, float letterWait)
    {
        if (IsPlaying) yield return Wait.Seconds(letterWait);
        ClearText();
        IsPlaying = true;
        for (var length = 1; text.In(World.Language) is var words && length <= words.Length; length++)
        {
            _text.Text = words[..length];
            PlaySound();
            yield return Wait.Seconds(letterWait);
        }
        _text.Phrase = text;
        StopTyping();
    }

    IEnumerator<Wait> Erase(float letterWait)
    {
        IsPlaying = true;
        // Takes one letter from the end per step, so "abc" becomes "ab", "a" and then empty. An
        // empty label goes straight to the end.
        for (var text = _text.Text; text.Length > 0;)
        {
            _text.Text = text = text[..^1];
            PlaySound();
            yield return Wait.Seconds(letterWait);
        }
        ClearText();
        StopTyping();
    }

    void StopTyping()
    {
        IsPlaying = false;
        OnStopTyping?.Invoke();
    }

    void PlaySound()
    {
        // At the usual 0.02 seconds per letter, about every fourth letter makes a sound. Real time
        // is used for the gap, independent of the letter waits.
        if (World.Time.Real - _scratchedAt < BetweenScratches) return;
        _scratchedAt = World.Time.Real;
        _textAppearAudioManager?.PlayAudio(_textAppearAudioPool);
    }

    /// <summary>
    /// Empty text stays without tags, so a part without words adds nothing to the label.
    /// </summary>
    static Phrase InColor(ConversationConfiguration part, Phrase text) =>
        text == Phrase.Empty ? text : $"<color=#{part.TextSettings.HexColor}>" + text + "</color>";
}
