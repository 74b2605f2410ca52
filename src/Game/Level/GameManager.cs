namespace Fenholt.Level;

/// <summary>The registry of a level: hero, town hall, buildings and defence lines.</summary>
public sealed partial class GameManager : Component
{
    public const float groundLevel = -4;

    /// <summary>Used for a side without defence lines. If null, the town hall's own line is used.</summary>
    public DefenceLine? leftTownHallDefLine;
    public DefenceLine? rightTownHallDefLine;

    readonly List<IViewChangable> _changables = [];
    UserDataAccessService? _data;

    public GameManager() => structures = new Structures(this);

    public event Action? OnBaseAdded;
    public event Action? OnBaseRemoved;
    public event Action? OnNextGameStateLevel;

    public Player Player { get; set; } = null!;
    public TownPigs Pigs { get; } = new();
    public Structures structures { get; }
    public TownHallModule? MainTownHall { get; private set; }
    public DefenceLine TownHallDefLine { get; set; } = null!;
    public List<DefenceLine> LeftDefenceLines { get; } = [];
    public List<DefenceLine> RightDefenceLines { get; } = [];

    /// <summary>Where the last wall of the older kind was started on each side, or zero.</summary>
    public Vector3 LastLeftBuildingBarricade { get; set; }
    public Vector3 LastRightBuildingBarricade { get; set; }

    /// <summary>The stage of the settlement, which is the level of its town hall.</summary>
    public int GameStateLevel => Math.Max(MainTownHall?.attachedToBuilding?.level ?? 1, 1);

    public DefenceLine LastLeftBase => GetLeftFurthestDefenceLine() ?? leftTownHallDefLine ?? TownHallDefLine;
    public DefenceLine LastRightBase => GetRightFurthestDefenceLine() ?? rightTownHallDefLine ?? TownHallDefLine;

    float TownHallX => MainTownHall.Alive() ? MainTownHall.Position.X : TownHallDefLine.Position.X;

    [Inject(Optional = true)]
    public void Construct(UserDataAccessService? data) => _data = data;

    protected override void OnCreated()
    {
        _changables.AddRange(Object.Scene!.FindAll<IViewChangable>(includeInactive: true));
        Pigs.Open(_data);
    }

    protected override void OnFirstRun() => SetGlobalOvervorldVolume(1);
    protected override void OnDestroyed() => Pigs.Close();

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
        Array.Find([.. LeftDefenceLines, .. RightDefenceLines, TownHallDefLine, leftTownHallDefLine, rightTownHallDefLine], line => line?.defenceLineID == id);

    /// <summary>True if the component is at least this far beyond the last line of either side.</summary>
    public bool IsOutside(Component entity, float by) =>
        entity.Position.X - LastLeftBase.Position.X <= -by || entity.Position.X - LastRightBase.Position.X >= by;

    /// <summary>Null if the side has no line. Never nearer than the line of the town hall.</summary>
    public DefenceLine? GetLeftFurthestDefenceLine() => Furthest(LeftDefenceLines, outwards: -1);
    public DefenceLine? GetRightFurthestDefenceLine() => Furthest(RightDefenceLines, outwards: 1);

    /// <summary>The newest line with buildings at the object's position or further out.</summary>
    public DefenceLine? GetLeftBaseRelativeTo(Transform transform) => WithBuildings(LeftDefenceLines, outwards: -1, transform.Position.X);
    public DefenceLine? GetRightBaseRelativeTo(Transform transform) => WithBuildings(RightDefenceLines, outwards: 1, transform.Position.X);

    /// <summary>The newest line with buildings beyond the object on its side of the town, or else the outermost line of that side.</summary>
    public DefenceLine LineOfSide(Transform transform) => transform.Position.X < TownHallX
        ? GetLeftBaseRelativeTo(transform) ?? LastLeftBase
        : GetRightBaseRelativeTo(transform) ?? LastRightBase;

    /// <summary>The line to which units at this position retreat.</summary>
    public DefenceLine? getRetreatDefenceLineFromPos(Vector3 position)
    {
        var (side, outwards) = position.X > TownHallX ? (RightDefenceLines, 1) : (LeftDefenceLines, -1);
        return side.FindLast(line => line.isActive && line.Position.X * outwards <= position.X * outwards);
    }

    public DefenceLine? getRetreatDefenceLineFrom(DefenceLine line) => getRetreatDefenceLineFromPos(line.Position);

    /// <summary>Called when the settlement has grown, so that other places offer more.</summary>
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

    DefenceLine? Furthest(List<DefenceLine> side, int outwards)
    {
        if (side.Count == 0) return null;
        var furthest = TownHallDefLine;
        foreach (var line in side)
            if (line.Position.X * outwards > furthest.Position.X * outwards)
                furthest = line;
        return furthest;
    }

    static DefenceLine? WithBuildings(List<DefenceLine> side, int outwards, float x) =>
        side.FindLast(line => line.Position.X * outwards >= x * outwards && line.BasesInLine.Count > 0);
}
