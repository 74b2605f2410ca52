/*
 * Fades between four sky sprites by changing their alpha. Each TransitTo method names the outgoing
 * sky, the incoming one and the two to hide; Transit hides those and TransitBackground starts
 * Fade. _transitionRoutine holds the current fade, so that a new one can replace it. SetEvening
 * and SetNight show a sky at once, without a fade.
 */
namespace Fenholt.Effects;

/// <summary>Fades from one sky to the next, at the pace of the game's clock.</summary>
public sealed class BackGroundController : Component
{
    public required SpriteRenderer morning;
    public required SpriteRenderer day;
    public required SpriteRenderer evening;
    public required SpriteRenderer night;
    public required DayNightCycle cycle;

    Routine? _transitionRoutine;

    /// <param name="passed">The seconds of the fade that have already passed.</param>
    public void TransitToDay(float duration, bool doPlay, Action? onCompleteAction, float passed = 0) =>
        Transit(morning, day, [night, evening], duration, doPlay, onCompleteAction, passed);

    public void TransitToEvening(float duration, bool doPlay, Action? onCompleteAction, float passed = 0) =>
        Transit(day, evening, [night, morning], duration, doPlay, onCompleteAction, passed);

    public void TransitToNight(float duration, bool doPlay, Action? onCompleteAction, float passed = 0) =>
        Transit(evening, night, [day, morning], duration, doPlay, onCompleteAction, passed);

    public void TransitToMorning(float duration, bool doPlay, Action? onCompleteAction, float passed = 0) =>
        Transit(night, morning, [day, evening], duration, doPlay, onCompleteAction, passed);

    public void SetEvening()
    {
        foreach (var sky in (SpriteRenderer[])[night, morning, day]) ChangeAlpha(sky, 0);
        ChangeAlpha(evening, 1, isActive: true);
    }

    public void SetNight()
    {
        ChangeAlpha(night, 1, isActive: true);
        ChangeAlpha(day, 0, isActive: false);
        ChangeAlpha(evening, 0, isActive: false);
    }

    public void ChangeAlpha(SpriteRenderer renderer, float alpha) => renderer.Color = renderer.Color.WithAlpha(alpha);

    public void ChangeAlpha(SpriteRenderer renderer, float alpha, bool isActive)
    {
        ChangeAlpha(renderer, alpha);
        renderer.Object.SetActive(isActive);
    }

    public void TransitBackground(SpriteRenderer current, SpriteRenderer next, float duration, Action? onCompleteAction, float passed = 0)
    {
        // A fade that is stopped here does not reach its last lines, so its callback is not
        // invoked and its outgoing sky is not deactivated.
        _transitionRoutine?.Stop();
        _transitionRoutine = StartRoutine(Fade(current, next, duration, onCompleteAction, passed));
    }

    void Transit(SpriteRenderer current, SpriteRenderer next, SpriteRenderer[] others, float duration, bool doPlay, Action? onCompleteAction, float passed)
    {
        // Without doPlay the skies stay as they are and the callback is not invoked.
        if (!doPlay) return;
        // A sky that was covered by a rising one keeps its alpha after the fade. Clearing it here
        // lets it rise from transparent when its turn comes.
        foreach (var sky in others) ChangeAlpha(sky, 0);
        TransitBackground(current, next, duration, onCompleteAction, passed);
    }

    IEnumerator<Wait> Fade(SpriteRenderer current, SpriteRenderer next, float duration, Action? onCompleteAction, float passed)
    {
        next.Object.SetActive(true);
        // Without a visible current sky, the empty background would show during the fade.
        if (current.Color.A == 0) ChangeAlpha(current, 1, isActive: true);
        // Read before any alpha changes below, so that the fade continues from what is on the
        // screen.
        var (from, to) = (current.Color.A, next.Color.A);
        // Only the upper sky fades. If both were transparent, the empty background would show.
        var rises = next.Order > current.Order;
        if (!rises) ChangeAlpha(next, 1);
        // Counts down the rest of the fade: a duration of 10 with 4 passed starts at 6, a share of
        // 0.6. If nothing is left, as with a duration of 0, the loop is skipped and the end state
        // follows at once.
        for (var left = duration - passed; left > 0; left -= World.Time.Delta * cycle.CurrentTick)
        {
            var share = Math.Clamp(left / duration, 0, 1);
            // The share falls from 1 to 0, so the alpha goes from its first value to 1. From 0.2,
            // a share of 0.5 gives 0.5 * -0.8 + 1 = 0.6.
            if (rises) ChangeAlpha(next, share * (to - 1) + 1);
            else ChangeAlpha(current, share * from);
            yield return Wait.EndOfFrame;
        }
        // The loop ends before it draws a share of 0, so the full alpha is set here.
        ChangeAlpha(next, 1);
        onCompleteAction?.Invoke();
        _transitionRoutine = null;
        // Comes last, when the next sky is opaque and the outgoing one is no longer needed behind
        // it.
        current.Object.SetActive(false);
    }
}
