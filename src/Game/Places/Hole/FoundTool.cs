namespace Fenholt.Places;

/// <summary>Lies about until the hero comes by, who has it from then on.</summary>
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
