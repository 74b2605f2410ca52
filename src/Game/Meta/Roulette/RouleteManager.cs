namespace Fenholt.Meta;

/// <summary>Spins three talents, of which the player takes one: for good, or for the rest of the set.</summary>
public sealed partial class RouleteManager : Component
{
    const float OpeningSeconds = 0.25f, SecondsBetweenClicks = 0.05f, SecondsBetweenPrizes = 0.3f;

    /// <summary>Pops up when the roulette opens.</summary>
    public UIRect MainObject = null!;
    public List<RouleteSlot> slots = [];
    public TalentRouleteAnimation anim = new();
    public bool ignoresTimeScale = true;

    /// <summary>Roll once more, for a video or for money.</summary>
    public Button? rollAd, rollCoin;
    public BuyRoll? buyRoll;
    public bool tempTalent, basicTalent;
    public MetaHeroTalentsManager? heroManager;
    public AudioSource? audioSource;
    public SoundProvider? prizeClip, rollClip;

    readonly List<SpawnedTalent> _spawnedTalents = [];
    UserDataAccessService _accessSevice = null!;
    LoadedConfigs _dataConfigs = null!;
    ContiniousStatUpgradeConfigAccessor[] _statsUpgradeData = [];
    Routine? _rolling;
    bool _adRolled, _awaitsChoice;

    public event Action<SpawnedTalent>? OnSkillSelected;
    public event Action? OnTalentsSpawned;

    public TalentSpawner Spawner { get; private set; } = null!;

    /// <summary>What the present roll has won, slot by slot.</summary>
    public IReadOnlyList<SpawnedTalent> spawnedTalents => _spawnedTalents;

    HeroDataAccessor Hero => _accessSevice.progress.getCurrentChoosedHero()!;

    [Inject]
    public void Construct(UserDataAccessService accessSevice, LoadedConfigs dataConfigs)
    {
        (_accessSevice, _dataConfigs) = (accessSevice, dataConfigs);
        Spawner = new TalentSpawner(World.Random);
        Spawner.Init(accessSevice, dataConfigs);
        anim.Init(audioSource);
        _statsUpgradeData = accessSevice.configs.getStatUpgradeConfigs();
        foreach (var slot in slots)
        {
            anim.RollStarted += slot.CalculateAndSetNewPosition;
            anim.RollStarted += slot.HideText;
            slot.SlotButton.onClick.AddListener(() => Choose(slot));
        }
    }

    public void Roll()
    {
        _awaitsChoice = false;
        UpdateInteractable(true);
        _rolling?.Stop();
        _rolling = StartRoutine(CreateTalents());
    }

    /// <summary>A video pays for one more roll only once.</summary>
    public void ChangeAdStatus(bool rolled) => _adRolled = rolled;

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
        if (_awaitsChoice)
        {
            // Whoever went away comes back to the roll that he has left.
            ChangeButtonsInteractable(true);
            return;
        }
        foreach (var slot in slots) slot.HideText();
        ChangeButtonsInteractable(false);
        MainObject.Transform.ScaleTo(1, OpeningSeconds).From(Vector3.Zero).Eased(Ease.OutBack).Unscaled().OnComplete(Roll);
    }

    IEnumerator<Wait> CreateTalents()
    {
        DestroyTalents();
        ChangeButtonsInteractable(false);
        StartRoutine(PlayMoveEndSlotSound());
        foreach (var slot in slots)
        {
            StartRoutine(PlaySound(slot.Count));
            var (talent, rarity) = basicTalent ? CreateBasicTalent(slot) : CreateTempTalent(slot);
            for (var decoys = slot.Count - 1; decoys > 0; decoys--) Spawner.CreateRandomTalent(slot.Layout.Object);
            SetInfo(talent, rarity, slot);
            anim.MoveSlot(slot, talent, rarity, ignoresTimeScale);
        }
        yield return Wait.RealSeconds(slots.Max(static slot => slot.Duration));
        _awaitsChoice = true;
        ChangeButtonsInteractable(true);
        OnTalentsSpawned?.Invoke();
    }

    void DestroyTalents()
    {
        foreach (var icon in slots.SelectMany(static slot => slot.GetAllTalentObjects()).ToArray()) icon.Destroy();
        _spawnedTalents.Clear();
    }

    (AbilityData, RarityConfigData) CreateBasicTalent(RouleteSlot slot) =>
        CreateTalent(
            slot,
            Spawner.GetBasicDataNoDuplicates(_spawnedTalents),
            _dataConfigs.rarityConfigs.Find(static rarity => rarity.rarityType == RarityType.Common)!);

    (AbilityData, RarityConfigData) CreateTempTalent(RouleteSlot slot)
    {
        var talent = Spawner.GetRandomDataNoDuplicates(_spawnedTalents);
        return CreateTalent(slot, talent, Spawner.GetRandomRarityWithRatio(talent));
    }

    (AbilityData, RarityConfigData) CreateTalent(RouleteSlot slot, AbilityData talent, RarityConfigData rarity)
    {
        Spawner.CreateTalent(talent, rarity, slot.Layout.Object, out var icon);
        slot.GetSkillIcon(icon);
        _spawnedTalents.Add(new(slot.SlotID, talent, rarity));
        return (talent, rarity);
    }

    void SetInfo(AbilityData skill, RarityConfigData rarity, RouleteSlot slot) =>
        slot.SetTalentStats(skill, rarity, Hero, _statsUpgradeData.First(config => config.id == skill.skillID), basicTalent);

    IEnumerator<Wait> PlaySound(int count)
    {
        for (; count > 0; count--)
        {
            audioSource?.PlayOneShot(rollClip);
            yield return Pause(SecondsBetweenClicks);
        }
    }

    // The slots land one after the other, each with its own sound.
    IEnumerator<Wait> PlayMoveEndSlotSound()
    {
        yield return Pause(slots.Min(static slot => slot.Duration));
        foreach (var _ in slots)
        {
            audioSource?.PlayOneShot(prizeClip);
            yield return Pause(SecondsBetweenPrizes);
        }
    }

    Wait Pause(float seconds) => DealingTime.Pause(seconds, ignoresTimeScale);
}
