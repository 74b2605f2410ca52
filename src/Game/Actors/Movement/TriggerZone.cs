/*
 * Passes the enter and exit events of the required range on to scene events, and listens to the
 * range only between OnEnabled and OnDisabled.
 */
namespace Fenholt.Actors;

/// <summary>A place that raises an event when an object on the layers of its range enters it.</summary>
public class TriggerZone : Component
{
    public SceneEvent OnEnterZone { get; } = [];
    public SceneEvent OnExitZone { get; } = [];
    public bool ZoneActive { get; set; } = true;

    LightWeightSpotRange _spot = null!;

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
        if (ZoneActive) OnEnterZone.Invoke();
    }

    /// <summary>
    /// Does not look at ZoneActive, so a zone switched off while occupied still reports the exit.
    /// </summary>
    public virtual void ExitZone() => OnExitZone.Invoke();

    /// <summary>
    /// Only sets the flag: the component stays subscribed, and scenarios already started go on.
    /// </summary>
    public void SetActive(bool active) => ZoneActive = active;

    public void StartScenario(IEnumerator<Wait> routine)
    {
        if (ZoneActive) StartRoutine(routine);
    }
}
