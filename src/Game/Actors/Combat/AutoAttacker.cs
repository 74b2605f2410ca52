namespace Fenholt.Actors;

/// <summary>Attacks whatever comes into its trigger.</summary>
public sealed class AutoAttacker : Component
{
    public readonly SceneEvent AttackerMethod = [];

    protected override void OnTriggerEnter(Collider other) => AttackerMethod.Invoke();
}
