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

    /// <param name="seconds">Null: long enough to read it.</param>
    public void Say(Phrase phrase, float? seconds = null)
    {
        World.Tweens.Kill(_sign);
        words.Phrase = phrase;
        _sign.Alpha = 1;
        _sign.FadeTo(0, FadeTime).After(seconds ?? words.Text.Length * SecondsALetter);
    }
}

/// <summary>Shows a remark in place of all others while its object is visible.</summary>
public sealed class SaidAside : Component
{
    public required Phrase words;

    protected override void OnLateFrame() => Object.Scene!.Find<Aside>()?.Say(words, seconds: 0);
}
