/*
 * Starts an upgrade when the use key is held while the hero is at the spot, or directly after a
 * payment. LevelUp prepares the old structure, activates the building site below this object and
 * waits for its OnBuildFinish. DisableZone then puts the finished building in the old one's place.
 * OnFirstRun has to come first, since it finds the structure and the site.
 */
namespace Fenholt.Practice;

/// <summary>Lets the player replace a simple structure by a better one, by holding the use key.</summary>
public sealed class BaseLevelUp : Component
{
    const float RuinStays = 5;

    public required PlayerSpotRange spot;

    /// <summary>Null: the upgrade is free.</summary>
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
        // The hero may be at the spot before the handlers are attached, so the present state is
        // checked once.
        if (spot.CollidedWithObstacle) AssignAction();
    }

    protected override void OnDisabled() => UnassignAction();

    public void AssignAction()
    {
        if (!lvlupAvailable) return;
        // Removing the handler first keeps a single subscription, so entering twice does not make
        // one hold call LevelUp twice.
        UnassignAction();
        InputEvents.OnStartHold += LevelUp;
    }

    public void UnassignAction() => InputEvents.OnStartHold -= LevelUp;

    /// <summary>Called after the payment.</summary>
    public void CheckLvlUp()
    {
        buyFunc!.onBought.RemoveListener(CheckLvlUp);
        lvlupAvailable = buyFunc.bought;
        if (lvlupAvailable) LevelUp();
    }

    public void LevelUp()
    {
        // There is already a building site here.
        if (spot.overConstruction) return;
        _baseToLevelUp.LevelUp();
        _buildzone.Object.SetActive(true);
        audioMag.PlayAudio(clip);
        // Detaches the key and the spot, so another hold does not start the upgrade again while
        // the site is being built.
        UnassignAction();
        spot.Object.SetActive(false);
        spot.OnEnter -= AssignAction;
        spot.OnExit -= UnassignAction;
        _buildzone.OnBuildFinish += DisableZone;
    }

    /// <summary>Replaces the old structure when the better one is finished.</summary>
    public void DisableZone()
    {
        _buildzone.OnBuildFinish -= DisableZone;
        var old = ((Component)_baseToLevelUp).Object;
        if (_buildzone.FinishedBuilding is { } better)
        {
            AnalyticsEvents.BaseBuilt(better.Object.Name);
            // Moves the new building beside the old one, so that it is not destroyed with it if it
            // was below it.
            better.Transform.SetParent(old.Transform.Parent);
            better.Object.SetActive(true);
            old.GetAbove<BuildPlace>()?.TryRefreshReference(better);
        }
        old.SetActive(false);
        old.Destroy(RuinStays);
    }
}

/// <summary>Detects the hero at a structure, and also a building site there.</summary>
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
        // Another site leaving the range must not clear the remembered one.
        if (other.TryGet<BuildZone>(out var site) && site == buildZone) buildZone = null;
    }
}
