/*
 * Sends a position punch through a list of components, one after another, with a pause of the
 * given interval after each. Both overloads lead to Start, which launches the routine, and Shake
 * then walks the list.
 */
namespace Fenholt.Effects;

/// <summary>Shakes many sprites one after another, like a blow that runs through them.</summary>
public static class ShakeGroupSprites
{
    public static void ShakeObjects(Component[] sprites, float interval, float time, float force, int vibrato) =>
        Start(sprites, skipsFading: false, interval, time, force, vibrato);

    /// <summary>Skips sprites whose colour is changing.</summary>
    public static void ShakeObjects(List<PictureRenderer> sprites, float interval, float time, float force, int vibrato) =>
        Start(sprites, skipsFading: true, interval, time, force, vibrato);

    static void Start(IReadOnlyList<Component> sprites, bool skipsFading, float interval, float time, float force, int vibrato)
    {
        // The routine runs on the first sprite, so that one must be alive and active. Otherwise
        // nothing shakes, even if later sprites could.
        if (sprites.Count > 0 && sprites[0].Alive() && sprites[0].Object.ActiveInHierarchy)
            sprites[0].StartRoutine(Shake(sprites, skipsFading, interval, time, force, vibrato));
    }

    static IEnumerator<Wait> Shake(IReadOnlyList<Component> sprites, bool skipsFading, float interval, float time, float force, int vibrato)
    {
        foreach (var sprite in sprites)
        {
            // A skipped sprite also skips the wait, so it leaves no gap in the wave.
            if (!sprite.Alive() || skipsFading && sprite.World.Tweens.IsPlaying(sprite)) continue;
            // Ends earlier movement first, so that the punch does not start from a displaced
            // position.
            sprite.Transform.CompleteTweens();
            sprite.Transform.PunchPosition(new Vector3(force), time, vibrato, addsUp: true);
            yield return Wait.Seconds(interval);
        }
    }
}
