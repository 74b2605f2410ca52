namespace Fenholt.UI;

/// <summary>
/// Shows short remarks to the player, one at a time. They have their own place on the screen, because names,
/// prices and damage numbers appear above characters and buildings.
/// </summary>
public sealed class Aside : Component
{
    const float SecondsALetter = 0.06f, FadeTime = 0.6f;

    public required Label words;

    CanvasGroup _sign = null!;

    protected override void OnCreated() => (_sign = Require<CanvasGroup>()).Alpha = 0;

    /// <param name="speaker">Any component of the scene. If the scene has no place for remarks, nothing happens.</param>
    public static void Say(Component speaker, Phrase phrase) => speaker.Object.Scene!.Find<Aside>()?.Say(phrase);

    public void Say(Phrase phrase)
    {
        World.Tweens.Kill(_sign);
        words.Phrase = phrase;
        _sign.Alpha = 1;
        _sign.FadeTo(0, FadeTime).After(words.Text.Length * SecondsALetter);
    }
}

/// <summary>Shows a remark whenever its object appears.</summary>
public sealed class SaidAside : Component
{
    public required Phrase words;

    protected override void OnEnabled() => Aside.Say(this, words);
}
