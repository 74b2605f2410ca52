namespace Fenholt.Actors;

/// <summary>Raises an event when anything enters its trigger.</summary>
public sealed class AutoAttacker : Component
{
    public readonly SceneEvent AttackerMethod = [];

    protected override void OnTriggerEnter(Collider other) => AttackerMethod.Invoke();
}
