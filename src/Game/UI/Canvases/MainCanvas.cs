namespace Fenholt.UI;

/// <summary>Marks the level's main canvas. Whoever stopped the time before it is gone: the level begins in motion.</summary>
public sealed class MainCanvas : Component
{
    protected override void OnFirstRun() => World.Time.ReleaseSceneHolds();
}
