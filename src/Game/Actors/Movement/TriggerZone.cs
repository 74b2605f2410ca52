namespace Fenholt.Actors;

/// <summary>A marked place where something happens when somebody of its range's layers comes by.</summary>
public class TriggerZone : Component
{
    public readonly SceneEvent onEnterZone = [];
    public readonly SceneEvent onExitZone = [];
    public bool zoneActive = true;

    LightWeightSpotRange _spot = null!;

    public SceneEvent OnEnterZone => onEnterZone;
    public SceneEvent OnExitZone => onExitZone;
    public bool ZoneActive => zoneActive;

    protected override void OnCreated() => _spot = Require<LightWeightSpotRange>();

    protected override void OnEnabled()
    {
        _spot.OnEnter += EnterZone;
        _spot.OnExit += ExitZone;
    }

    protected override void OnDisabled()
    {
        _spot.OnEnter -= EnterZone;
        _spot.OnExit -= ExitZone;
    }

    public virtual void EnterZone()
    {
        if (zoneActive) onEnterZone.Invoke();
    }

    public virtual void ExitZone() => onExitZone.Invoke();

    public void SetActive(bool active) => zoneActive = active;

    public void StartScenario(IEnumerator<Wait> routine)
    {
        if (zoneActive) StartRoutine(routine);
    }
}
