namespace Fenholt.Places;

/// <summary>What falls into a room from above: sunlight, or the little that the moon sends. Nobody waits there for the hour to change.</summary>
public sealed class WayToDay : Component
{
    public Color moonlight;

    /// <summary>The sky at the end of the way.</summary>
    public SceneObject? sky;

    PointLight _light = null!;
    Color _sunlight;
    DayNightCycle _cycle = null!;

    [Inject]
    void Construct(DayNightCycle cycle) => _cycle = cycle;

    protected override void OnCreated()
    {
        _light = Require<PointLight>();
        _sunlight = _light.Color;
    }

    protected override void OnEnabled()
    {
        var isDark = _cycle.IsDark;
        _light.Color = isDark ? moonlight : _sunlight;
        sky?.SetActive(!isDark);
    }
}
