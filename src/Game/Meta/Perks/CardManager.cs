/*
 * Runs the perk shop by keeping the visible cards in step with the PerkTable, which owns the
 * offers, locks and purchases. When the shop is enabled it scales open, lays out the cards that
 * the table already holds, and rolls only if no earlier deal is still laid. A roll is a chain of
 * routines: remove unlocked cards, deal, create the new cards face down, turn them over, then
 * EndDeal. Purchases come back through the table's Bought event to Take, which moves the card into
 * a free slot.
 */
namespace Fenholt.Meta;

/// <summary>Deals up to three perks face up. The player can buy them, or lock those that he cannot afford yet.</summary>
public sealed class CardManager : Component, IDealer
{
    const float OpeningSeconds = 0.2f, SecondsBetweenFlips = 0.23f;
    const int MillisecondsToNewRoll = 500;

    public SceneObject mainObject = null!;
    public required PerkSpawner Spawner;
    public required ScrollToElement scrollToElement;
    public PerkEquipmentPanel panel = new();
    public required CardButtonActionPanel ActionPanel;

    /// <summary>Seconds between the removal of the old cards and the new ones.</summary>
    public float duration = 0.025f;

    LoadedConfigs _dataConfigs = null!;
    /// <summary>
    /// True from opening or the start of a roll until EndDeal; it keeps the roll buttons disabled
    /// meanwhile.
    /// </summary>
    bool _isDealing;

    public event Action? onPerkPicked;
    public event Action? OnPerksSpawned;

    public bool ignoresTimeScale { get; set; } = true;
    public PerkTable Table { get; private set; } = null!;

    /// <summary>
    /// The slot count becomes the table's limit of perks, so Buy refuses before the panel runs out
    /// of slots. Take relies on this.
    /// </summary>
    [Inject]
    public void Construct(UserDataAccessService accessService, LoadedConfigs dataConfigs)
    {
        (_dataConfigs, Table) = (dataConfigs, new(accessService, dataConfigs, World.Random, panel.perkSlots.Length));
        Table.Bought += Take;
        Table.Changed += ShowRollButtons;
        Transform.LocalScale = Vector3.Zero;
    }

    public void Roll() => StartRoutine(StartRoll());

    public void CheckSpawnedCards()
    {
        if (Array.TrueForAll(Spawner.SpawnedCards, static card => card is null)) World.Tasks.Forget(RollWithDelay());
    }

    public async Task RollWithDelay()
    {
        await World.Tasks.Delay(MillisecondsToNewRoll, this);
        Roll();
    }

    /// <summary>Only one additional deal can be paid with a video.</summary>
    public void ChangeAdStatus(bool rolled)
    {
        // The table stores this in the saved offer, so without a laid offer nothing is recorded.
        Table.HasHadFreeDeal = rolled;
        ActionPanel.ChangeAdStatus(rolled);
    }

    protected override void OnFirstRun() => ActionPanel.Init(this);

    protected override void OnEnabled()
    {
        _isDealing = true;
        if (Table.HasHadFreeDeal) ActionPanel.ChangeAdStatus(true);
        ShowRollButtons();
        mainObject.Transform.ScaleTo(1, OpeningSeconds).Unscaled().OnComplete(SpawnCards);
    }

    void SpawnCards()
    {
        // These cards come from a saved deal or a lock, so they appear face up. Places that still
        // have a card are skipped.
        foreach (var card in Table.PerkInfo)
            if (card is not null && Spawner.SpawnedCards[card.index] is null)
                Spawner.CreateCard(card, Table, isOpen: true);
        // With one locked card and no laid offer, that card is shown first and the roll fills the
        // other two places.
        if (!Table.IsLaid && Table.CanDeal) Roll();
        else EndDeal();
        SetAppliedsPerkInSlot();
    }

    void SetAppliedsPerkInSlot()
    {
        var applied = Table.GetAppliedPerks();
        for (var i = 0; i < Math.Min(applied.Count, panel.perkSlots.Length); i++)
        {
            // A perk without a known config or rarity is passed over, and its slot stays free.
            if (_dataConfigs.Perks.Find(perk => perk.perkID == applied[i]) is not { } perk
                || _dataConfigs.Rarity.OfQuality(perk.quality) is not { } rarity)
                continue;
            panel.SetPerk(i, perk, rarity);
            panel.perkSlots[i].ActiveVisual();
            scrollToElement.ScrollToTarget(panel.perkSlots[i].Rect);
        }
    }

    IEnumerator<Wait> StartRoll()
    {
        _isDealing = true;
        foreach (ref var card in Spawner.SpawnedCards.AsSpan())
        {
            // Skips empty places and locked cards. A bought card reads as unlocked, because its
            // place in the table is empty, so it is removed here too.
            if (card is not { LockState.Locked: false }) continue;
            card.Object.Destroy();
            // The loop variable is a reference, so this empties the array element. CreateNewCards
            // fills only empty places.
            card = null;
        }
        Table.Deal();
        yield return this.Pause(duration);
        ShowRollButtons();
        yield return Wait.For(StartRoutine(Spawner.CreateNewCards(Table)));
        yield return Wait.For(StartRoutine(StartRollAnim()));
        EndDeal();
    }

    IEnumerator<Wait> StartRollAnim()
    {
        foreach (var card in Spawner.SpawnedCards)
        {
            // Locked cards from an earlier deal are already open and are not turned again. The
            // flips are not awaited and overlap, starting 0.23 s apart.
            if (card is not { Animation.IsCovered: true }) continue;
            card.Animation.StartAnim();
            yield return this.Pause(SecondsBetweenFlips);
        }
    }

    void EndDeal()
    {
        _isDealing = false;
        ShowRollButtons();
        OnPerksSpawned?.Invoke();
    }

    void Take(int place)
    {
        // The table has already emptied this place, but the spawned card is still in the array.
        // Initialising the slot at once marks it occupied, so the next purchase finds another one.
        var (card, slot) = (Spawner.SpawnedCards[place]!, panel.GetFreeSlot()!);
        slot.Init(card.PerkData, card.RarityConfig);
        // Scrolls first, because the card flies to the final position of the slot.
        scrollToElement.ScrollToTarget(slot.Rect);
        card.FlyTo(slot);
        CheckSpawnedCards();
        onPerkPicked?.Invoke();
    }

    /// <summary>Prevents payment for a deal that could not bring anything new.</summary>
    void ShowRollButtons() => ActionPanel.ChangeRollButtonInteractable(!_isDealing && Table.CanDeal, true);
}
