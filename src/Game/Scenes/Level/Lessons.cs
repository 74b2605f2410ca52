/*
 * Assembles the tutorial of the first four days, numbered 0 to 3, and the short clips that explain
 * buildings, trades and grenades. The constructor prepares the lesson frame, creates the manager
 * and then has one method per day build its states. Those methods link states through fields such
 * as nextState and finish with Day, which packs states, hints and helper objects together. The
 * single lesson frame is shared by the days, by the alerts, which wait while it is open, and by
 * the conditions that decide when a clip may appear.
 */
using static Fenholt.Scenes.LessonsValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>What newcomers are taught in the level on their first days.</summary>
public sealed class Lessons
{
    /// <summary>
    /// One frame serves the whole tutorial. The days add their hint screens to it, and its main
    /// frame being active means that a lesson is on display.
    /// </summary>
    readonly LessonFrame _frame = new();
    readonly Town _town;
    readonly Player _player;
    readonly SceneObject _pigs;
    /// <summary>
    /// Buildings with their build buttons, looked up once so that StandsAtSign need not search the
    /// panels whenever it is asked.
    /// </summary>
    readonly (Building, Pseudo3DButton)[] _signs;

    public Lessons(Town town, Troop troop, LevelRules rules, LevelHud hud)
    {
        (_town, _player, _pigs) = (town, troop.Player, troop.Pigs);
        // Every building of the town needs a button named "build", because ButtonOf throws when it
        // finds none.
        _signs = [.. town.Buildings.Select(static building => (building, ButtonOf(building, "build")))];
        _frame.GoOnWithKeys();
        hud.Alerts.hasToWait = () => _frame.Elements.mainFrame.Object.ActiveInHierarchy;
        // The manager and the wave master come before the states, because the first evening keeps
        // references to both.
        var manager = new GameSceneTutorlalManager { UIElements = _frame.Elements, pageSound = Sounds.Card, player = _player };
        var waves = new TutorialWaveMaster { waveList = rules.WaveList };
        manager.states = [FirstEvening(manager, waves, hud), FirstDay(hud), SecondDay(), ThirdDay()];
        var (clips, videos) = ClipWindow.Build();
        // Takes the first PlayerInput below the player and throws if there is none.
        var mind = _player.Object.GetAllBelow<PlayerInput>(includeInactive: true)[0].stateManager;
        videos.onShown.Bind(() => mind.SwitchState("lesson"));
        // Group 0 is about building and group 1 about grenades. The dialogue before a clip belongs
        // to group 1, and the two conditions in LessonMoments stand in the same order as the
        // groups, so keep these in step.
        var binder = new TutorialVideosBinder
        {
            _tutorials = [[new("Building", new(Phrase.Of("lesson.clip-of-building")), LessonClips.Building)], [new("Grenade", new(Phrase.Of("lesson.clip-of-grenade")), LessonClips.Grenade)]],
            groupWithDialogue = 1, _lineForGrenade = [new(Phrase.Of("lesson.before-crowds")), new(Phrase.Of("lesson.grenades-for-crowds"))],
        };
        Teach("fork_production-1", Phrase.Of("lesson.clip-of-farm-worker"), "figures/farm-worker");
        Teach("forge-1", Phrase.Of("lesson.clip-of-shield-bearer"), "figures/shield-carrier");
        Roots =
        [
            new("Session") { Components = { new SessionPersistantInfo() } },
            new("Moments")
            {
                Components =
                {
                    binder, new LessonMoments { videos = binder, waves = rules.Waves, moments = [() => IsFree(manager) && StandsAtSign(), () => IsFree(manager) && manager.dayID >= DayOfGrenades && rules.Day.CurrentPhase == DayPhase.Sunset] },
                },
            },
            new("Tutorial")
            {
                Components = { new TutorialManagerInstaller { _tutorialManager = manager }, manager },
                Children = { _frame.Screen, manager.states.Select(static day => day.m_Object) },
            },
            new("First evening") { Components = { waves } },
            clips, StoryBox.Build(),
        ];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>
    /// The words "null or SkipNightTutorialState" form one pattern, so both halves must hold: the
    /// frame is closed, and there is either no current lesson or just the one about hurrying the
    /// night.
    /// </summary>
    bool IsFree(TutorialManager manager) => !_frame.Elements.mainFrame.Object.ActiveInHierarchy && manager.CurrentState is null or SkipNightTutorialState;

    /// <summary>The hero could have something built where he stands.</summary>
    bool StandsAtSign()
    {
        // The distance must be below AtSign, which is 3. With a building at 10, a hero at 12.9 is
        // near enough and one at 13 is not. Buildings that are constructed already or whose button
        // is not ready are passed over.
        foreach (var (building, button) in _signs)
            if (building.state == Building.State.NotConstructed && MathF.Abs(building.Position.X - _player.Position.X) < AtSign && button.IsReady)
                return true;
        return false;
    }

    /// <summary>
    /// Gives a production building the clip for its trade. The clip uses the name of the building's
    /// first visual state, so that state must have visuals, and the building must have a
    /// ProdBase_ProductionState.
    /// </summary>
    void Teach(string workplace, Phrase words, string trade)
    {
        var building = _town[workplace];
        building.Require<ProdBase_ProductionState>()._tutorials = [new(trade, new(words), LessonClips.Trade(building.VisualStates[0].visuals!.Name, trade))];
    }

    /// <summary>
    /// Builds day 0: welcome, walking, the attack, then the windows after the victory. The start
    /// state leads to the joystick state by reference, while the resources state is entered from
    /// the event of the win window.
    /// </summary>
    TutorialInitializeByDay FirstEvening(TutorialManager manager, TutorialWaveMaster waves, LevelHud hud)
    {
        // Both hints go to Day as well as to the states that show them, because Day puts them on
        // the screen.
        var (walk, run) = (LessonFrame.Hint(_player, "A  D", "L", Phrase.Of("hint.walk"), LessonFrame.OverHead), LessonFrame.Hint(_player, "Shift", "RT", Phrase.Of("hint.run"), LessonFrame.OverHead));
        var joystick = new TutorialJoystickState { tutorialText = new(Phrase.Of("lesson.how-to-walk")), stateObject = walk, needNextButton = false, raycastBlocked = false };
        var start = new TutorialInitState { tutorialText = new(Phrase.Of("lesson.welcome")), joysticState = joystick, tutorialMasker = { sprites = [_player.Object] }, objToHide = [hud.Skip.Object] };
        // Has three texts but one stage, and that stage carries the hint about running.
        var attack = new AttackTutorialState
        {
            tutorialText = new(Phrase.Of("lesson.from-the-left"), Phrase.Of("lesson.from-the-right"), Phrase.Of("lesson.how-to-run")), follower = _frame.Arrow, tutorialWaveMaster = waves, winWindows = hud.Windows.winWindows, player = _player.Transform,
            leftTarget = _town["barricade-left-1"].Transform, rightTarget = _town["barricade-right-1"].Transform, tutorialStages = { new() { obj_subStep = run } },
        };
        var win = hud.Windows.winWindows;
        var resources = new ResourcesTutorialState
        {
            tutorialText = new(Phrase.Of("lesson.earned"), Phrase.Of("lesson.collect")), toTalentButton = win.DefaultWinWindowInstance.nextButton,
            tutorialStages = { new() { elements = [win.DefaultWinWindowInstance.resources.Object] }, new() { elements = [win.DefaultWinWindowInstance.nextButton.Object] } },
        };
        // The win window also opens on later days, so the handler checks that the tutorial is
        // active and still at day 0 before it switches to the resources state.
        win.DefaultWinWindowInstance.WindowShown += () =>
        {
            if (TutorialManager.isActive && manager.dayID == 0) manager.SetNewState(resources);
        };
        // The slots are read now, so the talent window and its roulette must be complete before
        // the lessons are built.
        var talents = new TempSkillsTutorialState { tutorialText = new(Phrase.Of("lesson.first-talents")), framePosition = AboveWindows, rouleteManager = win.tempTalentRoulette!.roulette,
            tutorialStages = { new() { elements = [.. win.tempTalentRoulette.roulette.slots.Select(static slot => slot.SlotButton.Object)] } },
        };
        var perks = new PerksTutorialState { tutorialText = new(Phrase.Of("lesson.first-perks")), framePosition = AboveWindows, cardManager = win.perkRoulette!.roulette,
            tutorialStages = { new() { elements = [win.perkRoulette.roulette.spawner.spawnParent.Object, win.perkRoulette.nextBut.Object] } },
        };
        // The box is twice the reach wide, 2 * 110 = 220, so it extends 110 to each side of its
        // centre. The same collider is also added to the Zone object below, together with the
        // zone.
        var zone = new MoveZone { col = new BoxCollider { IsTrigger = true, Size = new(2 * FirstEveningReach, 30, 1) } };
        return Day(0, [start, joystick, attack, resources, talents, perks], [walk, run],
            new SceneObject("Clock") { Components = { new TutorialTimeStopper { _timeToStop = FirstEveningStands } } },
            new SceneObject("Bounds")
            {
                Components = { new TutorialWalkBounds { _tutorialMoveZone = zone } },
                Children = { new SceneObject("Zone") { Layer = CollisionLayers.Zone, Components = { zone.col, zone } } },
            });
    }

    /// <summary>
    /// The states are created from last to first, because each one needs its successor for
    /// nextState. They run as recruit, repair, hurry.
    /// </summary>
    TutorialInitializeByDay FirstDay(LevelHud hud)
    {
        // One pair of hints serves two states: recruiting uses the call hint, and repairing uses
        // both.
        var (call, send) = Work(Phrase.Of("hint.send-to-work"));
        var hurry = new SkipNightTutorialState { tutorialText = new(Phrase.Of("lesson.hurry")), skipNightButton = hud.Skip, tutorialStages = { new() { elements = [hud.Skip.Object] } } };
        var repair = new TutorialLeftBarricadeRepairState
        {
            tutorialText = new(Phrase.Of("lesson.to-the-wall"), Phrase.Of("lesson.how-to-mend")), follower = _frame.Arrow, recruitmentSystem = _player._recruitmentSys, pigsRoot = _pigs, nextState = hurry,
            barricade = (BuildingBarricade)_town["barricade-left-1"], tutorialStages = { new() { obj_subStep = call }, new() { obj_subStep = send } },
        };
        // The first stage is empty on purpose of the sequence: the call hint belongs to the second
        // stage.
        var recruit = new TutorialWoodCutterState
        {
            tutorialText = new(Phrase.Of("lesson.woodcutter"), Phrase.Of("lesson.counter"), Phrase.Of("lesson.how-to-call")), follower = _frame.Arrow, recruitmentSystem = _player._recruitmentSys, pigsContainer = _pigs, nextState = repair,
            tutorialStages = { new(), new() { obj_subStep = call } },
        };
        return Day(1, [recruit, repair, hurry], [call, send]);
    }

    TutorialInitializeByDay SecondDay()
    {
        // Makes new hints rather than sharing those of the day before, because Day puts the hints
        // on a screen of their own.
        var (call, send) = Work(Phrase.Of("hint.send-to-work"));
        var repair = new TutorialRightBarricadeRepairState
        {
            tutorialText = new(Phrase.Of("lesson.other-wall")), follower = _frame.Arrow, recruitmentSystem = _player._recruitmentSys, pigsRoot = _pigs,
            barricade = (BuildingBarricade)_town["barricade-right-1"], tutorialStages = { new() { obj_subStep = call }, new() { obj_subStep = send } },
        };
        return Day(2, [repair], [call, send]);
    }

    TutorialInitializeByDay ThirdDay()
    {
        // Two pairs are needed because the orders differ: the first sends a pig to work on the
        // wall, the second sends one into the archery.
        var ((call, build), (callToo, work)) = (Work(Phrase.Of("hint.send-to-work")), Work(Phrase.Of("hint.send-inside")));
        // The casts throw if the town has another kind of building under these names.
        var (wall, archery) = ((BuildingBarricade)_town["barricade-right-2"], (ProductionBase)_town["bow_production-1"]);
        // The sprites are given as a function, because the visuals of the archery change with its
        // state. Without visuals the list is empty.
        var glow = new SceneObject("Glow")
        {
            Active = false,
            Components = { new BlinkSpriteAnimation { sprites = () => archery.currentVisuals?.visuals?.GetAllBelow<Rig>() ?? [], _endValue = 0.5f } },
        };
        // Created before the expansion, which names it as nextState, although the player gets to
        // it second.
        var workshop = new BuildArcherWorkshopState
        {
            tutorialText = new(Phrase.Of("lesson.build-archery"), Phrase.Of("lesson.work-in-archery"), Phrase.Of("lesson.learn-in-archery")), follower = _frame.Arrow, archerWorkshop = archery, recruitmentSystem = _player._recruitmentSys, pigsRoot = _pigs,
            buildButton = ButtonOf(archery, "build"), buyButton = ButtonOf(archery, "hammer"), blinkArcherWorkShopSprite = glow.Require<BlinkSpriteAnimation>(),
            buildToBlink = Blinker(archery, "build"), buyToBlink = Blinker(archery, "hammer"), tutorialStages = { new() { obj_subStep = callToo }, new() { obj_subStep = work } },
        };
        var expansion = new SettlementExpansionState
        {
            tutorialText = new(Phrase.Of("lesson.growing"), Phrase.Of("lesson.take-woodcutter"), Phrase.Of("lesson.build-wall"), Phrase.Of("lesson.how-to-build"), Phrase.Of("lesson.gems")), follower = _frame.Arrow, barricade = wall, recruitmentSystem = _player._recruitmentSys, pigsRoot = _pigs,
            buildButtonBarricade = ButtonOf(wall, "build"), finishForGemsButtonBarricade = ButtonOf(wall, "hammer"),
            buildToBlink = Blinker(wall, "build"), buyToBlink = Blinker(wall, "hammer"), nextState = workshop,
            tutorialStages = { new() { obj_subStep = call }, new() { obj_subStep = build } },
        };
        // The blinkers are plain components until they are added to an object here. The glow is
        // passed as an object of its own, since the workshop state refers to its animation.
        return Day(3, [expansion, workshop], [call, build, callToo, work], glow,
            new SceneObject("Blinkers") { Components = { expansion.buildToBlink, expansion.buyToBlink, workshop.buildToBlink, workshop.buyToBlink } });
    }

    (SceneObject Call, SceneObject Send) Work(Phrase order) => (LessonFrame.Hint(_player, "W", "R ▴", Phrase.Of("hint.call")), LessonFrame.Hint(_player, "S", "R ▾", order));

    /// <summary>
    /// Hints are placed on a screen inside the lesson frame, while states and other things go under
    /// the day's own object, which the constructor adds to the tutorial. Days count from 0, so day
    /// 0 is named "Day 1".
    /// </summary>
    TutorialInitializeByDay Day(int day, TutorialState[] states, SceneObject[] hints, params SceneObject[] things)
    {
        var screen = Area(new UIRect { Fills = true }, hints);
        _frame.Screen.Children.Add(screen);
        return new()
        {
            dayID = day, States = states, m_Object_Canvas = screen,
            m_Object = new($"Day {day + 1}") { Components = { states }, Children = { things } },
        };
    }

    /// <summary>
    /// Searches the buttons for building first and then those for an upgrade in process, and
    /// returns the first match. It throws if the name is missing or the button is not a
    /// Pseudo3DButton.
    /// </summary>
    static Pseudo3DButton ButtonOf(Building building, string name)
    {
        var panel = building.Require<BuildingInitializer>().buildingActsPanel!;
        return (Pseudo3DButton)panel.buildBuildingGroup.buttons.Concat(panel.upgradeInProcessGroup.buttons).First(button => button.uiName == name);
    }

    /// <summary>
    /// Returns a component that belongs to no object yet, so the caller has to add it to one. The
    /// button must have a SpriteRenderer.
    /// </summary>
    static SpriteToBlink Blinker(Building building, string name) => new() { rendererToBlink = [ButtonOf(building, name).Require<SpriteRenderer>()] };
}
