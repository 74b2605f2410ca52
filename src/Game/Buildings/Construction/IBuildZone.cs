namespace Fenholt.Buildings;

public delegate void onEndConstructionCallback();

/// <summary>A site that builders work on.</summary>
public interface IBuildZone
{
    /// <summary>The component whose active state and box limit where builders work.</summary>
    Component zoneObject { get; }
    string buildingID { get; }

    /// <summary>The total speed of all builders.</summary>
    float buildPower { get; }
    bool available { get; }

    /// <summary>For sites that count the work done, and not the time of the builders.</summary>
    void IncrementProgress(float step);

    /// <param name="onEndCallback">Called once, if the construction ends while the worker is attached.</param>
    bool tryAttachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit? worker);
    void detachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit worker);
    void ShakeScaffolds(float interval, float time, float force, int vibrato);
}
