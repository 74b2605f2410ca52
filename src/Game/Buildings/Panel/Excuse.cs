namespace Fenholt.Buildings;

/// <summary>Says for a moment why something cannot be had, in place of the words that usually stand there.</summary>
public sealed class Excuse : Component
{
    const float Seconds = 2.5f;

    public required WorldText words;

    Phrase? _usualWords;

    public void Say(Phrase reason)
    {
        if (_usualWords is not null) return;
        _usualWords = words.Phrase;
        words.Phrase = reason;
        Delay(Seconds, TakeBack);
    }

    // Who switches it off stops its clock, too.
    protected override void OnDisabled() => TakeBack();

    void TakeBack()
    {
        if (_usualWords is not null) (words.Phrase, _usualWords) = (_usualWords, null);
    }
}
