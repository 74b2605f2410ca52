namespace Fenholt.Places;

/// <summary>Something for the road. It is filled again when the caravan comes and nothing of it lies about any more.</summary>
public sealed class Caravan_Chest : Component
{
    static readonly int s_closed = Animator.HashOf("Closed");

    public LightWeightSpotRange spot = null!;
    public AudioManager audioMag = null!;
    public AudioPool chestClip = null!;
    public Treasure treasure = null!;
    public int currencyAmount;
    public Template _acornsToInstantiate = null!;
    public Template _acornsToInstantiate_Upgraded = null!;
    public Animator anim = null!;
    public SceneObject hint = null!;

    SceneObject? _currentAcorns;
    ChestAndBonfireUpgrade? _chestUpg;
    UpgradesManager _upgrades = null!;
    Container _diCont = null!;

    public bool readyToOpen { get; private set; }

    bool LiesAbout => _currentAcorns.Alive() && _currentAcorns.Active;

    [Inject]
    void Construct(UpgradesManager upgrades, Container diCont) => (_upgrades, _diCont) = (upgrades, diCont);

    protected override void OnCreated()
    {
        _chestUpg = _upgrades.CheckForUpgrade<ChestAndBonfireUpgrade>();
        RefreshChestAction();
    }

    protected override void OnEnabled()
    {
        spot.OnEnter += SubscribeOpening;
        spot.OnExit += UnsubscribeOpening;
    }

    protected override void OnDisabled()
    {
        spot.OnEnter -= SubscribeOpening;
        spot.OnExit -= UnsubscribeOpening;
        UnsubscribeOpening();
    }

    public void SubscribeOpening()
    {
        UnsubscribeOpening();
        if (!readyToOpen) return;
        hint.SetActive(true);
        UseKey.Offer(this, OpenChest);
    }

    public void UnsubscribeOpening()
    {
        hint.SetActive(false);
        UseKey.Withdraw(OpenChest);
    }

    public void RefreshChestAction()
    {
        if (LiesAbout || treasure.IsTaken) return;
        readyToOpen = true;
        if (spot.CollidedWithObstacle) SubscribeOpening();
    }

    public void CloseChestAction()
    {
        if (LiesAbout) return;
        if (!readyToOpen) audioMag.PlayAudio(chestClip);
        anim.SetBool(s_closed, true);
    }

    public void OpenChest()
    {
        if (!readyToOpen) return;
        UnAllowInteraction();
        var isFuller = _chestUpg is { UpgradeValid: true };
        _currentAcorns = _diCont.Create(isFuller ? _acornsToInstantiate_Upgraded : _acornsToInstantiate, Position, parent: Transform);
        anim.SetBool(s_closed, false);
        audioMag.PlayAudio(chestClip);
    }

    public void UnAllowInteraction()
    {
        readyToOpen = false;
        UnsubscribeOpening();
    }

    /// <summary>Called by the lid.</summary>
    public void CurrencyDrop() => treasure.Pour(currencyAmount + (_chestUpg is { UpgradeValid: true } ? (int)_chestUpg.AddedValue : 0));
}
