namespace Fenholt.Meta;

/// <summary>Deals up to three perks face up. The player buys what he likes and locks what he cannot pay yet.</summary>
public sealed class CardManager : Component
{
    const float OpeningSeconds = 0.2f, SecondsBetweenFlips = 0.23f;
    const int MillisecondsToNewRoll = 500;

    public SceneObject mainObject = null!;
    public PerkSpawner spawner = null!;
    public ScrollToElement scrollToElement = null!;
    public PerkEquipmentPanel panel = new();
    public CardButtonActionPanel buttonActionPanel = null!;
    public bool ignoresTimeScale = true;

    /// <summary>Seconds between the old cards and the new ones.</summary>
    public float duration = 0.025f;

    LoadedConfigs _dataConfigs = null!;
    bool _isDealing;

    public event Action? onPerkPicked;
    public event Action? OnPerksSpawned;

    public CardButtonActionPanel ActionPanel => buttonActionPanel;
    public PerkEquipmentPanel Panel => panel;
    public PerkSpawner Spawner => spawner;

    /// <summary>What the player keeps for a later roll.</summary>
    public PerkLockedStateContainer Locked { get; private set; } = null!;

    [Inject]
    public void Construct(LoadedConfigs dataConfigs, UserDataAccessService data)
    {
        (_dataConfigs, Locked) = (dataConfigs, new(data.preferences));
        Transform.LocalScale = Vector3.Zero;
    }

    public void Roll() => StartRoutine(StartRoll());

    public void CheckSpawnedCards()
    {
        if (spawner.SpawnedCards.Count == 0) World.Tasks.Forget(RollWithDelay());
    }

    public async Task RollWithDelay()
    {
        await World.Tasks.Delay(MillisecondsToNewRoll, this);
        Roll();
    }

    /// <summary>A video pays for one more roll only once.</summary>
    public void ChangeAdStatus(bool rolled) => buttonActionPanel.ChangeAdStatus(rolled);

    protected override void OnFirstRun() => buttonActionPanel.Init(this);

    protected override void OnEnabled()
    {
        _isDealing = true;
        buttonActionPanel.ChangeRollButtonInteractable(false, true);
        mainObject.Transform.ScaleTo(1, OpeningSeconds).Unscaled().OnComplete(SpawnCards);
    }

    void SpawnCards()
    {
        if (Locked.CheckIfLocked())
            foreach (var kept in Locked.GetAllLockedCards())
                Restore(kept);
        if (panel.GetFreeSlot() is not null && !spawner.MaxPerks()) Roll();
        else EndDeal();
        SetAppliedsPerkInSlot();
    }

    void Restore(PerkCardInfo kept)
    {
        var perk = _dataConfigs.perks.Find(perk => perk.perkID == kept.configID);
        var rarity = _dataConfigs.rarityConfigs.Find(rarity => rarity.rarityType == kept.rarityType);
        if (perk is null || rarity is null || spawner.GetAppliedPerks().Contains(kept.configID)) Locked.Unlocked(kept.index);
        else spawner.CreateCard(Locked.SetPerkInfo(kept.index, kept with { config = perk, rarity = rarity, callback = TellPicked }), this);
    }

    void SetAppliedsPerkInSlot()
    {
        var applied = spawner.GetAppliedPerks();
        for (var i = 0; i < Math.Min(applied.Count, panel.perkSlots.Length); i++)
        {
            if (_dataConfigs.perks.Find(perk => perk.perkID == applied[i]) is not { } perk
                || _dataConfigs.rarityConfigs.OfQuality(perk.quality) is not { } rarity)
                continue;
            panel.SetPerk(i, perk, rarity);
            panel.perkSlots[i].ActiveVisual();
            scrollToElement.ScrollToTarget(panel.perkSlots[i].Rect);
        }
    }

    IEnumerator<Wait> StartRoll()
    {
        _isDealing = true;
        foreach (var (index, card) in spawner.SpawnedCards.ToArray())
        {
            if (card.LockState.Locked) continue;
            spawner.SpawnedCards.Remove(index);
            card.Object.Destroy();
        }
        yield return Pause(duration);
        yield return Wait.For(StartRoutine(spawner.CreateNewCards(this, ignoresTimeScale, () => buttonActionPanel.ChangeRollButtonInteractable(false, true))));
        yield return Wait.For(StartRoutine(StartRollAnim(spawner.SpawnedCards)));
        EndDeal();
        OnPerksSpawned?.Invoke();
    }

    IEnumerator<Wait> StartRollAnim(Dictionary<int, PerkCard> spawnedCards)
    {
        for (var i = 0; i < PerkSpawner.MostCards; i++)
        {
            if (!spawnedCards.TryGetValue(i, out var card) || card.LockState.Locked) continue;
            card.Animation.StartAnim(ignoresTimeScale);
            yield return Pause(SecondsBetweenFlips);
        }
    }

    internal void TellPicked() => onPerkPicked?.Invoke();

    void EndDeal()
    {
        _isDealing = false;
        ShowRollButtons();
    }

    /// <summary>Nobody pays for a roll that cannot bring anything.</summary>
    internal void ShowRollButtons()
    {
        if (!_isDealing) buttonActionPanel.ChangeRollButtonInteractable(spawner.CanDeal(), true);
    }

    Wait Pause(float seconds) => DealingTime.Pause(seconds, ignoresTimeScale);
}
