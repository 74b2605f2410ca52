/*
 * Limits a scripted player to what the camera shows, out of the parts that LevelParts keeps. Look
 * has to run before Foes, Pigs, Buildings or Sees are used: it takes the camera's area, fills Foes
 * anew and updates the memory of pigs and buildings. Foes follow the present view, while pigs and
 * buildings keep their last seen values after leaving it. A new scene empties that memory.
 */
namespace Fenholt.Players;

/// <summary>What the screen shows now, and what it has shown in this level.</summary>
public sealed class Eyes(PlayedGame game, LevelParts level)
{
    const float Shows = 0.2f;

    readonly Dictionary<UnitObject, float> _pigs = [];
    readonly Dictionary<Building, SeenBuilding> _buildings = [];
    Scene? _scene;
    Rect _view;

    /// <summary>Living enemies on the screen.</summary>
    public List<Enemy> Foes { get; } = [];

    /// <summary>The place where each pig was last seen.</summary>
    public IReadOnlyDictionary<UnitObject, float> Pigs => _pigs;
    /// <summary>
    /// An entry stays as it was when the building was last in view, so its state and health may be
    /// out of date.
    /// </summary>
    public IReadOnlyDictionary<Building, SeenBuilding> Buildings => _buildings;

    /// <summary>The sign of a coming wave shows on that side.</summary>
    public bool IsWarned(int side) => side < 0
        ? Blinks(level.Signs?.left) || Blinks(level.BigWaves?.leftWaveAlert)
        : Blinks(level.Signs?.right) || Blinks(level.BigWaves?.rightWaveAlert);

    public bool Sees(Component something) =>
        something.Position is var at && at.X > _view.Min.X && at.X < _view.Max.X && at.Y > _view.Min.Y - 1 && at.Y < _view.Max.Y + 1;

    public void Look()
    {
        // Without a camera the last view and memory stay, and a change of scene is noticed by a
        // later look.
        if (game.World.Drawing.Camera is not { } camera) return;
        _view = camera.AreaAt(0);
        if (_scene != game.Scene)
        {
            _scene = game.Scene;
            _pigs.Clear();
            _buildings.Clear();
        }
        Foes.Clear();
        foreach (var enemy in level.Enemies)
            if (enemy.Health > 0 && enemy.IsActiveAndEnabled && Sees(enemy)) Foes.Add(enemy);
        foreach (var pig in level.Pigs)
            if (Sees(pig)) _pigs[pig] = pig.Position.X;
        // Dead pigs are forgotten even out of view. A Dictionary allows removing during this loop,
        // but not adding.
        foreach (var pig in _pigs.Keys)
            if (!pig.Alive() || pig.Health <= 0 || !pig.Object.ActiveInHierarchy) _pigs.Remove(pig);
        foreach (var building in level.Buildings)
            if (building.Object.ActiveInHierarchy && Sees(building))
                _buildings[building] = new(building.state, building.level, building.integrity.hpPercent, HasHands(building));
    }

    static bool HasHands(Building building) =>
        building.upgradesModule.buildZone is { buildPower: > 0 } ||
        building.state == Building.State.Repearing && building.Object.GetBelow<BaseRepairZone>() is { RecruitsOnSpot: > 0 };

    /// <summary>
    /// A missing sign or image counts as not blinking.
    /// </summary>
    static bool Blinks(BigWaveAlertView? sign) => sign?.Object.Get<Image>() is { Color.A: > Shows };
}

/// <param name="HasHands">Pigs build or repair it.</param>
public readonly record struct SeenBuilding(Building.State State, int Level, float Health, bool HasHands)
{
    public bool IsSite => State is Building.State.InConstruction or Building.State.InReconstruction;
}
