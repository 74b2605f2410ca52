/*
 * Puts together a playable level by creating its parts, wiring them to each other and then adding
 * them to the scene. Build is the centre: the user, counters, troop, town and board come first,
 * the rules take the troop's player and the town's defence lines, and the display takes the rules.
 * The quests need nearly all of these and are made last, within the array of roots. The other
 * methods each build one object or group for that array. Morning finishes the setup when the scene
 * runs.
 */
using System.Globalization;
using Fenholt.Practice;
using static Fenholt.Scenes.PracticeValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>
/// The practice field: one short day with simple walls, a tower and an elder who gives quests. The older menu leads here, and the signpost
/// leads on to the village.
/// </summary>
public static class PracticeScene
{
    /// <summary>
    /// Build is only stored here. Static fields are set in the order of the text, so calling it at
    /// this point would find s_pupils and s_piglet still null. The preparation is the one of the
    /// village level.
    /// </summary>
    public static SceneDefinition Scene { get; } = new(SceneNames.Practice, Build) { Prepare = LevelScene.Scene.Prepare };

    /// <summary>Trades that have their own templates here. All others are the same as in the village.</summary>
    static readonly Dictionary<string, Template> s_pupils = new()
    {
        [DataStrings.Units.Archer] = Templates.PracticeArcher,
        [DataStrings.Units.CrossbowMan] = Templates.PracticeCrossbowman,
        [DataStrings.Units.villager_worker] = Templates.PracticeWorker,
    };

    static void Build(Scene scene)
    {
        var (user, counters, troop, town, board) = (new PracticeUser(), new ResourceCounters(), new Troop(), new PracticeTown(), new QuestBoard());
        // The general entries for these trades are removed before the special ones are added.
        // Otherwise a trade would be listed twice, with two different templates.
        troop.Units.spawner.unitsToSpawn =
        [
            .. troop.Units.spawner.unitsToSpawn.Where(static unit => !s_pupils.ContainsKey(unit._unitTypeID)),
            .. s_pupils.Select(static pupil => new UnitToSpawn(pupil.Key, pupil.Value)),
        ];
        // The rules have to exist before the display, whose constructor takes the waves and
        // several of their actions. ShowIn then connects the other direction.
        var rules = new LevelRules(troop.Player, town.HallLine, town.LeftLine, town.RightLine);
        // Setting by key replaces a template that has the same id and adds one that is new, so
        // duplicates do not throw as they would with Add.
        foreach (var (id, template) in OlderEnemies.All) rules.WaveList.objectPool.builder.enemies[id] = template;
        var land = new Surroundings(rules, Left, Right, PracticeTown.Grounds);
        var hud = new LevelHud(rules.Waves, rules.BigWaves, rules.SkipNight, rules.ReturnToMeta, PauseWindow.BuildForPractice());
        rules.ShowIn(hud.Windows, hud.Question);
        // These displays do not know the simple walls of the practice field.
        var walls = hud.Windows.gameplayCanvas.GetBelow<BarricadeUIController>(includeInactive: true)!;
        // The controller is searched among inactive objects too. Only its two views are hidden,
        // and the controller itself stays as it is.
        walls._leftBarricadeView.Object.Active = walls._rightBarricadeView.Object.Active = false;
        // The two are returned separately because they live apart: the exit is an inactive root,
        // while the checker sits on the active "Morning" object and is also passed to the quests.
        var (exit, checker) = Exit(town);
        var bag = new LevelInventory(hud.Windows);
        // Only the window is disabled. The bag's root still joins the scene, since the installer
        // below takes the SaveLoadManager from it.
        bag.Window.Enabled = false;
        var corner = Corner(troop.Player);
        // The corner begins inactive and is handed to DisableInEditor, which sits on another
        // object and therefore does not depend on the corner being active.
        corner.Active = false;
        // The pupils are put below the troop's own pigs, so they enter the scene with the troop's
        // roots and need no entry in the array.
        troop.Pigs.Children.Add(Class());
        SceneObject[] roots =
        [
            new("Practice user") { Components = { user, user.Data } }, counters.Root,
            .. rules.Roots, .. land.Roots, town.Root, .. troop.Roots, .. board.Roots,
            .. hud.Roots, bag.Root,
            new OldEquipment(troop.Player, rules.GameManager, bag.Window.setup).Root,
            .. new PracticeQuests(troop, town, rules.Waves, checker, hud).Roots,
            Stage.Actor("figures/pig+figures/monk", PigClips.Idle, PracticeValues.Elder, left: true, bare: true),
            exit, ArcheryRange.Build(PracticeValues.ArcheryRange), BowStallTemplate.Empty(Stall),
            Heap(Templates.AcornHeap, Acorns), Heap(Templates.Trash, Rubbish), corner, Crickets(), Piglet(troop.Player), Skull(),
            new("Morning")
            {
                Components =
                {
                    new DisableInEditor { rootObject = corner }, new ForgivingRules { usual = rules.Outcome },
                    new SaveLoadManagerInstaller(bag.Root.Require<SaveLoadManager>()), checker,
                    new Morning { counters = counters, bag = bag.Window, nights = rules.WaveList },
                },
            },
        ];
        // Nothing enters the scene until the whole array has been built, so the connections made
        // above are complete by then.
        foreach (var root in roots) scene.Add(root);
    }

    /// <summary>Pigs that are on the field from the start.</summary>
    static SceneObject[] Class() =>
    [
        .. Pupils.Select(static (trade, place) =>
        {
            // A trade in Pupils without an entry in s_pupils throws here, so the two have to be
            // kept in step.
            var pig = s_pupils[trade].Build();
            var record = pig.Require<FriendlyUnitInitializer>();
            (record.unitNumber, record.initIndependently) = (place.ToString(CultureInfo.InvariantCulture), true);
            // Places are 1.6 apart, counted from the newcomers' seat. Place 0 is the seat itself,
            // and place 2 lies 3.2 to the right.
            pig.Transform.LocalPosition = new(TroopValues.NewcomersSeat + 1.6f * place, Landscape.Ground, 0);
            return pig;
        }),
    ];

    static SceneObject Heap(Template template, float x)
    {
        var heap = template.Build();
        heap.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        return heap;
    }

    static (SceneObject Exit, ChekerToEnableQuest Checker) Exit(PracticeTown town)
    {
        // One spot serves the transfer, the hint and the lamp, so the three agree on whether the
        // hero is near.
        var near = new LightWeightSpotRange();
        var exit = new SceneObject("Exit")
        {
            Active = false,
            Position = new(PracticeValues.Exit, Landscape.Ground, 0),
            Components = { new SceneTransferInteractionZone { _spot = near } },
            Children =
            {
                Stage.Thing("props/signpost", 0, 0, order: -8),
                Pieces.UseRange("Way", near, width: 4, hintHeight: 4, words: Phrase.Of("use.to-village")),
                Signal(near),
            },
        };
        // Holds the inactive exit as the object to open. The quests reach the same checker through
        // the wave start and through LastWord.
        var checker = new ChekerToEnableQuest
        {
            _teleportToNextScene = exit, _townHall = town.TownHall, _timeToExecuteQuest = SecondsUntilExit,
            _lines = [new(Phrase.Of("practice.way-is-open"))],
        };
        return (exit, checker);
    }

    /// <summary>A lamp whose light is drawn above all others while the hero stands below it.</summary>
    static SceneObject Signal(LightWeightSpotRange near)
    {
        var (lamp, order) = (Stage.Lamp(0, 2, 5), new LightOrderManipulator());
        lamp.Add(order);
        // The two handlers are a pair: entering raises the order to 1 and leaving puts it back to
        // 0. Without the second the lamp would stay above the others.
        near.OnEnter += () => order.ChangeLightOrder(1);
        near.OnExit += () => order.ChangeLightOrder(0);
        return lamp;
    }

    /// <summary>A young pig that follows the hero.</summary>
    static SceneObject Piglet(Player hero)
    {
        // The overload without parameters builds the pig alone. What ties it to a hero is added
        // here, so the plain piglet can be used without one.
        var piglet = Piglet();
        piglet.Transform.Position = new(3, Landscape.Ground, 0);
        piglet.Add(new Follows { child = piglet.Require<PigChild>(), hero = hero });
        return piglet;
    }

    /// <summary>
    /// Movement and behaviour sit on the outer object and the drawn figure on a child, which lets
    /// the figure be scaled by itself.
    /// </summary>
    public static SceneObject Piglet()
    {
        var movement = new Movement { MaxSpeed = 6.4f, Acceleration = 40, deceleration = 50, YOffset = Landscape.Ground };
        var (anim, animator) = (new PigChildAnimationController(), new Animator { Controller = s_piglet });
        var child = new PigChild { anim = anim, Movement = movement, reachDistance = 2.4f };
        var figure = Pieces.Figure(new Rig { Figure = "figures/pig" }, animator, movement, shadowWidth: 1.6f, anim);
        // Applies to the figure only, so the speed and the reach distance of the outer object keep
        // their full values.
        figure.Transform.LocalScale = new(0.55f, 0.55f, 1);
        Pieces.OnSteps(movement, anim.Walk);
        return new("Piglet") { Components = { movement, child }, Children = { figure } };
    }

    /// <summary>
    /// Call can be entered only from Idle, so a jump requested during a run has no direct
    /// transition. Call returns to Idle, from where a set Walk leads to Run. The definition is
    /// static and shared by the piglets.
    /// </summary>
    static readonly AnimatorController s_piglet = new()
    {
        Bools = ["Walk"], Triggers = ["JumpOut"],
        States =
        {
            new AnimatorState("Idle", PigClips.Idle).To("Run", "Walk").To("Call", "JumpOut"),
            new AnimatorState("Run", PigClips.Run).To("Idle", "!Walk"),
            new AnimatorState("Call", PigClips.Call).Then("Idle"),
        },
    };

    sealed class Follows : Component
    {
        public required PigChild child;
        public required Player hero;

        /// <summary>
        /// The destination is set before the first jump. Healing and picking up a resource make the
        /// piglet jump again; the lambda is there to drop the event's argument.
        /// </summary>
        protected override void OnFirstRun()
        {
            child.SetDestination(hero.Transform);
            hero.onHealed.Bind(child.JumpOut);
            hero.Object.GetBelow<ResourceManager>(includeInactive: true)!.OnResourcePickUp.Bind(_ => child.JumpOut());
            child.JumpOut();
        }
    }

    /// <summary>Lets the player call a zombie to practise fighting.</summary>
    static SceneObject Skull()
    {
        // A use of the key calls the spawner directly, with no limit on the number of zombies
        // here. The key listener sits on the range and the spawner on the pole.
        var (near, use, spawner) = (new LightWeightSpotRange(), new KeyboardInteractable(), new EnemySpawner { enemy = Templates.PracticeZombie });
        var range = Pieces.UseRange("Call", near, width: 4, hintHeight: 4, words: Phrase.Of("practice.call-husk"));
        range.Add(use);
        use.AddCallBack(spawner.SpawnEnemy);
        var skull = Stage.Thing("props/skull-pole", PracticeValues.Skull, order: -8);
        skull.Add(spawner);
        skull.Children.Add(range);
        return skull;
    }

    /// <summary>Crickets that continue when the hero's death stops all other sounds.</summary>
    static SceneObject Crickets() => new("Crickets")
    {
        Components =
        {
            new AudioSource { Clip = Sounds.Crickets, Loop = true, PlayWhenEnabled = true, Volume = 0.2f, Group = SoundGroups.Overworld },
            new GlobalAudio(),
        },
    };

    /// <summary>Additional controls: the distance to the town hall, a button for the menu, and rays behind the pause menu.</summary>
    static SceneObject Corner(Player hero)
    {
        // The hall object has no components and keeps its default position. It serves as the
        // reference point for the display, and the label shows "0" until it is updated.
        var (hall, steps) = (new SceneObject("Hall"), Caption(new UIRect { Fills = true, AnchoredPosition = new(20, 2), Size = new(-70, 0) }, "0"));
        var plate = Plate(
            new UIRect { Anchor = Anchors.BottomLeft, AnchoredPosition = new(50, 24), Size = new(190, 64) },
            Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-20, 2), Size = new(70, 70) }, "house"), steps);
        plate.Add(new XPositioninUI { text = steps.Require<Label>(), relativePosition = hall.Transform, player = hero });
        var back = RoundButton(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-24, 20), Size = new(96, 96) }, "exit");
        back.Add(new TutorialToMenuButton());
        var rays = Picture(new UIRect { Size = new(1500, 1500) }, "effects/rays");
        var screen = Screen("Corner", ScreenOrder.Level, rays, plate, back);
        // A selected exit button could be pressed by a key that was meant for the game.
        screen.Require<Canvas>().LeavesKeysFree = true;
        // The reference object is placed below the screen so that it belongs to the same root as
        // the display that reads it.
        screen.Children.Add(hall);
        screen.Add(new UIBackgroundController { bg = rays.Require<Image>() });
        return screen;
    }

    /// <summary>Disables the waves of the village, because the practice field has its own.</summary>
    sealed class Morning : Component
    {
        /// <summary>
        /// Delay before the wave list is switched off. During this time the list is still enabled,
        /// so it can take part in the start of the scene.
        /// </summary>
        const float UntilAllStands = 0.1f;

        public required ResourceCounters counters;

        /// <summary>
        /// The inventory of the village. Its window is disabled here, but leaving the field saves its slots, so they have to be filled.
        /// </summary>
        public required InventoryWindow bag;
        public required WaveList nights;

        /// <summary>
        /// The counters are initialized and the bag is filled at once, and the wave list is
        /// disabled after the delay. Disabling the component leaves the list and its pool in place
        /// for those that hold them.
        /// </summary>
        protected override void OnFirstRun()
        {
            counters.Interface.Initialize();
            bag.Fill();
            Delay(UntilAllStands, () => nights.Enabled = false);
        }
    }
}
