namespace Fenholt.Effects;

/// <summary>Shows fog beyond both ends of the settlement at dusk, and moves it when the settlement grows.</summary>
public sealed class OverallFogController : Component
{
    /// <summary>The left one, then the right one.</summary>
    public OverallFogView[] fogs = [];

    /// <summary>The distance from the outermost building.</summary>
    public float offset = 10;

    OverallFogModel _overallFogModel = null!;
    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated()
    {
        _overallFogModel = new OverallFogModel(offset, fogs, _gameManager);
        // This must happen before the first run: in a level that continues at dusk, the fog may be enabled by then.
        _overallFogModel.DisableFog();
    }

    protected override void OnFirstRun() => FollowTown();

    protected override void OnEnabled()
    {
        _gameManager.OnBaseAdded += FollowTown;
        _gameManager.OnBaseRemoved += FollowTown;
        DayNightCycle.onMorning += _overallFogModel.DisableFog;
        DayNightCycle.onSunset += _overallFogModel.EnableFog;
    }

    protected override void OnDisabled()
    {
        _gameManager.OnBaseAdded -= FollowTown;
        _gameManager.OnBaseRemoved -= FollowTown;
        DayNightCycle.onMorning -= _overallFogModel.DisableFog;
        DayNightCycle.onSunset -= _overallFogModel.EnableFog;
    }

    public void ResetSubFogsPositions()
    {
        foreach (var view in fogs) view.CycledFog.ResetFog();
    }

    void FollowTown()
    {
        _overallFogModel.ChangePosition();
        ResetSubFogsPositions();
    }
}
