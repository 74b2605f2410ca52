/*
 * Offers the use key while the hero stands in the spot and the chest is ready, then creates the
 * contents and opens the lid. RefreshChestAction makes the chest ready and UnAllowInteraction ends
 * that, so readyToOpen decides whether a key press has an effect. The money comes separately, when
 * the opening clip calls CurrencyDrop. Contents that still lie there, or a treasure that is taken,
 * block both closing and refilling.
 */
namespace Fenholt.Places;

/// <summary>The caravan's chest. It is refilled when the caravan arrives, unless some of its contents still lie on the ground.</summary>
public sealed class Caravan_Chest : Component
{
    static readonly int s_closed = Animator.HashOf("Closed");

    public required LightWeightSpotRange spot;
    public required AudioManager audioMag;
    public required AudioPool chestClip;
    public required Treasure treasure;
    public int currencyAmount;
    public required Template _acornsToInstantiate;
    public required Template _acornsToInstantiate_Upgraded;
    public required Animator anim;
    public required SceneObject hint;

    SceneObject? _currentAcorns;
    ChestAndBonfireUpgrade? _chestUpg;
    UpgradesManager _upgrades = null!;
    Container _diCont = null!;
    DayMemory _memory = null!;
    bool _isFuller;

    public bool readyToOpen { get; private set; }

    /// <summary>
    /// Contents that were destroyed or switched off count as gone, although the field still refers
    /// to them.
    /// </summary>
    bool LiesAbout => _currentAcorns.Alive() && _currentAcorns.Active;

    [Inject]
    void Construct(UpgradesManager upgrades, Container diCont, DayMemory memory) => (_upgrades, _diCont, _memory) = (upgrades, diCont, memory);

    protected override void OnCreated()
    {
        _chestUpg = _upgrades.CheckForUpgrade<ChestAndBonfireUpgrade>();
        RefreshChestAction();
    }

    /// <summary>If the chest was opened earlier that day, its contents lie there again.</summary>
    protected override void OnFirstRun()
    {
        // The remembered number is 0 for an unopened chest, 1 for ordinary contents and 2 for the
        // upgraded ones. A 2 brings back the upgraded contents whatever the upgrade says now.
        // OnCreated may have made the chest ready, so that is undone before the contents are put
        // out.
        if (_memory.Recall("goods of the caravan", () => [_currentAcorns is null ? 0 : _isFuller ? 2 : 1]) is not [> 0 and var size]) return;
        UnAllowInteraction();
        PutOut(isFuller: size > 1);
        anim.SetBool(s_closed, false);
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
        // The spot can no longer report that the hero leaves, so the hint and the key are taken
        // back here.
        UnsubscribeOpening();
    }

    public void SubscribeOpening()
    {
        // Withdrawing first keeps repeated calls from offering the key twice, and hides the hint
        // if the chest is not ready.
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
        // A hero who already waits in the spot raises no new OnEnter, so the key is offered to him
        // directly.
        if (spot.CollidedWithObstacle) SubscribeOpening();
    }

    public void CloseChestAction()
    {
        if (LiesAbout || treasure.IsTaken) return;
        // A chest that is still ready was not opened, so its lid makes no sound. After
        // RefreshChestAction this call is therefore silent too.
        if (!readyToOpen) audioMag.PlayAudio(chestClip);
        anim.SetBool(s_closed, true);
    }

    public void OpenChest()
    {
        if (!readyToOpen) return;
        UnAllowInteraction();
        PutOut(isFuller: _chestUpg is { UpgradeValid: true });
        anim.SetBool(s_closed, false);
        audioMag.PlayAudio(chestClip);
    }

    void PutOut(bool isFuller)
    {
        _isFuller = isFuller;
        _currentAcorns = _diCont.Create(isFuller ? _acornsToInstantiate_Upgraded : _acornsToInstantiate, Position, parent: Transform);
        _currentAcorns.Require<FarmResources>().isOnceADay = true;
    }

    public void UnAllowInteraction()
    {
        readyToOpen = false;
        UnsubscribeOpening();
    }

    /// <summary>Called by the clip that opens the lid.</summary>
    public void CurrencyDrop()
    {
        // The cast drops a fraction of the bonus: an amount of 10 with a bonus of 2.5 pours 12.
        if (!treasure.IsTaken) treasure.Pour(currencyAmount + (_chestUpg is { UpgradeValid: true } ? (int)_chestUpg.AddedValue : 0));
    }
}
