/*
 * Equip halts a recruit, places it on the next point and adds it to Recruits; LetGo takes it off
 * and makes it an ordinary moving unit again. The size of Recruits against PlacesCapacity decides
 * whether more are admitted. Derived structures extend these steps and rely on the list.
 */
namespace Fenholt.Practice;

/// <summary>A simple structure with places for archers and crossbowmen. The real village uses <see cref="ArcherDefencePost"/> instead.</summary>
public abstract class MannedBase : LevelledBase, IPost
{
    /// <summary>Filled in this order.</summary>
    public Transform[] equipPoint = [];

    DayNightCycle _dayCycle = null!;

    public override bool CanEquipRecruits { get; set; } = true;

    protected List<UnitObject> Recruits { get; } = [];

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    public override void Equip(UnitObject recruit)
    {
        // A refusal is silent, so Tower and TownHall compare the count before and after to see
        // whether the recruit was added.
        if (Recruits.Count >= PlacesCapacity || Recruits.Contains(recruit)) return;
        recruit.BelongTo(this);
        recruit.ClearWorkZone();
        Halt(recruit);
        recruit.Movement.RotateAgainst(gameManager.TownHallDefLine.Position);
        recruit.Movement.Enabled = false;
        // The count before adding is the index: the first recruit gets point 0, the second point
        // 1. There must be as many points as PlacesCapacity.
        recruit.Position = equipPoint[Recruits.Count].Position;
        // Draws the pig behind the parapet.
        recruit.Sorting?.Layer = SortingLayer.Ground;
        recruit.DecreaseVisibilityofUnit();
        Recruits.Add(recruit);
        recruit.onHighBaseEquip.Invoke();
        foreach (var lamp in Object.GetAllBelow<TimedLight>())
        {
            lamp.Enabled = true;
            if (_dayCycle.IsDark) lamp.EnableLight();
        }
        CheckForCanEquip();
    }

    public virtual void UnEquip()
    {
        // Loops over a copy, so that pigs can leave Recruits meanwhile.
        foreach (var recruit in Recruits.ToArray()) recruit.BelongTo(null);
    }

    public virtual void LetGo(UnitObject pig)
    {
        Recruits.Remove(pig);
        CheckForCanEquip();
        // A dead pig just gives up its place; the rest prepares a living one to walk again.
        if (pig.Health <= 0) return;
        pig.Movement.Enabled = true;
        Halt(pig);
        pig.ToDefault();
        pig.Position = Position;
        pig.Movement.SetDefaultZ();
        pig.Sorting?.Layer = SortingLayer.Units;
        pig.DefaultVisibility();
    }

    /// <summary>Closes its places and moves its drawing behind the new building site.</summary>
    public override void LevelUp()
    {
        base.LevelUp();
        // With a capacity of 0, CheckForCanEquip keeps the places closed even when a pig leaves
        // later.
        PlacesCapacity = 0;
        CanEquipRecruits = false;
        GoBehindConstruction();
    }

    public void CheckForCanEquip() => CanEquipRecruits = Recruits.Count < PlacesCapacity;

    /// <summary>The pigs on it die when it is destroyed.</summary>
    public override void Destroy()
    {
        foreach (var recruit in Recruits.ToArray()) recruit.Die();
        base.Destroy();
    }

    static void Halt(UnitObject recruit)
    {
        recruit.ClearDestination();
        recruit.Movement.OnReachedDestination.RemoveAllListeners();
        recruit.Movement.SetDirection(MovementDirection.Stand);
        recruit.Movement.Stop();
    }
}
