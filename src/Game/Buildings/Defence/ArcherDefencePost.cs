/*
 * Places recruits on the shooting points of a building's current level and takes them down when
 * the building no longer stands. Init subscribes to the building, whose events set the level and
 * the permission to equip; Equip then fills a free point. To leave, a unit is told BelongTo(null),
 * and LetGo removes it from _recruits and, if it lives, has ComeDown reverse what Equip did. Free
 * places depend on the permission, the capacity and _recruits, so CheckForCanEquip has to run
 * after a change to any of them.
 */
namespace Fenholt.Buildings;

/// <summary>The places on a building from which archers and crossbowmen shoot, with the weapons that it gives them.</summary>
public sealed class ArcherDefencePost : Component, IPost
{
    const float MostStepsAside = 2.5f;
    const float CrossbowmanSize = 0.9f;
    const float UsualSize = 0.87f;

    static readonly ConversationLine[] s_finished = [new(Phrase.Of("alert.archers-wait"))];

    /// <summary>One entry for each level of the building.</summary>
    public ArchersSlots[] slotsForDifferentLevels = [];
    public bool unitsDieOnBuildingDestroy;

    /// <summary>Shows shooters on the building smaller.</summary>
    public bool changeSizeUponEquip;

    readonly List<UnitObject> _recruits = [];
    int _placesCapacity;
    int _level = -1;
    GameManager _gameManager = null!;
    /// <summary>
    /// Starts as true, so nobody can be equipped until the building reports a state in which it
    /// stands.
    /// </summary>
    bool _prohibitToEquip = true;

    /// <summary>Archers came down for a construction. They stay down until the player sends them up again.</summary>
    bool _hasLostArchers;

    public event Action? onRecruitEquipped;

    public bool CanEquipRecruits { get; set; }
    public Building parentBuilding { get; private set; } = null!;
    public int FreePlaces => _prohibitToEquip ? 0 : Math.Max(_placesCapacity - _recruits.Count, 0);
    internal IReadOnlyList<UnitObject> shooters => _recruits;
    public bool hasShooters => _recruits.Count > 0;

    [Inject]
    public void Construct(GameManager gameManager) => _gameManager = gameManager;

    /// <summary>
    /// Must run once, before Equip: a second call would add both listeners again.
    /// </summary>
    public void Init(Building parentBuilding)
    {
        this.parentBuilding = parentBuilding;
        Setlevel(parentBuilding.level - 1);
        parentBuilding.onLevelChanged.AddListener(Setlevel);
        parentBuilding.onStateChanged.AddListener(OnBuildingStateChanged);
    }

    /// <summary>The shooter uses the building's attack values instead of its own.</summary>
    public void Equip(UnitObject recruit, RangedAttack rangedAttack)
    {
        if (_prohibitToEquip || _recruits.Contains(recruit) || FreeSlot() is not { } slot) return;
        recruit.BelongTo(this);
        recruit.ClearWorkZone();
        recruit.ClearDestination();
        Halt(recruit);
        recruit.Movement.RotateAgainst(_gameManager.TownHallDefLine.Position);
        if (recruit.Sorting is { } sorting) (sorting.Layer, sorting.Order) = (SortingLayer.Ground, 0);
        recruit.Movement.Enabled = false;
        slotsForDifferentLevels[_level].PlaceRecruitAtSlot(recruit, slot);
        tryChangeSize(recruit, GetSizeMultiplierFor(recruit));

        _recruits.Add(recruit);
        // Counted after the Add, so the first shooter gets position 1.
        SetRecruitAttachmentData(recruit, _recruits.Count);
        recruit.onHighBaseEquip.Invoke();
        TimedLight.KindleBelow(parentBuilding.Object);
        if (parentBuilding.upgradesModule.GetCurrentUpgradeRequirements()?.GetAttackParams() is { } arms) rangedAttack.SetAttack(arms);
        onRecruitEquipped?.Invoke();
        CheckForCanEquip();
    }

    /// <summary>Sends the last shooter down.</summary>
    public void UnequipShooterFromDefencePost()
    {
        if (_recruits.Count == 0) return;
        var last = _recruits[^1];
        last.BelongTo(null);
        // Set after the release, because ComeDown clears the destination.
        last.SetDestination(Position + new Vector3(World.Random.Range(-MostStepsAside, MostStepsAside), 0, 0));
    }

    public void LetGo(UnitObject pig)
    {
        _recruits.Remove(pig);
        CheckForCanEquip();
        // A dead shooter has already fallen.
        if (pig.Health > 0) ComeDown(pig);
    }

    public float GetSizeMultiplierFor(UnitObject target) => target is CrossBowMan ? CrossbowmanSize : UsualSize;

    /// <summary>
    /// Takes a zero-based index: building level 1 arrives from Init as 0. Level 0 arrives as -1 and
    /// leaves the capacity at its initial 0, so FreeSlot returns null before it would use -1 as an
    /// index.
    /// </summary>
    public void Setlevel(int level)
    {
        _level = level;
        if (level < 0) return;
        _placesCapacity = slotsForDifferentLevels[level].capacity;
        CheckForCanEquip();
    }

    public void OnBuildingStateChanged(Building.State state)
    {
        _prohibitToEquip = !state.Stands();
        CheckForCanEquip();
        // Must come before the release below, which empties _recruits. The |= keeps the memory if
        // another state without standing follows when no shooters are left.
        if (_prohibitToEquip) _hasLostArchers |= hasShooters;
        else if (_hasLostArchers)
        {
            _hasLostArchers = false;
            Object.Scene!.Find<AlertsQueueHolder>()?.QueueAlert(s_finished);
        }
        if (state == Building.State.Destroyed) ParentBuildingWasDestroyed();
        else if (_prohibitToEquip) UnEquipAll();
    }

    public void UnEquipAll()
    {
        // Runs over a copy, because LetGo shortens _recruits, and a list must not change while it
        // is enumerated.
        foreach (var unit in _recruits.ToArray()) unit.BelongTo(null);
    }

    public void UnEquipAllAndRetreat()
    {
        // Noted first, since _recruits no longer tells who was up after UnEquipAll. Retreat comes
        // last, because ComeDown halts the unit and clears its destination.
        UnitObject[] released = [.. _recruits];
        UnEquipAll();
        foreach (var unit in released) unit.Retreat();
    }

    public void ParentBuildingWasDestroyed()
    {
        if (!unitsDieOnBuildingDestroy) UnEquipAllAndRetreat();
        else
            foreach (var unit in _recruits.ToArray()) unit.Die();
    }

    public void SetRecruitAttachmentData(UnitObject recruit, int pos)
    {
        if (recruit.stateData?.group_attachment is not { } attachment) return;
        attachment.position = pos;
        attachment.attachment_type = DataStrings.Units.Group.AttachmentTypes.archerDefendPost;
        attachment.attach_target_id = parentBuilding.buildingID;
    }

    public void tryChangeSize(UnitObject target, float scaling)
    {
        if (changeSizeUponEquip) target.MultiplyModelSize(scaling);
    }

    public void CheckForCanEquip() => CanEquipRecruits = FreePlaces > 0;

    void ComeDown(UnitObject recruit)
    {
        Halt(recruit);
        recruit.Movement.Enabled = true;
        recruit.Position = Position;
        recruit.ClearDestination();
        recruit.Movement.SetDefaultZ();
        // Undoes the scaling of Equip: 0.87 times 1 / 0.87 is 1 again. This needs
        // changeSizeUponEquip to keep its value while shooters are up.
        tryChangeSize(recruit, 1 / GetSizeMultiplierFor(recruit));
        recruit.AttackType?.SetAttackToDefault();
        recruit.Sorting?.Layer = SortingLayer.Units;
        recruit.DefaultVisibility();
        recruit.stateData?.group_attachment.Remove();
    }

    /// <summary>
    /// Drops the listeners of an earlier walk first, so that the stop or a later arrival can't set
    /// them off.
    /// </summary>
    static void Halt(UnitObject recruit)
    {
        recruit.Movement.OnReachedDestination.RemoveAllListeners();
        recruit.Movement.SetDirection(MovementDirection.Stand);
        recruit.Movement.Stop();
    }

    /// <summary>Looks for a free place by position, because places become free in any order.</summary>
    int? FreeSlot()
    {
        if (_recruits.Count >= _placesCapacity) return null;
        // A point is free if no recruit has exactly its position, which PlaceRecruitAtSlot has
        // assigned. If point 1 of 0, 1 and 2 is vacated, this finds 1, whereas the count of 2
        // would name an occupied point.
        var slot = Array.FindIndex(
            slotsForDifferentLevels[_level].equipPoint, point => !_recruits.Exists(recruit => recruit.Position == point.Position));
        return slot >= 0 ? slot : null;
    }

    public sealed class ArchersSlots
    {
        public Transform[] equipPoint = [];

        public int capacity => equipPoint.Length;

        public void PlaceRecruitAtSlot(UnitObject recruit, int slotID) => recruit.Position = equipPoint[slotID].Position;
    }
}
