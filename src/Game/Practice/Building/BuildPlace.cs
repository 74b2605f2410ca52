/*
 * Sells and rebuilds one structure, driven by two states that poll CheckIfActive. When the
 * structure is inactive, WithoutBaseState calls InitializeNewBuildZone, which offers the purchase.
 * The payment runs EnableBuildzone, and the finished site runs RefreshReference, which activates
 * the structure again. The next poll then leads back to WithBaseState.
 */
namespace Fenholt.Practice;

/// <summary>The place of one simple structure. While the structure is missing, the player can buy it and pigs build it.</summary>
public sealed class BuildPlace : Component
{
    const float OldSiteStays = 3;

    /// <summary>Inactive until it is built for the first time.</summary>
    public required Base CurrentBase { get; set; }
    public required Template baseBuildZonePool;
    public required BuyFunc buyFunc;

    /// <summary>These pictures mark the empty place.</summary>
    public SpriteRenderer[] buildPlaceSprites = [];
    public ParticleSystem? appearVFX;

    Container _container = null!;
    GameManager _gameManager = null!;
    Vector3 _basePos;
    bool _wasAlreadyBuilt;

    /// <summary>Raised when the structure is built for the first time.</summary>
    public event Action? OnFirstBuild;
    public event Action? OnBuildZoneAppear;

    public BuildZone? CurrentBaseBuildZone { get; private set; }

    [Inject]
    void Construct(Container container, GameManager gameManager) => (_container, _gameManager) = (container, gameManager);

    /// <summary>
    /// Remembers where the structure belongs, because RefreshReference moves it back there before
    /// showing it.
    /// </summary>
    protected override void OnCreated() => _basePos = CurrentBase.Transform.LocalPosition;

    protected override void OnDisabled()
    {
        buyFunc.onBought.RemoveListener(EnableBuildzone);
        CurrentBaseBuildZone?.OnBuildFinish -= RefreshReference;
    }

    /// <summary>
    /// Not a pure query: the first call that finds the structure active raises OnFirstBuild, which
    /// TownLevel uses to advance. A structure that is active from the start counts too, and later
    /// rebuilds do not raise it again.
    /// </summary>
    public bool CheckIfActive()
    {
        if (!CurrentBase.Object.Active) return false;
        if (_wasAlreadyBuilt) return true;
        _wasAlreadyBuilt = true;
        OnFirstBuild?.Invoke();
        return true;
    }

    public void InitializeNewBuildZone()
    {
        if (CheckIfActive()) return;
        buyFunc.Restart();
        ShowMarks(true);
        buyFunc.Object.SetActive(true);
        // EnableBuildzone removes this listener when it runs, so one payment creates one site.
        buyFunc.onBought.AddListener(EnableBuildzone);
    }

    /// <summary>Creates the building site after the payment.</summary>
    public void EnableBuildzone()
    {
        buyFunc.onBought.RemoveListener(EnableBuildzone);
        buyFunc.Object.SetActive(false);
        // A finished site is kept until the next purchase here, and then stays for another 3
        // seconds beside the new one.
        if (CurrentBaseBuildZone is { } old && old.Alive()) old.Object.Destroy(OldSiteStays);
        CurrentBaseBuildZone = _container.Create(baseBuildZonePool, Position, parent: Transform).Require<BuildZone>();
        CurrentBaseBuildZone.OnBuildFinish += RefreshReference;
        // The town hall divides the map: with the hall at X = 0, a site at -5 is stored as the
        // last left one, and a site at 5 or exactly 0 as the last right one.
        if (Position.X < _gameManager.TownHallDefLine.Position.X) _gameManager.LastLeftBuildingBarricade = Position;
        else _gameManager.LastRightBuildingBarricade = Position;
        OnBuildZoneAppear?.Invoke();
    }

    /// <summary>Called when a better structure has been built here.</summary>
    public void TryRefreshReference(Base better)
    {
        (CurrentBase, _basePos) = (better, better.Transform.LocalPosition);
        appearVFX?.Play();
    }

    /// <summary>Replaces the finished site by the structure.</summary>
    public void RefreshReference()
    {
        CurrentBaseBuildZone!.OnBuildFinish -= RefreshReference;
        AnalyticsEvents.BaseBuilt(CurrentBase.Object.Name);
        appearVFX?.Play();
        ShowMarks(false);
        CurrentBase.Transform.LocalPosition = _basePos;
        CurrentBase.Object.SetActive(true);
        // The same object is used again after its destruction, so its health has to be refilled.
        CurrentBase.Heal(CurrentBase.MaxHealth);
    }

    void ShowMarks(bool isShown)
    {
        foreach (var mark in buildPlaceSprites) mark.Enabled = isShown;
    }
}

public sealed class WithBaseState : State
{
    public required BuildPlace buildPlace;
    public State withoutState = null!;

    public override State? RunCurrentState() => buildPlace.CheckIfActive() ? this : withoutState;
}

public sealed class WithoutBaseState : State
{
    public required BuildPlace buildPlace;
    public State withState = null!;

    public override void RunOnStart() => buildPlace.InitializeNewBuildZone();
    public override State? RunCurrentState() => buildPlace.CheckIfActive() ? withState : this;
}
