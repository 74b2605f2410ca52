using Fenholt.Level;

namespace Fenholt.Buildings;

/// <summary>A structure of the settlement that is built, damaged, repaired and rebuilt.</summary>
public class Building : BaseEntity
{
    /// <summary>Saved by name: never rename one.</summary>
    public enum State { Idle, Repearing, InReconstruction, InConstruction, NotConstructed, Destroyed }

    public string buildingTypeID = "";
    public string buildingID = "";

    public State state { get; internal set; }

    public virtual void ReconstructDestroyedBuildingUnsafe()
    {
    }
}
