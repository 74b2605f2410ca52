/*
 * Carries a roll of the talent wheel from the opening of the window to the choice, with State as
 * the guide. OnEnabled resumes a running roll, or plays the opening and then either restores the
 * saved offer with ShowAgain or calls Roll. Roll creates the winners, saves them and starts
 * AwaitLanding, which unlocks the additional rolls once the reels stand. spawnedTalents links each
 * slot to its winner, and a press of a slot button looks it up there.
 */
namespace Fenholt.Meta;

/// <summary>The stages of the talent wheel. If the player leaves it while it rolls or waits for his choice, he returns to the same roll.</summary>
public enum Wheel { Opens, Rolls, Awaits, Chosen }

/// <summary>Rolls three talents, of which the player chooses one. It is permanent, or lasts for the rest of the set.</summary>
public sealed partial class RouleteManager : Component, IDealer
{
    const float OpeningSeconds = 0.25f, SecondsBetweenClicks = 0.05f, SecondsBetweenPrizes = 0.3f;

    /// <summary>Grows when the window opens.</summary>
    public required UIRect MainObject;
    public List<RouleteSlot> slots = [];
    public TalentRouleteAnimation anim = new();

    /// <summary>The buttons that roll again, for a video or for money.</summary>
    public Button? rollAd, rollCoin;
    public BuyRoll? buyRoll;
    public bool basicTalent;
    public MetaHeroTalentsManager? heroManager;
    public AudioSource? audioSource;
    public SoundProvider? prizeClip, rollClip;

    UserDataAccessService _accessSevice = null!;
    LoadedConfigs _dataConfigs = null!;
    ContiniousStatUpgradeConfigAccessor[] _statsUpgradeData = [];
    bool _adRolled;

    /// <summary>Raised as soon as the hero has the talent, while the window still shows it.</summary>
    public event Action? OnTalentTaken;
    public event Action<SpawnedTalent>? OnSkillSelected;
    public event Action? OnTalentsSpawned;

    public bool ignoresTimeScale { get; set; } = true;
    public bool tempTalent => !basicTalent;
    public Wheel State { get; private set; }
    public TalentSpawner Spawner { get; private set; } = null!;

    /// <summary>The results of the current roll, slot by slot.</summary>
    public List<SpawnedTalent> spawnedTalents { get; } = [];

    string Id => basicTalent ? DataStrings.Roulettes.Continious : DataStrings.Roulettes.Temps;
    RouletteOfferData? Offer => _accessSevice.progress.Prices.GetOffer(Id);
    HeroDataAccessor Hero => _accessSevice.progress.getCurrentChoosedHero()!;

    [Inject]
    public void Construct(UserDataAccessService accessSevice, LoadedConfigs dataConfigs)
    {
        (_accessSevice, _dataConfigs) = (accessSevice, dataConfigs);
        Spawner = new TalentSpawner(World.Random);
        Spawner.Init(accessSevice, dataConfigs);
        anim.Init(this);
        _statsUpgradeData = accessSevice.configs.getStatUpgradeConfigs();
        // Listeners are added only for the slots present at this time, so slots must be filled
        // before injection.
        foreach (var slot in slots)
        {
            anim.RollStarted += slot.CalculateAndSetNewPosition;
            anim.RollStarted += slot.HideText;
            slot.SlotButton.onClick.AddListener(() => Choose(slot));
        }
    }

    public void Roll()
    {
        Turn(Wheel.Rolls);
        CreateTalents();
        // Stored while the reels still turn, as skillID/quality, so that ReadOffer can bring back
        // the same result. The quality must be one of the names that RarityLookup knows, or the
        // offer is discarded.
        _accessSevice.progress.Prices.KeepOffer(Id, spawnedTalents.Select(static won => $"{won.Talent.skillID}/{won.Rarity.quality}"));
        _accessSevice.saving.SaveSoon();
        StartRoutine(AwaitLanding());
    }

    /// <summary>Only one additional roll can be paid with a video.</summary>
    public void ChangeAdStatus(bool rolled)
    {
        _adRolled = rolled;
        // Kept in the offer as well, so that ShowAgain can restore it; without an offer only the
        // field changes.
        Offer?.free_roll_used = rolled;
    }

    public void UpdateInteractable(bool interact)
    {
        foreach (var slot in slots) slot.SlotButton.Interactable = interact;
    }

    public void ChangeButtonsInteractable(bool active)
    {
        if (buyRoll is null)
        {
            EngineHelper.ColorErrorLog("Transfer the component: BuyRoll!");
            buyRoll = Object.Get<BuyRoll>();
        }
        if (rollAd is not null) rollAd.Interactable = active && !_adRolled;
        if (rollCoin is not null) rollCoin.Interactable = active && buyRoll?.CheckMoney() == true;
    }

    protected override void OnEnabled()
    {
        if (State is Wheel.Rolls or Wheel.Awaits)
        {
            // Waits anew instead of rolling; if the reels have already landed, the wheel goes on
            // to Awaits.
            StartRoutine(AwaitLanding());
            return;
        }
        Turn(Wheel.Opens);
        foreach (var slot in slots) slot.HideText();
        MainObject.Transform.ScaleTo(1, OpeningSeconds).From(Vector3.Zero).Eased(Ease.OutBack).Unscaled().OnComplete(() =>
        {
            // The window may be closed before the tween ends. State is then still Opens, so the
            // next OnEnabled starts the opening again.
            if (!IsActiveAndEnabled) return;
            if (ReadOffer() is { } offer) ShowAgain(offer);
            else Roll();
        });
    }

    /// <summary>The player may choose before all reels have stopped, but can only pay for another roll afterwards.</summary>
    void Turn(Wheel state)
    {
        State = state;
        // Opens and Chosen lock everything, Rolls frees the slots, and Awaits frees the roll
        // buttons too.
        UpdateInteractable(state is Wheel.Rolls or Wheel.Awaits);
        ChangeButtonsInteractable(state is Wheel.Awaits);
    }

    void CreateTalents()
    {
        // Must come first: talents left in spawnedTalents would be passed to the duplicate check,
        // and a press would find the old talent of its slot.
        DestroyTalents();
        StartRoutine(PlayMoveEndSlotSound());
        foreach (var slot in slots)
        {
            StartRoutine(PlaySound(slot.Count));
            var (talent, rarity) = tempTalent ? CreateTempTalent(slot) : CreateBasicTalent(slot);
            // The winner and Count - 1 decoys fill the reel, so a Count of 20 gives 19 decoys.
            // They are not recorded in spawnedTalents.
            for (var decoys = slot.Count - 1; decoys > 0; decoys--) Spawner.CreateRandomTalent(slot.Layout.Object);
            SetInfo(talent, rarity, slot);
            anim.MoveSlot(slot, talent, rarity);
        }
    }

    /// <summary>The roll that was saved before the program ended. Null if there is none, or if the game no longer knows one of its talents.</summary>
    List<(AbilityData Talent, RarityConfigData Rarity)>? ReadOffer()
    {
        // For an entry such as dash/blue, dash is looked up as the skillID and blue as the Rare
        // rarity. Entries with an unknown part drop out.
        var won = from entry in Offer?.dealt ?? []
                  let parts = entry.Split('/')
                  let talent = _dataConfigs.Talents.Find(talent => talent.skillID == parts[0])
                  let rarity = _dataConfigs.Rarity.OfQuality(parts[^1])
                  where talent is not null && rarity is not null
                  select (talent, rarity);
        // One dropped entry or a changed number of slots makes the counts differ, and the whole
        // offer is given up, because results are matched to slots by position.
        return won.ToList() is var offer && offer.Count == slots.Count ? offer : null;
    }

    void ShowAgain(List<(AbilityData Talent, RarityConfigData Rarity)> offer)
    {
        // Must be restored before Turn, which sets the video button from it.
        _adRolled = Offer!.free_roll_used;
        foreach (var (slot, (talent, rarity)) in slots.Zip(offer))
        {
            CreateTalent(slot, talent, rarity);
            SetInfo(talent, rarity, slot);
            slot.ActiveText();
        }
        Turn(Wheel.Awaits);
        OnTalentsSpawned?.Invoke();
    }

    IEnumerator<Wait> AwaitLanding()
    {
        yield return Wait.Until(() => slots.TrueForAll(static slot => slot.HasLanded));
        // The player can choose while the reels still move; without this exit the buttons would be
        // unlocked again after the choice.
        if (State == Wheel.Chosen) yield break;
        Turn(Wheel.Awaits);
        OnTalentsSpawned?.Invoke();
    }

    void DestroyTalents()
    {
        // The array fixes the list before the first icon is destroyed, as the query is lazy and
        // reads from the slots.
        foreach (var icon in slots.SelectMany(static slot => slot.GetAllTalentObjects()).ToArray()) icon.Destroy();
        spawnedTalents.Clear();
    }

    (AbilityData, RarityConfigData) CreateBasicTalent(RouleteSlot slot) =>
        CreateTalent(
            slot,
            Spawner.GetBasicDataNoDuplicates(spawnedTalents),
            _dataConfigs.Rarity.Find(static rarity => rarity.rarityType == RarityType.Common)!);

    (AbilityData, RarityConfigData) CreateTempTalent(RouleteSlot slot)
    {
        var talent = Spawner.GetRandomDataNoDuplicates(spawnedTalents);
        return CreateTalent(slot, talent, Spawner.GetRandomRarityWithRatio(talent));
    }

    (AbilityData, RarityConfigData) CreateTalent(RouleteSlot slot, AbilityData talent, RarityConfigData rarity)
    {
        Spawner.CreateTalent(talent, rarity, slot.Layout.Object, out var icon);
        slot.GetSkillIcon(icon);
        spawnedTalents.Add(new(slot.SlotID, talent, rarity));
        return (talent, rarity);
    }

    /// <summary>
    /// Temporary talents need an entry in the stat upgrade configs too, since First throws if none
    /// matches.
    /// </summary>
    void SetInfo(AbilityData skill, RarityConfigData rarity, RouleteSlot slot) =>
        slot.SetTalentStats(skill, rarity, Hero, _statsUpgradeData.First(config => config.id == skill.skillID), basicTalent);

    IEnumerator<Wait> PlaySound(int count)
    {
        for (; count > 0; count--)
        {
            audioSource?.PlayOneShot(rollClip);
            yield return this.Pause(SecondsBetweenClicks);
        }
    }

    // The reels stop one after another, each with its own sound.
    IEnumerator<Wait> PlayMoveEndSlotSound()
    {
        // The first stop is expected after the shortest Duration and the others 0.3 seconds apart,
        // so Durations such as 2, 2.3 and 2.6 keep sound and reels together.
        yield return this.Pause(slots.Min(static slot => slot.Duration));
        foreach (var _ in slots)
        {
            audioSource?.PlayOneShot(prizeClip);
            yield return this.Pause(SecondsBetweenPrizes);
        }
    }
}
