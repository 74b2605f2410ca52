namespace Fenholt.Buildings;

/// <summary>Replaces a text for a moment with the reason why a purchase is not possible.</summary>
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

    // Disabling the component also stops the delay that restores the text.
    protected override void OnDisabled() => TakeBack();

    void TakeBack()
    {
        if (_usualWords is not null) (words.Phrase, _usualWords) = (_usualWords, null);
    }
}
