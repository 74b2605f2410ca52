/*
 * Runs the game from its menu into a village on a chosen day and hour, with helpers to build,
 * spawn, give orders and pass time. The constructor writes the tutorial state, the day and the
 * coins into the save before Enter opens the level. LeaveAndComeBack leaves by the map or by
 * ending the program and enters again, so a test can compare what was kept.
 */
namespace Fenholt.Tests;

/// <summary>A day in a village with some walls and coins. A test can leave it and return.</summary>
sealed class Stay : IDisposable
{
    readonly Computer _computer = new();

    public Stay(int day, float hour)
    {
        _computer.StartToMenu();
        new TutorialSaveManager(User.preferences).SaveCompleteStateByDay(day);
        User.PrepareSetTry("map-1", "set-1").BeginDay(day);
        User.resources.getResource(DataStrings.Resources.coins)!.value = 500;
        Enter();
        _computer.Game.GoToHour(hour);
        Run(1);
    }

    public UserDataAccessService User => _computer.User;
    public Scene Scene => _computer.World.Scenes.Active;
    public Player Hero => Scene.Find<Player>()!;

    /// <summary>
    /// Also finds inactive objects, such as closed windows. The result is null if there is none,
    /// despite the return type.
    /// </summary>
    public T Find<T>() where T : class => Scene.Find<T>(includeInactive: true)!;
    public Building Building(string id) => Scene.FindAll<Building>(includeInactive: true).Single(building => building.buildingID == id);

    /// <summary>Closes lessons, which would pause the game.</summary>
    public void Run(float seconds)
    {
        // Goes in steps of 0.1 s, so a lesson that opens on the way is closed before the next one.
        // The last step is not shortened: 0.25 s becomes 0.3 s.
        for (; seconds > 0; seconds -= 0.1f)
        {
            while (Find<TutorialVideoController>().ShowingTutorial) _computer.Game.Tap(Key.Enter);
            _computer.Game.Run(0.1f);
        }
    }

    public void GoTo(Component place) => Hero.movement.Position = Hero.Position with { X = place.Position.X };

    public void Press(Key key, float seconds = 0.3f)
    {
        _computer.Game.Tap(key);
        Run(seconds);
    }

    /// <summary>Completes a building at once.</summary>
    public T Build<T>(string id) where T : Building
    {
        var building = Building(id);
        building.StartUpgrade();
        // Finishes the upgrade just started, so no time has to pass for the work.
        building.upgradesModule.FinishBuilding();
        return (T)building;
    }

    public T Spawn<T>(string trade) where T : UnitObject => (T)Find<UnitsGlobalManager>().spawner.CreateAndSpawnUnit(trade, Hero.Position.X)!;

    /// <summary>Leads pigs to a place and orders them to do the work there.</summary>
    public void Send(Component place, params UnitObject[] pigs)
    {
        GoTo(place);
        foreach (var pig in pigs)
        {
            // The pigs are put next to the hero first, so they need not walk before they join him.
            pig.Movement.Position = pig.Position with { X = place.Position.X };
            Hero.recruitSystem.TryAddToBack(pig);
        }
        Run(0.5f);
        // One press for each pig in the troop, with some time after each.
        foreach (var _ in pigs) Press(Key.S);
    }

    public void LeaveAndComeBack(bool endsProgram, Action? meanwhile = null)
    {
        if (endsProgram)
        {
            _computer.Quit();
            _computer.StartToMenu();
        }
        else
        {
            Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
            _computer.RunUntil(() => _computer.Scene == SceneNames.Meta);
        }
        // Runs between leaving and entering, while no level is open, so the new one already finds
        // its changes.
        meanwhile?.Invoke();
        Enter();
    }

    public void Dispose() => _computer.Dispose();

    void Enter()
    {
        _computer.Game.GoTo(SceneNames.Level);
        // Set at each entry, because a newly loaded level has a new hero.
        Hero.IsImmortal = true;
    }
}
