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

/// <summary>A wall stands where there has never been one.</summary>
public sealed class BuildBarricadeQuestBinder : QuestBinder
{
    public required BuildPlace _barricadeBuildPlace;

    protected override void OnEnabled() => _barricadeBuildPlace.OnFirstBuild += CompleteBindedQuest;
    protected override void OnDisabled() => _barricadeBuildPlace.OnFirstBuild -= CompleteBindedQuest;
}

/// <summary>Something has been built on the spare ground, and somebody has to be told what it is good for.</summary>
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

/// <summary>The hero comes to the town hall when he is asked to.</summary>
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

/// <summary>The hero talks to whoever has sent him.</summary>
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

/// <summary>The tower stands: the elder has something to say, shows how to man it, and then wants somebody upon it.</summary>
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

/// <summary>Somebody shoots from the tower.</summary>
public sealed class AssignOntoTower : QuestBinder
{
    Tower? _tower;

    public void RegisterTowerReference(Tower tower) => _tower = tower;

    protected override void OnEnabled() => _tower?.OnTowerEquip += CompleteBindedQuest;
    protected override void OnDisabled() => _tower?.OnTowerEquip -= CompleteBindedQuest;
}

/// <summary>Somebody stands guard, and the enemies come. It counts only once the player has been asked for it.</summary>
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
