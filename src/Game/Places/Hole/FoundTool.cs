namespace Fenholt.Places;

/// <summary>Lies on the ground until the hero touches it. Then it is his.</summary>
public sealed class FoundTool : Component
{
    public ItemFunction[] functions = [];
    public readonly SceneEvent onFound = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGet<PlayerChangeHandler>(out var hero)) return;
        hero.DoChange(functions);
        onFound.Invoke();
        Transform.Parent!.Object.Destroy();
    }
}
