namespace Fenholt.Meta;

/// <summary>The map: its clouds drift, and a tap on a zone starts the day there. A longer press only highlights the zone.</summary>
public sealed class MapManager : Component
{
    const float LongestTap = 0.25f;
    const float GrowthSeconds = 0.25f, Growth = 1.075f;

    public List<RectCloud> clouds = [];

    public LevelManager levels = null!;

    bool _buttonPressed;

    public bool ButtonSelected { get; private set; }

    public void Selected(MapZone zone)
    {
        RectScale.DOUpScaleMultiply(zone.activeState, GrowthSeconds, Growth, Ease.InOutQuart);
        zone.DOImagesLight();
        ButtonSelected = true;
        StartRoutine(ActionDelay.DelayAction(() => _buttonPressed = true, LongestTap));
    }

    public void Deselected(MapZone zone)
    {
        RectScale.DODownScale(zone.activeState, GrowthSeconds, Vector2.One, Ease.OutQuart);
        zone.DOImagesBlack();
        ButtonSelected = _buttonPressed = false;
        StopAllRoutines();
    }

    public void LoadScene()
    {
        if (!_buttonPressed) levels.StartDay();
    }

    protected override void OnFirstRun()
    {
        foreach (var (cloud, first, second, speed) in clouds)
            RectMove.DOMoveMoveXRepeatWithSpeed(cloud, speed, first, second, Ease.Linear);
    }
}

/// <summary>A cloud that drifts back and forth between two positions.</summary>
/// <param name="speed">Interface units per second.</param>
public readonly record struct RectCloud(UIRect cloud, float firstPoisition, float secondPosition, float speed);
