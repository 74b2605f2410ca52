namespace Fenholt.Practice;

/// <summary>What was bought for a place has been built.</summary>
public sealed class RightBarricadeQuestBinder : QuestBinder
{
    public required BuildPlace _barricadeBuildPlace;

    protected override void OnEnabled() => _barricadeBuildPlace.OnBuildZoneAppear += Watch;
    protected override void OnDisabled() => _barricadeBuildPlace.OnBuildZoneAppear -= Watch;

    void Watch()
    {
        var site = _barricadeBuildPlace.CurrentBaseBuildZone!;
        site.OnBuildFinish += Complete;

        void Complete()
        {
            site.OnBuildFinish -= Complete;
            CompleteBindedQuest();
        }
    }
}

/// <summary>The tower stands: the elder has something to say, and then wants somebody upon it.</summary>
public sealed class BuildTowerQuestBinder : QuestBinder
{
    const float Pause = 1;

    public required BuildPlace _towerBuildPlace;
    public required ConversationLine[] _lines;
    public required AssignOntoTower _assignTowerQuest;

    StoryTeller _story = null!;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    protected override void OnEnabled() => _towerBuildPlace.OnFirstBuild += Tell;
    protected override void OnDisabled() => _towerBuildPlace.OnFirstBuild -= Tell;

    void Tell()
    {
        _story.Tell(_lines, then: () => CompleteQuestWithDelay(Pause));
        if (_towerBuildPlace.CurrentBase is not Tower tower) return;
        _assignTowerQuest.RegisterTowerReference(tower);
        _assignTowerQuest.Enabled = true;
    }
}

/// <summary>Somebody shoots from the tower.</summary>
public sealed class AssignOntoTower : QuestBinder
{
    Tower? _tower;

    public void RegisterTowerReference(Tower tower) => _tower = tower;

    protected override void OnEnabled() => _tower?.OnTowerEquip += CompleteBindedQuest;
    protected override void OnDisabled() => _tower?.OnTowerEquip -= CompleteBindedQuest;
}

/// <summary>Somebody stands guard, and the enemies come. It counts only once the player has been asked for it.</summary>
public sealed class AsignToBarricade : QuestBinder
{
    public required RecruitsStacking _stacking;
    public required TutorialScene_EnemySpotter _enemySpotter;
    public required WaveMasterEnabler _waveEnabler;

    protected override void OnEnabled() => _stacking.OnRecruitAdded += Complete;
    protected override void OnDisabled() => _stacking.OnRecruitAdded -= Complete;

    public override void CompleteBindedQuest()
    {
        if (QuestSystem.ActiveQuests.FirstOrDefault() != _quest) return;
        _enemySpotter.Object.SetActive(true);
        _waveEnabler.EnableWaveMaster();
        base.CompleteBindedQuest();
        Enabled = false;
    }

    void Complete(UnitObject recruit) => CompleteBindedQuest();
}
