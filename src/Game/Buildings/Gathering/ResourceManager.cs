namespace Fenholt.Buildings;

/// <summary>Lets collected resources fly to their counter on the screen, and adds them to the player's stock when they arrive.</summary>
public sealed class ResourceManager : Component
{
    const int AcornsOfQuest = 10;
    const float SecondsToQuestEnd = 1;

    public readonly SceneEvent<Resource> OnResourcePickUp = [], OnResourceReachedDestination = [];

    /// <summary>Gathered on this day.</summary>
    public readonly CountStoreObject acorns = new(), mushrooms = new();

    /// <summary>Grenades that are added here go into the hero's bag.</summary>
    public readonly CountStoreObject grenades = new();
    public Item? grenade;

    /// <summary>The counters on the screen, if they are shown. The one for acorns updates itself.</summary>
    public Label? acornText, mushroomText;

    /// <summary>Completed with the tenth acorn, which may take several days.</summary>
    public QuestConfiguration? _acornsQuest;
    public TutorialVideosBinder? _tutorials;

    UserDataAccessService _dataAccessor = null!;
    UserInterface? _userInterface;
    QuestCallBack? _questCallback;
    bool _questCompleted;
    int _grenadesGiven;
    DayMemory? _memory;

    /// <summary>Acorns that were gathered for the quest on earlier days.</summary>
    public int AcornsBefore { get; private set; }

    /// <summary>The number of acorns that complete the quest today.</summary>
    public int AcornsWanted => AcornsOfQuest - AcornsBefore;

    /// <summary>Mushrooms that were spent on upgrades today. Leaving the day undoes these upgrades and returns the mushrooms.</summary>
    public int MushroomsGiven { get; set; }

    [Inject]
    void Construct(UserDataAccessService dataAccessor) => _dataAccessor = dataAccessor;

    [Inject(Optional = true)]
    void Remember(DayMemory? memory)
    {
        _memory = memory;
        memory?.EndBeforeLeaving(() => Flying.Any(), LandAll);
    }

    [Inject(Optional = true)]
    void Show(UserInterface? userInterface, QuestSystem? questSystem) =>
        (_userInterface, _questCallback) = (userInterface, questSystem is null ? null : new(questSystem));

    protected override void OnCreated() => OnResourceReachedDestination.Bind(FlashOnReachDestination);

    protected override void OnEnabled()
    {
        mushrooms.OnValueChange += SyncUI;
        grenades.OverwriteValue(_grenadesGiven = 0);
        grenades.OnValueChange += GiveGrenades;
    }

    protected override void OnDisabled()
    {
        mushrooms.OnValueChange -= SyncUI;
        grenades.OnValueChange -= GiveGrenades;
    }

    protected override void OnFirstRun()
    {
        // The harvest is kept when the player leaves the day and returns.
        if (_memory?.Recall("harvest", () => [acorns.Count, mushrooms.Count + MushroomsGiven]) is [var acornsBefore, var mushroomsBefore])
        {
            acorns.OverwriteValue((int)acornsBefore);
            acornText?.Get<AcornCountUI>()?.GoOnFrom(acorns.Count);
            mushrooms.OverwriteValue((int)mushroomsBefore);
        }
        if (_acornsQuest is not null) RememberQuest(_acornsQuest);
        _questCompleted = acorns.Count >= AcornsWanted;
        SyncUI();
    }

    void RememberQuest(QuestConfiguration quest)
    {
        var progress = new StoryProgress(_dataAccessor);
        if (progress.StageOf(quest) == ErrandStage.Asked) AcornsBefore = Math.Max(progress.Acorns - acorns.Count, 0);
        acorns.OnValueChange += Note;
        Note();

        void Note() => progress.Acorns = AcornsBefore + acorns.Count;
    }

    IEnumerable<Resource> Flying => Object.Scene!.FindAll<Resource>().Where(static thing => thing.IsPickedUp);

    void LandAll()
    {
        foreach (var thing in Flying) thing.Transform.CompleteTweens();
    }

    public void SyncUI() => mushroomText?.Text = $"{mushrooms.Count}";

    /// <summary>The position of the resource's counter on the screen, at the distance of the resource from the camera.</summary>
    public Vector3 UITransformWorldPosition(Resource resource)
    {
        var from = resource.Position;
        var counter = resource switch { Acorn => acornText, Mushroom => mushroomText, _ => null };
        if (counter?.Object.GetAbove<Canvas>() is { } canvas) return canvas.ToWorld(counter.Position, from.Z);
        return _userInterface is { Coins: { } purse } ? _userInterface.canvas.ToWorld(new(purse.GetIconPosition(), 0), from.Z) : from;
    }

    public void FlashOnReachDestination(Resource resource)
    {
        if (resource is Mushroom) mushrooms.ChangeValue(1);
        else if (resource is Coin)
        {
            if (_userInterface is { userResourcesView: var counters }) counters.Land(DataStrings.Resources.coins, 1);
            else _dataAccessor.resources.tryIncreaseResourceCount(DataStrings.Resources.coins, 1);
        }
        if (resource is not Acorn) return;
        acorns.ChangeValue(1);
        AnalyticsEvents.AcornPickUp(acorns.Count);
        if (_acornsQuest is null || _questCompleted || acorns.Count < AcornsWanted) return;
        _questCompleted = true;
        _tutorials?.ShowTutorial();
        CompleteQuestWithDelay(SecondsToQuestEnd);
    }

    void GiveGrenades()
    {
        if (grenades.Count > _grenadesGiven && grenade is not null) this.PutIntoBag(_dataAccessor.progress.inventory, grenade, grenades.Count - _grenadesGiven);
        _grenadesGiven = grenades.Count;
    }

    public void CompleteQuestWithDelay(float seconds) => Delay(seconds, () => _questCallback?.MarkAsDone(_acornsQuest!));
}
