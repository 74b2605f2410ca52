/*
 * Keeps a list of the colliders inside its trigger, which the enter and exit handlers maintain.
 * Disabling passes each remaining entry to the exit handler, so none is left behind. A repeating
 * check, started on creation, logs forbidden states.
 */
namespace Fenholt.Practice;

/// <summary>Lists the colliders in its only trigger, reports their exits when it is disabled, and checks its own set-up.</summary>
public class ReliableTrigger : Component
{
    const float ErrorCheckRefreshRate = 2;

    public bool IsDebugMode = true;

    readonly List<Collider> _enteredTriggers = [];
    List<Collider> _myColliders = [];

    public int TriggerEnteredCount => _enteredTriggers.Count;

    protected override void OnCreated()
    {
        // Collected once, so colliders that are added later are not checked.
        _myColliders = Object.GetAllBelow<Collider>(includeInactive: true);
        if (_myColliders.Count(static collider => collider.IsTrigger) > 1)
            Log.Error("It's not allowed to have more than 1 trigger collider on a ReliableTrigger. " + GetFullPathName(Transform));
        Repeat(0, ErrorCheckRefreshRate, CheckSetUp);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        _enteredTriggers.Add(other);
        if (IsDebugMode) Log.Info($"Entered: {TriggerEnteredCount}. Collider: {other.Object.Name}");
    }

    protected override void OnTriggerExit(Collider other)
    {
        // Ignores a collider that is not listed, such as one whose exit OnDisabled has already
        // reported.
        if (!_enteredTriggers.Remove(other)) return;
        if (IsDebugMode) Log.Info($"Exit: {TriggerEnteredCount}. Collider: {other.Object.Name}");
    }

    protected override void OnDisabled()
    {
        // Goes backwards because each call removes an entry; going forwards, the rest would shift
        // and some be skipped.
        for (var i = _enteredTriggers.Count - 1; i >= 0; i--) OnTriggerExit(_enteredTriggers[i]);
    }

    /// <summary>
    /// Puts the root first: a Door in a Gate gives Gate\Door.
    /// </summary>
    public static string GetFullPathName(Transform transform) =>
        transform.Parent is { } parent ? $"{GetFullPathName(parent)}\\{transform.Object.Name}" : transform.Object.Name;

    void CheckSetUp()
    {
        // Switching off the whole object is allowed, so it is not reported.
        if (!Object.ActiveInHierarchy) return;
        if (!Enabled)
            Log.Error(
                $"It's not allowed to disable a ReliableTrigger component on: {GetFullPathName(Transform)}. Only its scene object may be disabled.");
        foreach (var collider in _myColliders)
            if (collider.IsTrigger && !collider.Enabled)
                Log.Error("It's not allowed to disable a trigger on a ReliableTrigger: " + GetFullPathName(collider.Transform));
    }
}
