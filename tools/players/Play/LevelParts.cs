namespace Fenholt.Players;

/// <summary>Keeps the parts of a level that scripted players read all the time. Searching the scene for them takes as long as the game itself.</summary>
public sealed class LevelParts(PlayedGame game)
{
    const double LooksEvery = 0.2;

    double _lookAgainAt;

    public Scene? Scene { get; private set; }
    public Player Hero { get; private set; } = null!;
    public GameManager Settlement { get; private set; } = null!;
    public DayNightCycle Day { get; private set; } = null!;
    public LevelProgressStateHandler Outcome { get; private set; } = null!;
    public AttackSign? Signs { get; private set; }
    public BigWaveAlertController? BigWaves { get; private set; }
    public IReadOnlyList<Building> Buildings { get; private set; } = [];

    /// <summary>Enemies that are alive.</summary>
    public List<Enemy> Enemies { get; } = [];
    public List<UnitObject> Pigs { get; } = [];

    public void Look()
    {
        if (Scene != game.Scene) Begin(game.Scene);
        if (game.World.Time.Real < _lookAgainAt) return;
        _lookAgainAt = game.World.Time.Real + LooksEvery;
        Enemies.Clear();
        Pigs.Clear();
        foreach (var entity in Scene!.FindAll<BaseEntity>())
            if (entity is Enemy { Health: > 0 } enemy) Enemies.Add(enemy);
            else if (entity is UnitObject { Health: > 0 } pig) Pigs.Add(pig);
    }

    void Begin(Scene scene)
    {
        (Scene, _lookAgainAt) = (scene, 0);
        (Hero, Settlement, Day) = (scene.Find<Player>()!, scene.Find<GameManager>()!, scene.Find<DayNightCycle>()!);
        (Outcome, Signs, BigWaves) = (scene.Find<LevelProgressStateHandler>()!, scene.Find<AttackSign>(), scene.Find<BigWaveAlertController>());
        // Includes sites that are hidden until the player chooses their upgrade.
        Buildings = scene.FindAll<Building>(includeInactive: true);
    }
}
