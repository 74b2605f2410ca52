namespace Fenholt.UI;

/// <summary>
/// What is said to the hero in passing, one thing at a time. It has a place of its own on the screen,
/// for over heads and houses stand names, prices and the numbers of blows.
/// </summary>
public sealed class Aside : Component
{
    const float SecondsALetter = 0.06f, FadeTime = 0.6f;

    public required Label words;

    CanvasGroup _sign = null!;

    protected override void OnCreated() => (_sign = Require<CanvasGroup>()).Alpha = 0;

    /// <param name="speaker">Anybody in the scene, which may have no such place.</param>
    public static void Say(Component speaker, Phrase phrase) => speaker.Object.Scene!.Find<Aside>()?.Say(phrase);

    public void Say(Phrase phrase)
    {
        World.Tweens.Kill(_sign);
        words.Phrase = phrase;
        _sign.Alpha = 1;
        _sign.FadeTo(0, FadeTime).After(words.Text.Length * SecondsALetter);
    }
}

/// <summary>Says something to the hero whenever its object appears.</summary>
public sealed class SaidAside : Component
{
    public required Phrase words;

    protected override void OnEnabled() => Aside.Say(this, words);
}
