namespace Fenholt.Level;

/// <summary>The registry of a level: the hero, the town hall, the buildings and where the defended stretch ends.</summary>
public sealed partial class GameManager : Component
{
    public const float groundLevel = -4;

    public DefenceLine TownHallDefLine { get; set; } = null!;

    /// <summary>Where a side without any line is held; none: at the town hall's own line.</summary>
    public DefenceLine? leftTownHallDefLine;
    public DefenceLine? rightTownHallDefLine;
    public Player Player { get; set; } = null!;
    public CountStoreObject maxRecruitCount = new();

    readonly List<IViewChangable> _changables = [];
    SetTryProgressData? _setTry;
    int _fallenBefore;
    UnitsOnMapManageInstruments? _pigs;

    public GameManager() => structures = new Structures(this);

    public event Action? OnBaseAdded;
    public event Action? OnBaseRemoved;
    public event Action? OnNextGameStateLevel;

    /// <summary>With the place where it lies.</summary>
    public event Action<Vector3>? onPigFell;

    public Structures structures { get; }
    public List<DefenceLine> LeftDefenceLines { get; } = [];
    public List<DefenceLine> RightDefenceLines { get; } = [];

    /// <summary>Where a wall of the older family was last begun on each side; zero: nowhere.</summary>
    public Vector3 LastLeftBuildingBarricade { get; set; }
    public Vector3 LastRightBuildingBarricade { get; set; }

    public TownHallModule? MainTownHall { get; private set; }

    /// <summary>The settlement is as far as its town hall.</summary>
    public int GameStateLevel => Math.Max(MainTownHall?.attachedToBuilding?.level ?? 1, 1);

    /// <summary>On this day.</summary>
    public int FallenPigs { get; private set; }
    public int FallenPigsOfSet => _fallenBefore + FallenPigs;
    public CountStoreObject RecruitCount { get; } = new();

    /// <summary>No more pigs can live here. It counts those of the map, also when they are underground or away.</summary>
    public bool IsRecruitCapacityFull => (_pigs?.unitsCount ?? RecruitCount.Count) >= maxRecruitCount.Count;

    public DefenceLine LastLeftBase => GetLeftFurthestDefenceLine() ?? leftTownHallDefLine ?? TownHallDefLine;
    public DefenceLine LastRightBase => GetRightFurthestDefenceLine() ?? rightTownHallDefLine ?? TownHallDefLine;

    /// <summary>At least so far beyond the last line of either side.</summary>
    public bool IsOutside(Component somebody, float by) =>
        somebody.Position.X - LastLeftBase.Position.X <= -by || somebody.Position.X - LastRightBase.Position.X >= by;

    float TownHallX => MainTownHall.Alive() ? MainTownHall.Position.X : TownHallDefLine.Position.X;

    [Inject(Optional = true)]
    public void Construct(UserDataAccessService? data)
    {
        _pigs = data?.CurrentMap?.units;
        _setTry = data?.progress?.CurrentTry;
        FallenPigs = _setTry?.fallen_today ?? 0;
        _fallenBefore = (_setTry?.fallen_pigs ?? 0) - FallenPigs;
    }

    protected override void OnCreated()
    {
        _changables.AddRange(Object.Scene!.FindAll<IViewChangable>(includeInactive: true));
        maxRecruitCount.OverwriteValue(_pigs?.maxUnitsCount ?? 0);
        _pigs?.onMaxRecruitsCountChange += maxRecruitCount.OverwriteValue;
    }

    protected override void OnFirstRun() => SetGlobalOvervorldVolume(1);

    protected override void OnDestroyed()
    {
        _pigs?.onMaxRecruitsCountChange -= maxRecruitCount.OverwriteValue;
        RecruitCount.ChangeValue(-RecruitCount.Count);
    }

    public void CountFallenPig(Vector3 place)
    {
        FallenPigs++;
        _setTry?.fallen_today = FallenPigs;
        _setTry?.fallen_pigs = FallenPigsOfSet;
        onPigFell?.Invoke(place);
    }

    public void AttachTownHall(TownHallModule townHall) => MainTownHall = townHall;

    public void AddDefenceLine(DefenceLine line)
    {
        if (LeftDefenceLines.Contains(line) || RightDefenceLines.Contains(line))
            throw new InvalidOperationException(
                $"DefenceLine \"{line.defenceLineID}\" is already registered in GameManager but trying to register again");
        (line.Position.X < TownHallX ? LeftDefenceLines : RightDefenceLines).Add(line);
        OnBaseAdded?.Invoke();
    }

    public void RemoveDefenceLine(DefenceLine line)
    {
        if (LeftDefenceLines.Remove(line) || RightDefenceLines.Remove(line)) OnBaseRemoved?.Invoke();
    }

    public DefenceLine? fineDefenceLineByID(string id) =>
        LeftDefenceLines.Find(line => line.defenceLineID == id) ?? RightDefenceLines.Find(line => line.defenceLineID == id)
        ?? Array.Find([TownHallDefLine, leftTownHallDefLine, rightTownHallDefLine], line => line?.defenceLineID == id);

    /// <summary>None when the side has no line; the town hall's when its lines all stand on the other side of it.</summary>
    public DefenceLine? GetLeftFurthestDefenceLine()
    {
        if (LeftDefenceLines.Count == 0) return null;
        var furthest = TownHallDefLine;
        foreach (var line in LeftDefenceLines)
            if (line.Position.X < furthest.Position.X)
                furthest = line;
        return furthest;
    }

    public DefenceLine? GetRightFurthestDefenceLine()
    {
        if (RightDefenceLines.Count == 0) return null;
        var furthest = TownHallDefLine;
        foreach (var line in RightDefenceLines)
            if (line.Position.X > furthest.Position.X)
                furthest = line;
        return furthest;
    }

    /// <summary>The newest line with buildings that lies at the object or further out.</summary>
    public DefenceLine? GetLeftBaseRelativeTo(Transform transform)
    {
        var x = transform.Position.X;
        return LeftDefenceLines.FindLast(line => line.Position.X <= x && line.BasesInLine.Count > 0);
    }

    public DefenceLine? GetRightBaseRelativeTo(Transform transform)
    {
        var x = transform.Position.X;
        return RightDefenceLines.FindLast(line => line.Position.X >= x && line.BasesInLine.Count > 0);
    }

    /// <summary>Where units that stand here fall back to.</summary>
    public DefenceLine? getRetreatDefenceLineFromPos(Vector3 position) => position.X > TownHallX
        ? RightDefenceLines.FindLast(line => line.isActive && line.Position.X <= position.X)
        : LeftDefenceLines.FindLast(line => line.isActive && line.Position.X >= position.X);

    /// <summary>The outermost wall of the side on which somebody stands; without walls, the town hall's line.</summary>
    public DefenceLine LineOfSide(Transform transform) => transform.Position.X < TownHallX
        ? GetLeftBaseRelativeTo(transform) ?? LastLeftBase
        : GetRightBaseRelativeTo(transform) ?? LastRightBase;

    public DefenceLine? getRetreatDefenceLineFrom(DefenceLine line) => getRetreatDefenceLineFromPos(line.Position);

    /// <summary>The settlement has grown: places that wait for this offer more from now on.</summary>
    public void NextGameStateLevel() => OnNextGameStateLevel?.Invoke();

    public void SetGlobalOvervorldVolume(float volume)
    {
        World.Audio.SetVolume(SoundGroups.Overworld, volume);
        SetOvervorldDaySoundsVolume(volume);
    }

    public void SetOvervorldDaySoundsVolume(float volume) => World.Audio.SetVolume(SoundGroups.DaySounds, volume);

    public void OnPreview()
    {
        foreach (var changable in _changables) changable.OnPreview();
    }

    public void OnDev()
    {
        foreach (var changable in _changables) changable.OnDev();
    }
}
