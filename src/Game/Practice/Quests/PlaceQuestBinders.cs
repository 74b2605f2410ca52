namespace Fenholt.Practice;

/// <summary>Completes when the structure that was bought for a place is built.</summary>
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

/// <summary>Completes when a wall is built at a place for the first time.</summary>
public sealed class BuildBarricadeQuestBinder : QuestBinder
{
    public required BuildPlace _barricadeBuildPlace;

    protected override void OnEnabled() => _barricadeBuildPlace.OnFirstBuild += CompleteBindedQuest;
    protected override void OnDisabled() => _barricadeBuildPlace.OnFirstBuild -= CompleteBindedQuest;
}

/// <summary>Completes when the building on the free ground is finished, and shows what it is for.</summary>
public sealed class AlchemyBuyQuestBinder : QuestBinder
{
    public required BuildingPlace _place;
    public required VideoTutorial _assignVideo;

    BuildZone? _alchemyBuildZone;
    TutorialVideoController _videoController = null!;

    [Inject]
    void Construct(TutorialVideoController videoController) => _videoController = videoController;

    protected override void OnEnabled() => _place.OnPlaced += Watch;

    protected override void OnDisabled()
    {
        _place.OnPlaced -= Watch;
        if (_alchemyBuildZone.Alive()) _alchemyBuildZone.OnBuildFinish -= CompleteBindedQuest;
    }

    public override void CompleteBindedQuest()
    {
        _videoController.ShowSeveralTutorials([_assignVideo]);
        base.CompleteBindedQuest();
    }

    void Watch(BuildZone site)
    {
        _alchemyBuildZone = site;
        site.OnBuildFinish += CompleteBindedQuest;
    }
}

/// <summary>Completes when the hero reaches the town hall while the quest is active.</summary>
public sealed class GoToTownHallBinder : QuestBinder
{
    public required LightWeightSpotRange _hall;

    protected override void OnFrame()
    {
        if (!_hall.CollidedWithObstacle || !QuestSystem.ActiveQuests.Contains(_quest)) return;
        CompleteBindedQuest();
        Enabled = false;
    }
}

/// <summary>Completes when the hero talks to the character that gave the quest.</summary>
public sealed class TalkBackQuestBinder : QuestBinder
{
    public required KeyboardInteractable _giver;

    protected override void OnEnabled() => _giver.AddCallBack(CompleteBindedQuest);
    protected override void OnDisabled() => _giver.RemoveCallBack(CompleteBindedQuest);

    public override void CompleteBindedQuest()
    {
        if (QuestSystem.ActiveQuests.Contains(_quest)) base.CompleteBindedQuest();
    }
}

/// <summary>When the tower is built, the elder speaks and shows how to man it. Then the quest to do so begins.</summary>
public sealed class BuildTowerQuestBinder : QuestBinder
{
    const float Pause = 1;

    public required BuildPlace _towerBuildPlace;
    public required ConversationLine[] _lines;
    public required AssignOntoTower _assignTowerQuest;
    public required TutorialVideosBinder _videoBinder;

    StoryTeller _story = null!;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    protected override void OnEnabled() => _towerBuildPlace.OnFirstBuild += Tell;
    protected override void OnDisabled() => _towerBuildPlace.OnFirstBuild -= Tell;

    void Tell()
    {
        _story.Tell(_lines, then: () =>
        {
            _videoBinder.ShowTutorial(0);
            CompleteQuestWithDelay(Pause);
        });
        if (_towerBuildPlace.CurrentBase is not Tower tower) return;
        _assignTowerQuest.RegisterTowerReference(tower);
        _assignTowerQuest.Enabled = true;
    }
}

/// <summary>Completes when a pig has climbed the tower.</summary>
public sealed class AssignOntoTower : QuestBinder
{
    Tower? _tower;

    public void RegisterTowerReference(Tower tower) => _tower = tower;

    protected override void OnEnabled() => _tower?.OnTowerEquip += CompleteBindedQuest;
    protected override void OnDisabled() => _tower?.OnTowerEquip -= CompleteBindedQuest;
}

/// <summary>Completes when a pig guards the wall while the quest is active. Then the enemies come.</summary>
public sealed class AsignToBarricade : LeftDefenceLineAsignQuestBinder
{
    public required TutorialScene_EnemySpotter _enemySpotter;
    public required WaveMasterEnabler _waveEnabler;

    public override void CompleteBindedQuest()
    {
        if (QuestSystem.ActiveQuests.FirstOrDefault() != _quest) return;
        _enemySpotter.Object.SetActive(true);
        _waveEnabler.EnableWaveMaster();
        base.CompleteBindedQuest();
        Enabled = false;
    }
}
