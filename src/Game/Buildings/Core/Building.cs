using Fenholt.Level;

namespace Fenholt.Buildings;

/// <summary>A structure of the settlement that is built, damaged, repaired and rebuilt.</summary>
public class Building : BaseEntity
{
    /// <summary>Saved by name: never rename one.</summary>
    public enum State { Idle, Repearing, InReconstruction, InConstruction, NotConstructed, Destroyed }

    public readonly SceneEvent<State> onStateChanged = [];

    public string buildingTypeID = "";
    public string buildingID = "";

    public State state
    {
        get;
        internal set
        {
            field = value;
            onStateChanged.InvokeEach(value);
        }
    }

    public UpgradeModule upgradesModule { get; } = new();
    public Integrity integrity { get; } = new();

    public virtual void ReconstructDestroyedBuildingUnsafe()
    {
    }

    /// <summary>How whole the building is.</summary>
    public sealed class Integrity
    {
        /// <summary>The share of its health, and the change.</summary>
        public event Action<float, float>? onHealthChange;

        public float health { get; private set; } = 100;
        public float maxHp { get; private set; } = 100;
        public float hpPercent => health / maxHp;

        public bool doDamage(float value)
        {
            if (health <= 0) return false;
            health = MathF.Max(health - value, 0);
            onHealthChange?.Invoke(hpPercent, -value);
            return true;
        }
    }

    /// <summary>The building's construction site.</summary>
    public sealed class UpgradeModule
    {
        public void FinishBuilding()
        {
        }
    }
}
