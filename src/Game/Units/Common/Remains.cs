namespace Fenholt.Units;

/// <summary>Leaves a dead unit on the ground for a while, then fades it out and removes it.</summary>
public sealed class Remains : Component
{
    public required UnitObject unit;
    public float lieTime = 5;
    public float fadeTime = 0.6f;

    public void Leave() => Delay(lieTime, Vanish);

    void Vanish()
    {
        unit.Fade(0, fadeTime);
        Object.Destroy(fadeTime);
    }
}
