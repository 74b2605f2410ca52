namespace Fenholt.Effects;

/// <summary>Lets fog rise beyond both ends of the settlement at dusk, and keeps it there when the town grows.</summary>
public sealed class OverallFogController : Component
{
    /// <summary>The left one first.</summary>
    public OverallFogView[] fogs = [];

    /// <summary>How far beyond the outermost building.</summary>
    public float offset = 10;

    OverallFogModel _overallFogModel = null!;
    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated()
    {
        _overallFogModel = new OverallFogModel(offset, fogs, _gameManager);
        // Not later: a level that goes on at dusk may have told so before this runs for the first time.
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
