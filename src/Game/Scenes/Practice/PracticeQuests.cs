/*
 * Sets up a chain of ten quests and hands the finished objects to its caller through Roots. The
 * quest configurations are shared: the ordered list in InTurn and the binders hold the same
 * instances, so both sides see one state for a quest. The constructor makes the spots, the clips
 * and the binders that others refer to, then the ordered list, and at last the roots that contain
 * them. Mind builds the four states that use the list, and LastWord links the elder's quest to the
 * exit.
 */
using static Fenholt.Scenes.PracticeValues;
using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>The quests of the practice field, one after another, with the enemies that belong to them.</summary>
sealed class PracticeQuests
{
    /// <summary>
    /// Height of the quest marker over both walls, the spare ground and the elder. The tower, the
    /// hall and the guard quest pass their own heights.
    /// </summary>
    const float OverSign = 6.6f;

    /// <summary>
    /// These initializers run before the constructor body, which passes the same instances to the
    /// binders and to InTurn. The order in which the quests are given is set in InTurn, not here.
    /// </summary>
    readonly QuestConfiguration
        _wall = Ask("wall"), _tower = Ask("tower"), _archer = Ask("archer"), _guard = Ask("guard"), _hold = Ask("hold"), _grenade = Ask("grenade"),
        _otherWall = Ask("other-wall"), _house = Ask("house"), _hall = Ask("hall"), _elder = Ask("elder");

    public PracticeQuests(Troop troop, PracticeTown town, WaveMaster waves, ChekerToEnableQuest checker, LevelHud hud)
    {
        // Shared by the range at the hall and by GoToTownHallBinder. With two separate spots the
        // binder would not notice the player in the range.
        var atHall = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var talk = new KeyboardInteractable();
        // The elder only talks during the last quest.
        var ears = OnGround(PracticeValues.Elder, Pieces.UseRange(
            "Elder's ears", new LightWeightSpotRange(), width: 4, hintHeight: 4.6f, _ => _hall.State == QuestState.Ended, Phrase.Of("use.talk")));
        // The same component is given to TalkBackQuestBinder and to LastWord, so one key press can
        // serve both. The condition of the range asks about the hall quest, the one before the
        // elder's, and so still holds when the elder's quest has ended.
        ears.Add(talk);
        // The clips form three groups, of two, one and one. The enemy spotter, the wave enabler
        // and the tower's binder share this instance and so its list.
        var binder = new TutorialVideosBinder
        {
            waitsForPeace = false,
            _tutorials =
            [
                [
                    new("Up the tower", new(Phrase.Of("lesson.clip-of-tower")), LessonClips.UpTheTower),
                    new("To the wall", new(Phrase.Of("lesson.clip-of-walls")), LessonClips.ToTheWall),
                ],
                [new("Running", new(Phrase.Of("lesson.clip-of-running")), LessonClips.Running)],
                [new("Grenade", new(Phrase.Of("lesson.clip-of-grenade")), LessonClips.Grenade)],
            ],
        };

        var enemies = new LightWeightSpotRange { layers = [CollisionLayers.Enemy] };
        var spotter = new TutorialScene_EnemySpotter { _spot = enemies, _videoBinder = binder };
        var watch = OnGround(LeftWall, Pieces.Range("First enemy", enemies, width: 16, height: 6));
        // The range begins inactive, and nothing in this class switches it on. The binder of the
        // guard quest receives the spotter that is placed on it.
        watch.Active = false;
        // The alarm goes onto the range at the left wall, together with the spotter, while the two
        // sleepers become roots of their own.
        var (sleepers, alarm) = OlderEnemies.Sleepers(Sleepers, count: 2);
        watch.Components.Add([spotter, alarm]);

        // The spawner is looked up below the player even if it is inactive there, and it has to
        // exist. The binder starts disabled and is passed to the wave enabler.
        var thrown = new ThrowGrenadeQuestBinder
        {
            _quest = _grenade,
            _grenadeSpawner = troop.Player.Object.GetBelow<GrenadeSpawner>(includeInactive: true)!,
            Enabled = false,
        };
        var enabler = new WaveMasterEnabler
        {
            _quest = _hold, _waveMaster = waves, _townWaveList = Waves, _townSmallWaveList = SmallWaves,
            _tutBinder = binder, _throwGrenadeQuestBinder = thrown,
        };
        // A throw sets the flag on the enabler, so the grenade quest can influence the waves
        // without knowing about them.
        thrown.onThrown.Bind(() => enabler.MainWaveProceed = true);
        // The timer of the exit check is started by a wave and not by the opening of the scene.
        waves.onWaveStart.Bind(checker.StartTimer);
        // Starts disabled and is given to the tower's binder, as an archer can only be assigned
        // once there is a tower.
        var manned = new AssignOntoTower { _quest = _archer, Enabled = false };
        // Has to come before the roots, which include the places made here. Quests and places are
        // matched by position, so a new quest needs an entry in both lists, with null if it leads
        // nowhere.
        var quests = InTurn();
        // OfType drops the two null entries, of the hold and grenade quests, so eight of the ten
        // places become roots.
        Roots =
        [
            ClipWindow.Build(troop.Player, hud.Story), watch, ears, OnGround(Hall, Pieces.Range("At the hall", atHall, width: 6, height: 4)), .. sleepers,
            .. quests._questDestinations.OfType<QuestDestination>().Select(static place => place.Object),
            new("Binders")
            {
                Components =
                {
                    binder, enabler, thrown, manned, new RightBarricadeQuestBinder { _quest = _wall, _barricadeBuildPlace = town.LeftPlace },
                    new BuildTowerQuestBinder
                    {
                        _quest = _tower,
                        _towerBuildPlace = town.TowerPlace,
                        _lines = [new(Phrase.Of("practice.tower-stands"))],
                        _assignTowerQuest = manned,
                        _videoBinder = binder,
                    },
                    new AsignToBarricade
                    {
                        _quest = _guard, _stacking = town.LeftLine.stacking!, _enemySpotter = spotter, _waveEnabler = enabler,
                    },
                    new BuildBarricadeQuestBinder { _quest = _otherWall, _barricadeBuildPlace = town.RightPlace },
                    new AlchemyBuyQuestBinder
                    {
                        _quest = _house, _place = town.SpareGround,
                        _assignVideo = new("Calling", new(Phrase.Of("lesson.clip-of-calling")), LessonClips.Calling),
                    },
                    new QuestTargetBlinker { _questToBlinkOn = _grenade, _spritesToBlink = [hud.FirstAtHand] },
                    new GoToTownHallBinder { _quest = _hall, _hall = atHall }, new TalkBackQuestBinder { _quest = _elder, _giver = talk },
                    new LastWord { checker = checker, wall = town.Wall, talk = talk, quest = _elder },
                },
            },
            Mind(quests),
        ];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>All quests in their order, with the places to which they lead.</summary>
    QuestUtilities InTurn() => new()
    {
        ComeBackForCompletion = false,
        _quests = [_wall, _tower, _archer, _guard, _hold, _grenade, _otherWall, _house, _hall, _elder],
        _questDestinations =
        [
            At(LeftWall, OverSign), At(PracticeValues.Tower, 8), At(PracticeValues.Tower, 8), At(LeftWall, 5), null, null,
            At(RightWall, OverSign), At(SpareGround, OverSign), At(Hall, 9), At(PracticeValues.Elder, OverSign),
        ],
    };

    /// <summary>
    /// One short name yields the identifier and two phrase keys. For "wall" these are "practice
    /// wall", "practice.wall" and "practice.wall-asked", so a new name needs both phrases.
    /// </summary>
    static QuestConfiguration Ask(string name) => new($"practice {name}", Phrase.Of($"practice.{name}"))
    {
        ConversationLines = [new(Phrase.Of($"practice.{name}-asked"))],
    };

    /// <summary>
    /// Makes a new marker at each call, so two quests at one spot have separate markers. It returns
    /// the component, and the constructor gets back to the object through Object.
    /// </summary>
    static QuestDestination At(float x, float height) => QuestBoard.Place(x, height).Require<QuestDestination>();

    /// <summary>
    /// Replaces the local position and returns the same object, so that the call can be nested in a
    /// list of roots.
    /// </summary>
    static SceneObject OnGround(float x, SceneObject thing)
    {
        thing.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        return thing;
    }

    /// <summary>
    /// The states refer to each other in a ring: reward to give, give to progress, progress to
    /// done, and done to reward.
    /// </summary>
    static SceneObject Mind(QuestUtilities quests)
    {
        var give = new GiveQuestState { _questUtils = quests };
        var reward = new WaitForRewardState { _giveQuestState = give, _questUtils = quests };
        var done = new QuestDoneState { _rewardState = reward, _questUtils = quests };
        var wait = new QuestInProgressState { _questDoneState = done, _questUtils = quests };
        // Closes the ring. It cannot be set in the initializer above, because the progress state
        // needs the other three states first.
        give._questInProgress = wait;
        var mind = Pieces.Mind(reward, give, wait, done);
        return new("Quests of the field") { Components = { mind, mind.allPossibleStates, quests } };
    }

    /// <summary>Opens the exit early if the player has finished all quests or lost the wall.</summary>
    sealed class LastWord : Component
    {
        public required ChekerToEnableQuest checker;
        public required Barricade wall;
        public required KeyboardInteractable talk;
        public required QuestConfiguration quest;

        readonly ConversationLine[] _farewell = [new(Phrase.Of("practice.farewell"))];
        StoryTeller _story = null!;

        [Inject]
        void Construct(StoryTeller story) => _story = story;

        /// <summary>
        /// Callbacks are added on the first run. The story teller is used only later, when the
        /// player talks.
        /// </summary>
        protected override void OnFirstRun()
        {
            checker.SetBarricadeDependency(wall);
            talk.AddCallBack(Part);
        }

        void Part()
        {
            // Talking while the quest is still open does nothing here. Once it has ended, each
            // further talk tells the farewell and calls EnableQuest again.
            if (quest.State != QuestState.Ended) return;
            _story.Tell(_farewell);
            checker.EnableQuest();
        }
    }
}
