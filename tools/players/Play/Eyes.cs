namespace Fenholt.Players;

/// <summary>What a player sees, and what he remembers of what he has seen in this level.</summary>
public sealed class Eyes(PlayedGame game)
{
    const float Shows = 0.2f;

    readonly Dictionary<UnitObject, float> _pigs = [];
    readonly Dictionary<Building, SeenBuilding> _buildings = [];
    Scene? _scene;
    Rect _view;
    List<UnitObject> _allPigs = [];
    List<Building> _allBuildings = [];
    AttackSign? _signs;
    BigWaveAlertController? _bigWaves;

    /// <summary>On the screen, and alive.</summary>
    public List<Enemy> Foes { get; } = [];

    /// <summary>Where he has last seen them.</summary>
    public IReadOnlyDictionary<UnitObject, float> Pigs => _pigs;
    public IReadOnlyDictionary<Building, SeenBuilding> Buildings => _buildings;

    /// <summary>The sign of a coming wave blinks at that side.</summary>
    public bool IsWarned(int side) => _signs is not null && (Blinks(side < 0 ? _signs.left : _signs.right)
        || _bigWaves is not null && Blinks(side < 0 ? _bigWaves.leftWaveAlert : _bigWaves.rightWaveAlert));

    public bool Sees(Component something) =>
        something.Position.X > _view.Min.X && something.Position.X < _view.Max.X && something.Position.Y > _view.Min.Y - 1 && something.Position.Y < _view.Max.Y + 1;

    public void Look()
    {
        if (game.World.Drawing.Camera is not { } camera) return;
        _view = camera.AreaAt(0);
        if (_scene != game.Scene)
        {
            _scene = game.Scene;
            _pigs.Clear();
            _buildings.Clear();
            _allBuildings = _scene.FindAll<Building>();
            (_signs, _bigWaves) = (_scene.Find<AttackSign>(), _scene.Find<BigWaveAlertController>());
        }
        Foes.Clear();
        Foes.AddRange(_scene.FindAll<Enemy>().Where(foe => foe.health > 0 && Sees(foe)));
        _allPigs = _scene.FindAll<UnitObject>();
        foreach (var pig in _allPigs)
            if (Sees(pig)) _pigs[pig] = pig.Position.X;
        foreach (var gone in _pigs.Keys.Where(pig => !pig.Alive() || pig.Health <= 0 || Sees(pig) && !pig.IsActiveAndEnabled).ToArray()) _pigs.Remove(gone);
        foreach (var building in _allBuildings)
            if (building.Object.ActiveInHierarchy && Sees(building))
                _buildings[building] = new(building.state, building.level, building.integrity.hpPercent, HasHands(building));
    }

    static bool HasHands(Building building) =>
        building.upgradesModule.buildZone is { buildPower: > 0 } || building.Object.GetBelow<BaseRepairZone>() is { currentRecruits: > 0 };

    static bool Blinks(BigWaveAlertView? sign) => sign?.Object.Get<Image>() is { Color.A: > Shows };
}

/// <param name="HasHands">Somebody builds or mends there.</param>
public readonly record struct SeenBuilding(Building.State State, int Level, float Health, bool HasHands);
