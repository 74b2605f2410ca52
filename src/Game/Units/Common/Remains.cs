namespace Fenholt.Units;

/// <summary>A dead unit lies where it fell for a while, fades away and is gone.</summary>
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
