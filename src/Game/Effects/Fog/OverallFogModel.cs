/*
 * Starts and stops the particles of the fog views, and places the first view left of the last left
 * base and the second right of the last right one. The move runs as a task that is not awaited, so
 * the views still have their old positions when ChangePosition returns.
 */
namespace Fenholt.Effects;

public sealed class OverallFogModel(float offsetDistance, OverallFogView[] fogs, GameManager gameManager)
{
    readonly float _offsetDistance = MathF.Abs(offsetDistance);

    public void EnableFog()
    {
        foreach (var view in fogs) view.Play();
    }

    /// <summary>Existing particles live out their time.</summary>
    public void DisableFog()
    {
        foreach (var view in fogs) view.Stop();
    }

    /// <summary>Runs in the next frame, when the new building has its position.</summary>
    public void ChangePosition() => gameManager.World.Tasks.Forget(MoveBeyondTown());

    async Task MoveBeyondTown()
    {
        await gameManager.World.Tasks.NextFrame();
        // The game manager may have been destroyed during the awaited frame.
        if (!gameManager.Alive()) return;
        Move(fogs[0], gameManager.LastLeftBase.Position.X - _offsetDistance);
        Move(fogs[1], gameManager.LastRightBase.Position.X + _offsetDistance);
    }

    static void Move(OverallFogView view, float x) => view.Position = new(x, view.Position.Y, 0);
}
