/*
 * Controls the panel of unit cards. OnCreated completes the list of cards, gives each its data and
 * wires the buttons; OnEnabled subscribes to the map, refreshes counts and locks, and chooses the
 * woodcutter; OnDisabled unsubscribes. A click on a card runs Choose, which fills the labels and
 * sets _currentVariant. The buy and details buttons both work on that variant, so a card must have
 * been chosen before either is used.
 */
namespace Fenholt.Meta;

/// <summary>Shows between the days which units live in the settlement, and which others can be hired.</summary>
public sealed class MetaArmyView : Component
{
    const float SecondsToChoose = 0.1f;
    const int MillisecondsToKeyUnlock = 200, MillisecondsToKeyMove = 500;

    static readonly Vector2 s_chosen = new(1.65f), s_rest = new(1.5f);

    public required Label unitNameText;
    public required Label discription;
    public required WoodcutterArmyVariant woodcutter;

    /// <summary>The woodcutter is added at the end.</summary>
    public List<ArmyVariant> variants = [];
    public required ResInstrumentsDisplay instrumentsResources;
    public required Button buyButton;

    /// <summary>The text below the button: the price, or the building that is needed first.</summary>
    public required Label priceText;
    public required Button moreStatsButton;
    public required Template unitStatsModal;

    /// <summary>Explains that there is no room for another pig.</summary>
    public required Template textModal;
    public required Template buyModal;
    public SoundProvider? keyUnlockClip, keyMoveClip;

    UserInterface _userInterface = null!;
    UserDataAccessService _dataAcessService = null!;
    Container _container = null!;
    SoundsPlayer? _soundsPlayer;
    ArmyVariant _currentVariant = null!;
    /// <summary>
    /// The map that OnEnabled subscribed to. OnDisabled uses it instead of Map, which reads the
    /// current map anew and might return another one by then.
    /// </summary>
    GameMapDataAccessor _shownMap = null!;

    /// <summary>The last purchase window that was opened.</summary>
    public ArmyBuyView? currentBuyModal { get; private set; }

    GameMapDataAccessor Map => _dataAcessService.CurrentMap!;

    [Inject]
    public void Construct(UserDataAccessService dataAcessService, Container container, UserInterface userInterface, SoundsPlayer soundsPlayer) =>
        (_dataAcessService, _container, _userInterface, _soundsPlayer) = (dataAcessService, container, userInterface, soundsPlayer);

    /// <summary>
    /// Changes only the look of the cards; Choose also fills the texts and sets _currentVariant.
    /// </summary>
    public void ChooseUnit(ArmyVariant choosedUnit)
    {
        foreach (var variant in variants)
        {
            var (isChosen, card) = (variant == choosedUnit, variant.button.Require<UIRect>());
            if (isChosen) RectScale.DOUpScale(card, SecondsToChoose, s_chosen, Ease.Linear);
            else RectScale.DODownScale(card, SecondsToChoose, s_rest, Ease.Linear);
            variant.unitObject.SetActive(isChosen);
        }
    }

    protected override void OnCreated()
    {
        // Must come before the loop, which wires and initialises this card too, and at the end of
        // the list, because OnEnabled chooses variants[^1].
        variants.Add(woodcutter);
        moreStatsButton.onClick.AddListener(SpawnModalWindow);
        buyButton.onClick.AddListener(TrySpawnBuyWindow);
        foreach (var variant in variants)
        {
            variant.button.onClick.AddListener(() => Choose(variant));
            variant.Init(_dataAcessService, Map.units.getCountOfUnitsOfType(variant.unitID));
            variant.unitObject.SetActive(false);
        }
        instrumentsResources.Init(Map.intstruments_for_units);
    }

    protected override void OnEnabled()
    {
        _shownMap = Map;
        _shownMap.units.onRecruitsCountChange += UnitsCountChanged;
        instrumentsResources.SubToEvents();
        // The counts come before CheckRequirements, because Lock reads them. The click comes last,
        // because Choose shows either the price or the needed building, depending on locked.
        UnitsCountChanged(_shownMap.units.unitsCount);
        CheckRequirements();
        // Runs the listener added in OnCreated, so the panel opens with the woodcutter chosen.
        variants[^1].button.onClick.Invoke();
    }

    protected override void OnDisabled()
    {
        _shownMap.units.onRecruitsCountChange -= UnitsCountChanged;
        instrumentsResources.UnsubFromEvents();
    }

    void Choose(ArmyVariant variant)
    {
        ChooseUnit(variant);
        variant.Click(unitNameText, discription, buyButton);
        priceText.Phrase = variant.locked ? Phrase.Of("army.workplace-first", ("building", variant.workplace)) : variant.Price;
        _currentVariant = variant;
    }

    void CheckRequirements()
    {
        foreach (var variant in variants)
        {
            // A missing building and one of level 0 both lock the card; level 1 is enough to
            // unlock it.
            if (variant.requireBuildingTypeId == ArmyVariant.NoBuilding) variant.Unlock();
            else if (Map.structures.findStructureByType(variant.requireBuildingTypeId) is not { level: > 0 }) variant.Lock();
            else
            {
                if (variant.IsPreviouslyUnlock) World.Tasks.Forget(PlayUnlockSound());
                variant.Unlock();
            }
        }
    }

    async Task PlayUnlockSound()
    {
        // The first sound comes after 200 milliseconds and the second 500 later, at 700.
        await World.Tasks.Delay(MillisecondsToKeyUnlock, this);
        _soundsPlayer?.PlayOneTime(keyUnlockClip);
        await World.Tasks.Delay(MillisecondsToKeyMove, this);
        _soundsPlayer?.PlayOneTime(keyMoveClip);
    }

    void UnitsCountChanged(int allUnitsCount)
    {
        // Each card needs the count of its own kind, so the total that the event passes is not
        // used.
        foreach (var variant in variants) variant.SetUnitsCount(Map.units.getCountOfUnitsOfType(variant.unitID));
    }

    void TrySpawnBuyWindow()
    {
        var map = Map;
        // Woodcutters are always new pigs and need a bed. Other kinds can be trained from
        // woodcutters without one, so their window opens even with 0 beds free.
        if (map.units.FreeBeds > 0 || _currentVariant != woodcutter)
        {
            currentBuyModal = _container.Create(buyModal).Require<ArmyBuyView>();
            currentBuyModal.Init(_currentVariant, _userInterface, map, _dataAcessService.resources, World.Drawing.Camera);
            return;
        }
        _container.Create(textModal);
        _userInterface.Pigs.PlayDoPunchAnimation();
    }

    /// <summary>
    /// The text was built by the Click that Choose made on this variant.
    /// </summary>
    void SpawnModalWindow() => _container.Create(unitStatsModal).Require<ScrollModal>().MainText!.Phrase = _currentVariant.TotalStats;
}
