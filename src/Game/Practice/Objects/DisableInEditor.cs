namespace Fenholt.Practice;

/// <summary>Activates an object that is only inactive in the scene to be out of the designer's way.</summary>
public sealed class DisableInEditor : Component
{
    public required SceneObject rootObject;

    protected override void OnFirstRun() => rootObject.SetActive(true);
}
