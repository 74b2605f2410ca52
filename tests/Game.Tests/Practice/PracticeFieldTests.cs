/*
 * Drives whole game sessions through the older menu, the practice field and the scenes after them.
 * The constructor opens the older menu in a temporary data folder with a fixed seed; a test can
 * also jump straight to the field and wait for it with Arrive. From then on SendAt, Build and
 * Enlarge act through the hero's place and the squad or the F key, and Until runs the game between
 * checks while it presses keys to get past dialogues and tutorials. Scene and Hero are looked up
 * at each use, so they follow a change of scene.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

/// <summary>Plays from the older menu through the practice field to the village, like a player.</summary>
public sealed class PracticeFieldTests : IDisposable
{
    readonly TempFolder _folder = new();
    readonly GameSession _game;

    public PracticeFieldTests()
    {
        _game = new(new GameSetup { DataFolder = _folder.Path, Seed = 1 });
        _game.GoTo(SceneNames.OldMenu);
        Run(1);
    }

    Scene Scene => _game.World.Scenes.Active;
    Player Hero => Scene.Find<Player>()!;

    public void Dispose()
    {
        _game.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void The_night_starts_without_errors()
    {
        var errors = new List<string>();
        _game.GoTo(SceneNames.Practice);
        Run(1);
        // Listening starts only once the field is open, so errors logged while it loads are not
        // counted.
        Log.Written += Hear;
        Scene.Find<SkipNightModule>()!.SpeedUp();
        _game.GoToHour(18.1f);
        Run(1);
        Log.Written -= Hear;
        Assert.Empty(errors);

        void Hear(LogEntry entry)
        {
            if (entry.Level is LogLevel.Error) errors.Add(entry.Text);
        }
    }

    [Fact]
    public void The_field_can_be_played_from_the_menu_to_the_signpost()
    {
        Press<StartGameButton>();
        Press<PlayTutorialButton>();
        Arrive(SceneNames.Practice);
        var village = _game.World.Container.Resolve<UserDataAccessService>();
        // The coins of the village, which must be the same after the practice: what is spent on
        // the field is not taken from them.
        var coins = village.resources.tryGetResourceCount(DataStrings.Resources.coins);
        Hero.IsImmortal = true;

        var (wall, tower) = (Place<Barricade>(), Place<Tower>());
        Build(wall);
        Build(tower);
        Assert.True(wall.CurrentBase.Object.ActiveInHierarchy && tower.CurrentBase.Object.ActiveInHierarchy);
        SendAt(tower, Scene.FindAll<ArcherObject>()[0]);
        Assert.True(Until(() => Scene.FindAll<ArcherObject>().Exists(static archer => archer.OnBase), 20));
        Assert.True(
            Until(() => IsAsked("guard"), 60), string.Join(", ", Scene.Find<QuestSystem>()!.ActiveQuests.Select(static quest => quest.Name)));
        SendAt(wall, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(() => Scene.FindAll<Enemy>().Count > 0, 40));

        Assert.True(Until(() => Scene.Find<SceneTransferInteractionZone>() is not null, 150));
        // Kept in a variable, because Hero searches the active scene and could find another one
        // after the change.
        var hero = Hero;
        Assert.True(Until(() =>
        {
            // An exit that has vanished counts as used. Until asks once more after success, so
            // this must also hold on a repeated call.
            if (Scene.Find<SceneTransferInteractionZone>() is not { } exit) return true;
            GoTo(exit.Position.X);
            Use();
            return _game.World.Scenes.Find<SceneLoaderService>()!.sceneIsLoading;
        }, 20));
        // The hero must not walk while the next scene loads, so half a second of D leaves X
        // unchanged.
        var place = hero.Position.X;
        _game.World.Input.Press(Key.D);
        _game.Run(0.5f);
        _game.World.Input.Release(Key.D);
        Assert.Equal(place, hero.Position.X);
        Arrive(SceneNames.Level);
        Assert.Equal(coins, village.resources.tryGetResourceCount(DataStrings.Resources.coins));
        Assert.NotEmpty(Scene.FindAll<Building>());

        Scene.Find<ReturnToMetaModule>()!.Leave(SceneNames.Menu);
        Arrive(SceneNames.Menu);
    }

    [Fact]
    public void The_archers_of_the_field_shoot_until_no_enemy_is_left()
    {
        _game.GoTo(SceneNames.Practice);
        Arrive(SceneNames.Practice);
        Hero.IsImmortal = true;
        Assert.True(Until(() => Scene.FindAll<ArcherObject>().Count > 0, 10));
        var zombie = Wake("zombie");
        var aim = Scene.FindAll<ArcherAim>().Find(static aim => aim.canRotateBone)!;
        // The archer's back follows the bow while the enemies walk.
        var leans = new List<(float Wanted, float Angle)>();
        Assert.True(Until(() => aim.SeeEnemy, 20));
        for (var frames = 240; frames > 0 && aim.SeeEnemy; frames--)
        {
            _game.StepPatiently();
            // Wanted is worked out here as offset plus angle, scaled by rotationPercent and
            // clamped between the limits, and stored beside the angle reached in the same frame.
            leans.Add((Ballistics.ClampAngle((aim.angleOffset + aim.Angle) * aim.rotationPercent, aim.minAngle, aim.maxAngle), aim.clampedAngle));
        }
        // A wanted angle near 0 or 360 would match a back that never bends, so only those between
        // 1 and 359 count.
        Assert.Contains(leans, static lean => lean.Wanted is > 1 and < 359 && MathF.Abs(lean.Wanted - lean.Angle) < 0.5f);
        var spider = Wake("zombie_spider");
        Assert.True(Until(() => !zombie.isUsed && !spider.isUsed, 60));
        Assert.True(
            Until(() => Scene.FindAll<ArcherObject>().TrueForAll(static archer => archer.stateManager.CurrentState is not AimState), 10));
    }

    [Fact]
    public void A_hero_who_falls_on_the_field_gets_up_again()
    {
        _game.GoTo(SceneNames.Practice);
        Arrive(SceneNames.Practice);
        Hero.ReceiveDamage(9999, DamageType.Chopping);
        Run(10);
        // The lower bound is half the health and the upper one point below full, so he must get up
        // hurt.
        Assert.InRange(Hero.Health, Hero.stats.maxhealth / 2, Hero.stats.maxhealth - 1);
        var from = Hero.Position.X;
        _game.World.Input.Press(Key.D);
        Run(2);
        _game.World.Input.Release(Key.D);
        Assert.True(Hero.Position.X > from + 3);
    }

    [Fact]
    public void Quests_to_reach_the_hall_and_the_elder_complete_there()
    {
        _game.GoTo(SceneNames.Practice);
        Arrive(SceneNames.Practice);
        var (hall, elder) = (Scene.Find<GoToTownHallBinder>()!._quest, Scene.Find<TalkBackQuestBinder>()!._quest);
        // Enabled by hand, so the test need not play through the quests before them.
        foreach (var quest in (QuestConfiguration[])[hall, elder]) Scene.Find<QuestSystem>()!.EnableQuest(quest);
        GoTo(0);
        Assert.Equal(QuestState.Ended, hall.State);
        Assert.True(Until(() =>
        {
            GoTo(PracticeValues.Elder);
            Use();
            return elder.State == QuestState.Ended;
        }, 10));
    }

    [Fact]
    public void The_older_menu_leads_to_the_new_one()
    {
        Scene.Find<SceneMaster>()!.SwitchScene(SceneNames.Catalog.numbered.IndexOf(SceneNames.Menu));
        Arrive(SceneNames.Menu);
    }

    [Fact]
    public void The_older_menu_can_skip_the_field()
    {
        _game.Click(Scene.FindAll<Button>().Single(static button => OpenPage.TextOf(button) == "To the village"));
        Arrive(SceneNames.Level);
        Assert.NotEmpty(Scene.FindAll<Building>());
        Scene.Find<ReturnToMetaModule>()!.Leave(SceneNames.Menu);
        Arrive(SceneNames.Menu);
    }

    [Fact]
    public void A_wall_can_be_upgraded_and_free_ground_built_on()
    {
        _game.GoTo(SceneNames.Practice);
        Arrive(SceneNames.Practice);
        Hero.IsImmortal = true;
        var wall = Place<Barricade>();
        Build(wall);
        // Kept for comparison: CurrentBase refers to a new object once a pig has finished the
        // upgrade.
        var simple = wall.CurrentBase;
        Enlarge(simple);
        SendAt(wall, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(() => wall.CurrentBase != simple, 40));
        Assert.True(wall.CheckIfActive() && wall.CurrentBase.MaxHealth > simple.MaxHealth);

        // Behind the right wall there is room for one more house.
        Assert.Null(Scene.Find<BuildingPlace>());
        Build(Scene.FindAll<BuildPlace>().Last(static place => place.CurrentBase is Barricade));
        Assert.True(Until(() => Scene.Find<BuildingPlace>() is not null, 5));
        var ground = Scene.Find<BuildingPlace>()!;
        GoTo(ground.Position.X);
        Assert.True(Until(() => ground.panel.Active, 5));
        // An open dialogue would take the F key meant for the selected button.
        Assert.True(Until(() => Scene.Find<MajorDialogueBox>() is not { DialogueAppearer.panelOpened: true }, 20));
        ground.panel.GetAllBelow<Button>()[0].Select();
        PressUse();
        var house = Scene.Find<LaboratoryBuildZone>()!;
        var price = house.Require<BuildInteractionZone>().buyFunc!;
        Assert.False(house.Require<BuildInteractionZone>().Interact(Scene.FindAll<WoodCutterObject>()[0]));
        Assert.True(Until(() => { Use(); return price.bought; }, 10));
        SendAt(house, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(() => house.progress >= 100, 40));
        Assert.Contains(house.Object.GetAllBelow<Rig>(), static rig => rig.Figure == "buildings/laboratory-1");

        // A pig sent to the finished house leaves the scene's list of woodcutters, so the count
        // must fall.
        var pupils = Scene.FindAll<WoodCutterObject>();
        SendAt(house, pupils[0]);
        Assert.True(Until(() => Scene.FindAll<WoodCutterObject>().Count < pupils.Count, 20));
    }

    [Fact]
    public void A_better_hall_takes_over_its_pigs_and_a_better_tower_starts_empty()
    {
        _game.GoTo(SceneNames.Practice);
        Arrive(SceneNames.Practice);
        Hero.IsImmortal = true;
        var (pigs, hall) = (Scene.Find<GameManager>()!.Pigs.RecruitCount, Scene.Find<TownHall>()!);
        var archer = Scene.FindAll<ArcherObject>()[0];
        // Measured before the archer mounts the hall, where the model shrinks to three quarters.
        var size = archer._modelTransform!.LocalScale.Y;
        SendAt(hall, archer);
        Assert.True(Until(() => archer.OnBase, 20));
        Assert.Equal(0.75f * size, archer._modelTransform.LocalScale.Y, 0.01f);
        var count = pigs.Count;
        Enlarge(hall);
        // During the upgrade the archer is switched off but still counted as a recruit.
        Assert.Equal((false, count), (archer.Object.Active, pigs.Count));
        SendAt(hall, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(() => Scene.Find<TownHall>() is { level: 1 }, 40));
        var better = Scene.Find<TownHall>()!;
        Assert.Equal((true, true, count), (archer.Object.Active, archer.OnBase, pigs.Count));
        Assert.Contains(better.equipPoint, place => place.Position == archer.Position);

        var tower = Place<Tower>();
        Build(tower);
        var guard = Scene.FindAll<ArcherObject>()[1];
        SendAt(tower, guard);
        Assert.True(Until(() => guard.OnBase, 20));
        Enlarge(tower.CurrentBase);
        // Unlike the hall, the tower sends its guard down and takes nobody until the new level is
        // built.
        Assert.False(guard.OnBase || tower.CurrentBase.CanEquipRecruits);
        SendAt(tower, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(() => tower.CurrentBase is Tower { level: 1, CanEquipRecruits: true }, 40));
    }

    [Fact]
    public void A_worker_raises_dust_at_each_heap_and_opens_the_stall()
    {
        _game.GoTo(SceneNames.Practice);
        Arrive(SceneNames.Practice);
        var worker = Scene.FindAll<WorkerObject>()[0];
        // An enabled dust renderer is the sign that the worker has started at a heap.
        var dust = worker.Object.GetBelow<SpriteAnimator>()!.Require<SpriteRenderer>();
        foreach (var heap in Scene.FindAll<FarmResources>())
        {
            SendAt(heap, worker);
            Assert.True(Until(() => dust.Enabled, 15), heap.Object.Name);
            Run(0.5f);
        }
        var stall = Scene.Find<ArcheryEquipInteractionZone>()!;
        SendAt(stall, worker);
        Assert.True(Until(() => stall.workBase.Active, 15));
    }

    /// <summary>
    /// Holds F for a whole second at the structure, instead of the short press of PressUse, until a
    /// BuildZone appears below it. The upgrade is then only begun: a test must still send a pig to
    /// finish it.
    /// </summary>
    void Enlarge(Base structure)
    {
        GoTo(structure.Position.X);
        Assert.True(Until(() =>
        {
            _game.World.Input.Press(Key.F);
            Run(1);
            _game.World.Input.Release(Key.F);
            return structure.Object.GetBelow<BuildZone>() is not null;
        }, 20));
    }

    /// <summary>
    /// Takes an enemy out of the pool by its kind and sets it at X -16, with its own YOffset as
    /// height.
    /// </summary>
    Enemy Wake(string kind)
    {
        var enemy = Scene.Find<ObjectPool>()!.GetPooledObject(kind)!;
        enemy.Position = new(-16, enemy.Movement.YOffset, 0);
        return enemy;
    }

    /// <summary>
    /// Steps whole frames, so the time is rounded up: any positive length gives at least one frame.
    /// </summary>
    void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= TestLevel.Frame) _game.StepPatiently();
    }

    BuildPlace Place<T>() where T : Base => Scene.FindAll<BuildPlace>().First(static place => place.CurrentBase is T);

    /// <summary>
    /// The names of quests carry a prefix: guard stands for practice guard.
    /// </summary>
    bool IsAsked(string quest) => Scene.Find<QuestSystem>()!.ActiveQuests.Any(active => active.Name == $"practice {quest}");

    /// <summary>Pays for a structure and sends a pig to build it.</summary>
    void Build(BuildPlace place)
    {
        // Repeated, because the key only turns the page while the elder speaks.
        Assert.True(Until(() =>
        {
            GoTo(place.Position.X);
            Use();
            return place.CurrentBaseBuildZone is not null;
        }, 20));
        SendAt(place, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(place.CheckIfActive, 40));
    }

    /// <summary>
    /// The pig is put on the hero's own spot first, then joins the back of the squad and gets the
    /// order there. The short runs between let the game take in each step before the next one
    /// relies on it.
    /// </summary>
    void SendAt(Component place, UnitObject pig)
    {
        GoTo(place.Position.X);
        pig.Movement.Position = Hero.movement.Position;
        Run(0.2f);
        var squad = Scene.Find<RecruitmentSystem>()!;
        squad.TryAddToBack(pig);
        Run(0.5f);
        squad.GiveOrder();
        Run(0.5f);
    }

    void GoTo(float x)
    {
        Hero.movement.Position = Hero.Position with { X = x };
        Run(0.3f);
    }

    /// <summary>An open dialogue receives the key first.</summary>
    void Use()
    {
        // At most nine pages are turned, so a dialogue that stays open cannot hang the test. The
        // last press is the one meant for the thing at the hero's place.
        for (var pages = 9; pages > 0 && Scene.Find<MajorDialogueBox>() is { DialogueAppearer.panelOpened: true }; pages--) PressUse();
        PressUse();
    }

    void PressUse()
    {
        _game.World.Input.Press(Key.F);
        Run(0.05f);
        _game.World.Input.Release(Key.F);
        Run(0.5f);
    }

    void Press<T>() where T : UIButton
    {
        Scene.Find<T>()!.Require<Button>().onClick.Invoke();
        Run(0.3f);
    }

    /// <summary>
    /// Waits up to 30 for the named scene to be the only open one with the loader idle. The name is
    /// also the failure message.
    /// </summary>
    void Arrive(string scene)
    {
        Assert.True(
            Until(
                () => _game.World.Scenes.Open is [var only] && only.Name == scene && !_game.World.Scenes.Find<SceneLoaderService>()!.sceneIsLoading,
                30),
            scene);
        Run(0.5f);
    }

    /// <summary>Continues all dialogues and tutorials that appear during the wait.</summary>
    bool Until(Func<bool> isSo, float seconds)
    {
        // Each pass costs 0.6 of the limit, so 20 allows 34 checks before the final one below.
        // Time that the condition itself runs is not counted. After success the condition is
        // evaluated again, so one that acts, such as by calling Use, must stay true when repeated.
        for (var left = seconds; left > 0 && !isSo(); left -= 0.6f)
        {
            var key = Scene.Find<TutorialVideoController>() is { ShowingTutorial: true } ? Key.Enter : Key.Right;
            _game.World.Input.Press(key);
            Run(0.1f);
            _game.World.Input.Release(key);
            Run(0.5f);
        }
        return isSo();
    }
}
