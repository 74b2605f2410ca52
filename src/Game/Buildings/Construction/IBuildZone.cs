namespace Fenholt.Buildings;

public delegate void onEndConstructionCallback();

/// <summary>A site that builders work on.</summary>
public interface IBuildZone
{
    /// <summary>Builders work while it is active, and within its box.</summary>
    Component zoneObject { get; }
    string buildingID { get; }

    /// <summary>The summed speed of all who work here.</summary>
    float buildPower { get; }
    bool available { get; }

    /// <summary>For sites that count blows instead of builders.</summary>
    void IncrementProgress(float step);

    /// <param name="onEndCallback">Runs once, when the construction ends with the worker still at it.</param>
    bool tryAttachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit? worker);
    void detachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit worker);
    void ShakeScaffolds(float interval, float time, float force, int vibrato);
}
