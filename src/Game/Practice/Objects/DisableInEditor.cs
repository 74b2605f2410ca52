namespace Fenholt.Practice;

/// <summary>Wakes what was switched off only to be out of a designer's way.</summary>
public sealed class DisableInEditor : Component
{
    public required SceneObject rootObject;

    protected override void OnFirstRun() => rootObject.SetActive(true);
}
