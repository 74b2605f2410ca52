namespace Fenholt.Practice;

/// <summary>Whoever holds the use key at a simple structure has it replaced by a better one.</summary>
public sealed class BaseLevelUp : Component
{
    const float RuinStays = 5;

    public required PlayerSpotRange spot;

    /// <summary>None: nothing has to be paid for it.</summary>
    public BuyFunc? buyFunc;
    public bool lvlupAvailable = true;
    public required AudioManager audioMag;
    public required AudioPool clip;

    IBaseLevelUppable _baseToLevelUp = null!;
    BuildZone _buildzone = null!;

    protected override void OnFirstRun()
    {
        _buildzone = Object.GetBelow<BuildZone>(includeInactive: true)!;
        _baseToLevelUp = Object.GetAbove<IBaseLevelUppable>()!;
        _buildzone.Object.SetActive(false);
        buyFunc?.onBought.AddListener(CheckLvlUp);
        spot.OnEnter += AssignAction;
        spot.OnExit += UnassignAction;
        if (spot.CollidedWithObstacle) AssignAction();
    }

    protected override void OnDisabled() => UnassignAction();

    public void AssignAction()
    {
        if (!lvlupAvailable) return;
        UnassignAction();
        InputEvents.OnStartHold += LevelUp;
    }

    public void UnassignAction() => InputEvents.OnStartHold -= LevelUp;

    /// <summary>It has been paid.</summary>
    public void CheckLvlUp()
    {
        buyFunc!.onBought.RemoveListener(CheckLvlUp);
        lvlupAvailable = buyFunc.bought;
        if (lvlupAvailable) LevelUp();
    }

    public void LevelUp()
    {
        // Somebody builds here already.
        if (spot.overConstruction) return;
        _baseToLevelUp.LevelUp();
        _buildzone.Object.SetActive(true);
        audioMag.PlayAudio(clip);
        UnassignAction();
        spot.Object.SetActive(false);
        spot.OnEnter -= AssignAction;
        spot.OnExit -= UnassignAction;
        _buildzone.OnBuildFinish += DisableZone;
    }

    /// <summary>The better one stands, and takes the place of the old one.</summary>
    public void DisableZone()
    {
        _buildzone.OnBuildFinish -= DisableZone;
        var old = ((Component)_baseToLevelUp).Object;
        if (_buildzone.FinishedBuilding is { } better)
        {
            AnalyticsEvents.BaseBuilt(better.Object.Name);
            better.Transform.SetParent(old.Transform.Parent);
            better.Object.SetActive(true);
            old.GetAbove<BuildPlace>()?.TryRefreshReference(better);
        }
        old.SetActive(false);
        old.Destroy(RuinStays);
    }
}

/// <summary>The hero's range at a structure: it knows when there is a site, too.</summary>
public sealed class PlayerSpotRange : LightWeightSpotRange
{
    public BuildZone? buildZone { get; private set; }
    public bool overConstruction => buildZone.Alive();

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        if (other.TryGet<BuildZone>(out var site)) buildZone = site;
    }

    protected override void OnTriggerExit(Collider other)
    {
        base.OnTriggerExit(other);
        if (other.TryGet<BuildZone>(out var site) && site == buildZone) buildZone = null;
    }
}
