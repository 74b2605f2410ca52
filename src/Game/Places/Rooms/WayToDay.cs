namespace Fenholt.Places;

/// <summary>The light that falls into a room from above: sunlight or moonlight, chosen when the hero enters.</summary>
public sealed class WayToDay : Component
{
    public Color moonlight;

    /// <summary>The sky that is seen through the opening. Hidden at night.</summary>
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
