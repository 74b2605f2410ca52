/*
 * Builds an ordinary level and adds developers' tools to it: a view of the log, and an object that
 * carries the cheats and examples. Spawn wraps a builder method in a template, so that its figure
 * is created on demand. Most builders take a finished unit, switch off the parts that would steer
 * it, and drive it with a list of moves (MovesExample) or with actions at set seconds
 * (TestTimedAction). Shows and Mindless do the switching off; they differ in whether the figure
 * can still walk. The field, the depths and the immortality module exist from the start.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>
/// A level with a panel for developers. Each button shows a subsystem at work: it creates an object that acts by itself, or runs an example.
/// </summary>
static class ToolsPage
{
    const int DayWithoutLessons = 4;
    const float FieldLeft = 8, FieldWidth = 24;

    /// <summary>
    /// The last argument toggles the cheats panel through its activator, so that the code need not
    /// be typed. It relies on the level having that activator.
    /// </summary>
    public static SceneDefinition Scene { get; } = LevelPage.Build(
        "tools", new("tools", Build), DayWithoutLessons, static page => page.Object.Scene!.Find<NewInputCheatsViewCodeActivator>()!.Toggle());

    static void Build(Scene scene)
    {
        // The level comes first, because everything below looks up objects that it creates. The
        // searches include inactive objects, since windows may be closed at this point.
        LevelScene.Scene.Build(scene);
        var hero = scene.Find<Player>(includeInactive: true)!;
        var bag = scene.Find<InventoryWindow>(includeInactive: true)!;
        var screens = bag.screens;
        scene.Find<InGameQuickBar>(includeInactive: true)!.wait2SecBeforeInit = true;
        scene.Add(DeveloperView(scene.Find<GameManager>(includeInactive: true)!));
        scene.Add(new("Scripts")
        {
            Components =
            {
                new CheatsInstaller(), Spawn("woodcutter who dresses", Dresser), Spawn("woodcutter who suffers", Sufferer),
                Spawn("zombie who shows its moves", ZombiesMoves), Spawn("spitter who shows its moves", SpittersMoves),
                Spawn("archer who shows his moves", ArchersMoves), Spawn("civilian who shows his moves", CiviliansMoves),
                Spawn("monk who shows his moves", MonksMoves), Spawn("spider that shows its moves", SpidersMoves),
                Spawn("civilian who stops short", Runner), Spawn("worker whose hammer falls silent", Hammerer),
                Spawn("newcomer who waits for the hero's call", Newcomer), Spawn("piglet that trots to and fro", Piglet),
                Spawn("timed actions", static () => new() { Components = { Clock() } }),
                Spawn("animator's parameters", static () => Figure(new AnimatorParametersPreview())),
                Spawn("cutscene walker", static () => Figure(new CutsceneTestCharacterMovementController { _speed = 6 })),
                Spawn("cutscene trigger", Stage), Spawn("items test", static () => new() { Components = { new ItemsDataGetTest() } }),
                Spawn(
                    "inventory set-up",
                    () => new() { Components = { new TestInventorySetupper { inventorWindowManager = bag.setup, player = hero, wait2SecBeforeInit = true } } }),
                Spawn("picture of the view", static () => new() { Components = { new CaptureView() } }), Spawn("fading sprite", FadingSprite),
                Spawn("tracker of sounds", static () => new() { Components = { new AudioSourcesStatesTracker() } }),
                Spawn("names of all buildings", BuildingNames),
                new TestToInventorySwitcher { inventoryCanvas = screens.inventoryCanvas!, gameplayCanvas = screens.gameplayCanvas },
                new GlobalInitElementExample(),
                new HeroStatsUpgradesGetExample(), new WorkingWithHeroDataExample(), new WorkingWithPerksExample(), new WorkingWithTempTalentsExample(),
                new WorkingWithUnitsConfigs(), new SetDayDataExample(), new WorkWithDataExample(), new WorkingWithResourcesExample(),
                new WorkWithSettingsExample(), new DataTestConverter(), new UnitSpawnThrougthDataExamle(), new PreferencesClearer(), new InventoryFile(),
                new DocumentPartExample(), new SaveConstructorExample(), new WorkingWithSkillsExample(), new LastingRoutineExample(), new BundlesExample(),
                new ReviewCreator(), new ClockExample(), new TownExample(), new HeroAtWorkExample(), new KeysExample(), new WindowExample(),
                new SnackExample(),
            },
            Children = { Field(), Depths(), Immortality(hero) },
        });
    }

    /// <summary>
    /// Only the builder is handed over, not a finished object. Each spawn therefore gets its own
    /// figure, clock and counters.
    /// </summary>
    static SpawnTemplateCheat Spawn(string name, Func<SceneObject> build) => new() { _template = new(name, build) };

    /// <summary>The log and the selected control. A list switches them on and off.</summary>
    static SceneObject DeveloperView(GameManager game)
    {
        // The log is anchored to both bottom corners, so its width is relative: 520 less than the
        // screen's. Shifted by 230 from the middle, it keeps 490 free on the left and 30 on the
        // right.
        var (log, selected) = (
            Caption(
                new UIRect
                {
                    AnchorMin = Anchors.BottomLeft, AnchorMax = Anchors.BottomRight, Pivot = Anchors.Bottom,
                    AnchoredPosition = new(230, 50), Size = new(-520, 290),
                },
                "",
                24,
                TextAlign.Left),
            Caption(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-30, 10), Size = new(1300, 34) }, "", 24, TextAlign.Right));
        var (lines, choice) = (
            log.Require<Label>(),
            DropDown(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-30, -450), Size = new(320, 84) }, ["Preview", "Developer"]));
        (lines.Wraps, lines.Height) = (true, 0);
        choice.Add(new DropDownViewChanger { onDevView = { game.OnDev }, onPreviewView = { game.OnPreview } });
        return new("Developer view")
        {
            Children =
            {
                new SceneObject("Log")
                {
                    Components = { new Canvas { Order = ScreenOrder.Program } },
                    Children = { log, selected },
                }.With(new LogConsole { text = lines }, new DEBUG_CurrentSelectedUIObject { text = selected.Require<Label>() }),
                Screen("View", ScreenOrder.Program, choice),
            },
        };
    }

    static TestTimedAction Clock()
    {
        var clock = new TestTimedAction();
        for (var second = 1; second <= 3; second++)
        {
            // The actions run after the loop has ended, and a for loop has one variable for all
            // its rounds. Without this copy, all three messages would say 4.
            var passed = second;
            clock.testTimer.AddSpecificAction(second, () => Log.Info($"{passed} s have passed"));
        }
        return clock;
    }

    /// <summary>
    /// Both the woodcutter's own script and his state machine are switched off, so that they do not
    /// compete with the tester for the animation controller.
    /// </summary>
    static SceneObject Dresser()
    {
        var pig = Trades.Of(DataStrings.Units.woodcutter).Pig.Build();
        pig.Require<WoodCutterObject>().Enabled = false;
        pig.GetBelow<StateManager>(includeInactive: true)!.Enabled = false;
        pig.Add(new WoodcutterAnimationControllerTester { _animationController = pig.GetBelow<WoodCutterAnimationController>(includeInactive: true)! });
        return pig;
    }

    /// <summary>
    /// Running is switched on over walking and off before it, so the zombie passes from walk to run
    /// and back. The reset between the two deaths lets the second one start from a fresh animator.
    /// </summary>
    static SceneObject ZombiesMoves()
    {
        var zombie = ZombieTemplate.Slow();
        var anim = zombie.GetBelow<EnemyMeleeAnimationController>(includeInactive: true)!.OverrideController<ZombieAnimatorControllerNew>();
        return Shows(
            zombie, () => anim.Walk(true), () => anim.Run(true), () => anim.Run(false), () => anim.Walk(false), anim.Attack,
            anim.TakeDamage, anim.Die_V2, anim.ResetAnimator, () => anim.DieIn(0.5f), anim.ResetAnimator);
    }

    /// <summary>
    /// Same order of walking and running as for the zombie, then both ends of the body's bob and
    /// both variants of taking damage.
    /// </summary>
    static SceneObject SpittersMoves()
    {
        var spitter = SpitterTemplate.Build();
        var anim = spitter.GetBelow<ZombieSpiderAnimationControllerNew>(includeInactive: true)!;
        return Shows(
            spitter, () => anim.Walk(true), () => anim.Run(true), () => anim.Run(false), () => anim.Walk(false), () => anim.BodyBobValue(0),
            () => anim.BodyBobValue(1), () => anim.TakeDamage(true), () => anim.TakeDamage(false), anim.Shoot, anim.Die,
            anim.ResetAnimator);
    }

    /// <summary>
    /// The second move reads the walk parameter while walking is still on. Its message is put
    /// together when the move runs, not when the list is built.
    /// </summary>
    static SceneObject ArchersMoves()
    {
        var archer = Trades.Of(DataStrings.Units.Archer).Pig.Build();
        var anim = archer.GetBelow<RecruitRangedAnimationController>(includeInactive: true)!.OverrideController<ArcherAnimationController>();
        return Shows(
            archer, () => anim.Walk(true), () => Log.Info($"Walking: {anim.GetBool(anim.walk)}, clips: {anim.GetAnimationLength}"), () => anim.Walk(false),
            () => anim.Shoot(1), anim.StopShoot, anim.TakeDamage, anim.Die);
    }

    /// <summary>
    /// Death comes last, because no reset follows it.
    /// </summary>
    static SceneObject MonksMoves()
    {
        var monk = Trades.Of(DataStrings.Units.Monk).Pig.Build();
        var anim = monk.GetBelow<MeleeAnimationController>(includeInactive: true)!;
        return Shows(monk, () => anim.Walk(true), () => anim.Walk(false), anim.Attack, anim.KillVampire, anim.PlayRandomIdleAnimation, anim.Die);
    }

    static SceneObject SpidersMoves()
    {
        var spider = ExplodeSpiderTemplate.Build();
        var anim = spider.GetBelow<ExplodeSpiderAnimationController>(includeInactive: true)!;
        return Shows(
            spider, () => anim.Walk(true), () => anim.Walk(false), () => anim.JumpPrepare(true), () => anim.JumpPrepare(false), anim.Die, anim.ResetAnimator);
    }

    /// <summary>
    /// The random idle animation is stopped explicitly before he sits down.
    /// </summary>
    static SceneObject CiviliansMoves()
    {
        var civilian = Trades.Of(DataStrings.Units.Villager).Pig.Build();
        var anim = civilian.GetBelow<NonCombatAnimationController>(includeInactive: true)!.OverrideController<CivilianAnimationController>();
        return Shows(civilian, anim.Spawn, () => anim.Walk(true), () => anim.Walk(false), anim.PlayRandomIdleAnimation, anim.StopIdleAnimation, anim.Sit);
    }

    /// <summary>Slides to a halt on the way to the right, and stops at once on the way to the left.</summary>
    static SceneObject Runner()
    {
        var civilian = Mindless(DataStrings.Units.Villager);
        // Built with Mindless and not with Shows, because Shows disables Movement, which this
        // example needs. The deceleration set below matters for the plain Stop; with zeroSpeed he
        // does not slide.
        var movement = civilian.Require<Movement>();
        movement.deceleration = 6;
        civilian.Add(new MovesExample
        {
            moves =
            [
                () => movement.GoRight(freezeRotation: false), movement.Stop,
                () => movement.GoLeft(freezeRotation: false), () => movement.Stop(zeroSpeed: true),
            ],
        });
        return civilian;
    }

    /// <summary>Counts his blows until the callback is removed.</summary>
    static SceneObject Hammerer()
    {
        // The key under which the callback is registered. Adding and removing must use the same
        // one.
        const int Hammer = 0;

        var worker = Mindless(DataStrings.Units.villager_worker);
        var (anim, tools, blows, clock) = (
            worker.GetBelow<WorkerAnimationController>(includeInactive: true)!, worker.GetBelow<WorkerSpriteChanger>(includeInactive: true)!,
            worker.GetBelow<UltimateAnimationEvents>(includeInactive: true)!, new TestTimedAction());
        var count = 0;
        blows.AddCallback(Hammer, () => Log.Info($"Blow {++count}"));
        // The hammer is in hand half a second before the work begins. Work lasts from second 1 to
        // 8, but the callback goes at 5, so for the last 3 seconds he hammers without any message.
        clock.testTimer.AddSpecificAction(0.5f, tools.ChangeWeaponToHammer);
        clock.testTimer.AddSpecificAction(1, () => anim.Building(true));
        clock.testTimer.AddSpecificAction(5, () => blows.RemoveCallback(Hammer));
        clock.testTimer.AddSpecificAction(8, () => anim.Building(false));
        worker.Add(clock);
        return worker;
    }

    static SceneObject Newcomer()
    {
        const float Walk = 6;

        var (pig, newcomer, clock) = (Trades.Of(DataStrings.Units.Villager).Pig.Build(), new UnitObject_Inactive(), new TestTimedAction());
        newcomer.Init(pig.Require<UnitObject>());
        // The scene is looked up inside the handler, because the pig does not belong to one yet
        // while it is being built.
        newcomer.OnBecomeActive += () => newcomer.Object.Scene!.Find<UnitsGlobalManager>()!.spawner.Enlist(newcomer.Recruit);
        // The goal is worked out when the action runs, after the pig has been placed: if it then
        // stands at x = 10, it heads for 16.
        clock.testTimer.AddSpecificAction(1, () => newcomer.SetDestination(pig.Position + new Vector3(Walk, 0, 0)));
        pig.Components.Add([newcomer, clock]);
        return pig;
    }

    static SceneObject Piglet()
    {
        const float Way = 8;

        var piglet = PracticeScene.Piglet();
        var child = piglet.Require<Practice.PigChild>();
        piglet.Add(new MovesExample { moves = [() => Trot(Way), child.JumpOut, () => Trot(-Way), child.JumpOut] });
        return piglet;

        // The goal is relative to where the piglet is when the move starts. From x = 10 it heads
        // for 18; if it is there when the third move comes, that move leads back to 10.
        void Trot(float way) => child.SetDestination(piglet.Position + new Vector3(way, 0, 0));
    }

    /// <summary>
    /// Stops a unit from deciding anything for itself, but leaves Movement and the animation
    /// controllers on, so that a script can still steer it.
    /// </summary>
    static SceneObject Mindless(string trade)
    {
        var pig = Trades.Of(trade).Pig.Build();
        pig.Require<UnitObject>().Enabled = pig.GetBelow<StateManager>(includeInactive: true)!.Enabled = false;
        return pig;
    }

    /// <summary>Disables the figure's own behaviour, so that it only shows the given moves.</summary>
    static SceneObject Shows(SceneObject figure, params Action[] moves)
    {
        // The first two may be missing, as villagers and enemies are built differently, and are
        // then skipped as null. Movement is required, so any figure passed in must have one.
        // MovesExample is added afterwards and stays enabled.
        Component?[] limbs = [figure.GetBelow<StateManager>(includeInactive: true), figure.Get<EnemyAIBehaviourModifier>(), figure.Require<Movement>()];
        foreach (var limb in limbs) limb?.Enabled = false;
        figure.Add(new MovesExample { moves = moves });
        return figure;
    }

    /// <summary>Gets hurt once a second.</summary>
    static SceneObject Sufferer()
    {
        var (pig, clock) = (Trades.Of(DataStrings.Units.woodcutter).Pig.Build(), new TestTimedAction());
        var pain = new UnitObjectDamager { _unitObject = pig.Require<UnitObject>() };
        // Three blows in all, at seconds 1, 2 and 3. No copy of the loop variable is needed here,
        // as the action does not use it. The unit's own script stays enabled, unlike in Mindless,
        // because it is what takes the damage.
        for (var second = 1; second <= 3; second++) clock.testTimer.AddSpecificAction(second, pain.MakeDamage);
        pig.GetBelow<StateManager>(includeInactive: true)!.Enabled = false;
        pig.Components.Add([pain, clock]);
        return pig;
    }

    /// <summary>
    /// A bare pig without any unit scripts, for components that need just an animator. The script
    /// sits on the same object as the animator and finds a bool "Walk" and a trigger "Greet" there.
    /// </summary>
    static SceneObject Figure(Component script) => new()
    {
        Components =
        {
            new Rig { Figure = "figures/pig+figures/woodcutter" },
            new Animator { Controller = new() { Bools = ["Walk"], Triggers = ["Greet"], States = { new AnimatorState("Walk", PigClips.Walk) } } }, script,
        },
    };

    /// <summary>A sign that appears for a moment when the hero comes near for the first time.</summary>
    static SceneObject Stage()
    {
        // The controller is shared: it is a component of this object and also the one that the
        // trigger starts. It holds the cutscene as a template, so the sign is not built in
        // advance.
        var controller = new CutsceneController { _cutsceneTemplate = new("Test cutscene", Play) };
        return new()
        {
            Layer = CollisionLayers.Zone,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 2, 0), Size = new(1, 8, 1) },
                controller,
                new CutsceneTrigger { _cutsceneController = controller },
            },
        };

        static SceneObject Play()
        {
            // The sign starts inactive, and the track shows it for the timeline's whole 3 seconds.
            // The track and the children must refer to the same sign, or the one in the scene
            // would stay hidden.
            var sign = new SceneObject("Sign") { Active = false, Position = new(0, 5, 0), Components = { new WorldText { Text = "Once upon a time" } } };
            return new() { Components = { new PlayableDirector { Timeline = new(3) { new ActivationTrack(sign, 0, 3) } } }, Children = { sign } };
        }
    }

    /// <summary>
    /// Half transparent from the start, and removed after 2 seconds so that repeated spawns do not
    /// pile up.
    /// </summary>
    static SceneObject FadingSprite() => new()
    {
        Components =
        {
            new SpriteRenderer { Picture = "props/bench", Color = new(1, 1, 1, 0.5f), Layer = SortingLayer.Units },
            new DEBUG_ImageOpacityLog(),
            new DestroyInSeconds { destroyAfter = 2 },
        },
    };

    /// <summary>Places benches on free ground around an obstacle.</summary>
    static SceneObject Field()
    {
        var bench = new Template("Bench", static () => Marked(new(2, 1, 1), new SpriteRenderer { Picture = "props/bench", Layer = SortingLayer.Units }));
        SceneObject[] benches = [.. Enumerable.Range(0, 4).Select(_ => bench.Build())];
        // Both are centred on the field, which is at x = 20. The area thus covers 8 to 32 and the
        // obstacle 18 to 22, which leaves 10 units on each side for four benches of width 2.
        var (area, obstacle) = (Marked(new(FieldWidth, 1, 1)), Marked(new(4, 1, 1)));
        var (places, instantiator) = (new InAreaPositionsProvider { spawnArea = area.Require<SegmentProvider>() }, new ObjectsInstantiator());
        // The benches serve as patterns only, so an inactive parent keeps them out of sight while
        // the tester reads their segments.
        var patterns = new SceneObject("Patterns") { Active = false, Children = { benches } };
        return new("Field")
        {
            Position = new(FieldLeft + FieldWidth / 2, Landscape.Ground, 0),
            Components =
            {
                places, instantiator,
                new PositionsProviderTester
                {
                    _objectsInstantiator = instantiator, _positionsProvider = places,
                    _newObjects = [.. benches.Select(static x => x.Require<SegmentProvider>())], _objstacles = [obstacle.Require<SegmentProvider>()],
                },
            },
            Children = { area, obstacle, patterns },
        };

        static SceneObject Marked(Vector3 size, params Component[] looks)
        {
            // The collider is disabled because it only gives the segment its size; nothing should
            // bump into it. Without looks, as for the area and the obstacle, the object is
            // invisible.
            var marker = new BoxCollider { Size = size, Enabled = false };
            return new("Marked") { Components = { marker, new BoxColliderSegmentProvider { segmentMarker = marker }, looks } };
        }
    }

    /// <summary>
    /// The depths 1, 3, 2 are in neither rising nor falling order, so sorting has a visible effect
    /// in the hierarchy.
    /// </summary>
    static SceneObject Depths() => new("Depths")
    {
        Components = { new TransformsHierarhySorter() },
        Children =
        {
            new SceneObject("Near") { Position = new(0, 0, 1) },
            new SceneObject("Far") { Position = new(0, 0, 3) },
            new SceneObject("Between") { Position = new(0, 0, 2) },
        },
    };

    static SceneObject BuildingNames()
    {
        var pool = new Practice.BuildingsPool();
        return new() { Components = { pool, new Names { pool = pool } } };
    }

    /// <summary>Shows above each building the id that saves use for it, until the building is destroyed.</summary>
    sealed class Names : Component
    {
        const float Above = 7.5f;

        public required Practice.BuildingsPool pool;

        protected override void OnFirstRun()
        {
            // The register is filled before it is read below, since its keys are the ids to show.
            // Buildings that appear later get no name.
            foreach (var building in Object.Scene!.FindAll<Building>()) pool.AddExistingBuildingToRegister(building);
            foreach (var (id, building) in pool.buildings)
            {
                // The name becomes a child of this object, so its own position is subtracted. With
                // this object at x = 5 and a building at x = 12, the name gets 7 and appears at
                // 12, 7.5 above the building.
                var name = new SceneObject(id)
                {
                    Position = building.Position - Position + new Vector3(0, Above, 0), Components = { new WorldText { Text = id } },
                };
                Object.Children.Add(name);
                building.onStateChanged.AddListener(state => ForgetFallen(building, state, name));
            }
        }

        /// <summary>
        /// Called on each change of state, but acts only on destruction. The name has to be
        /// destroyed here, because it is not a child of the building and would outlast it.
        /// </summary>
        void ForgetFallen(Building building, Building.State state, SceneObject name)
        {
            if (state != Building.State.Destroyed) return;
            pool.RemoveBuildingFromRegister(building);
            name.Destroy();
        }
    }

    /// <summary>
    /// The module and the object share one image, so what the module does to its plate shows on
    /// this object.
    /// </summary>
    static SceneObject Immortality(Player hero)
    {
        var plate = new Image();
        return new("Immortality") { Components = { plate, new ImmortalityModule { player = hero, ImmortalButImage = plate } } };
    }
}
