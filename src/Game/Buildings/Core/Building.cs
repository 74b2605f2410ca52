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

    public virtual void ReconstructDestroyedBuildingUnsafe()
    {
    }

    /// <summary>The building's construction site.</summary>
    public sealed class UpgradeModule
    {
        public void FinishBuilding()
        {
        }
    }
}
