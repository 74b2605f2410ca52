namespace Fenholt.UI;

/// <summary>Marks the level's main canvas. It ends all pauses that the previous scene has left.</summary>
public sealed class MainCanvas : Component
{
    protected override void OnFirstRun() => World.Time.ReleaseSceneHolds();
}
