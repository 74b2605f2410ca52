/*
 * Puts a phrase on the shared building sign when the player enters one spot, and withdraws it when
 * the player leaves, an enemy enters the other spot or the component is disabled.
 */
namespace Fenholt.Buildings;

/// <summary>Shows what a place is used for that cannot be bought, on the same panel as for buildings.</summary>
public sealed class PurposeTeller : Component
{
    public required Phrase purpose;
    public required LightWeightSpotRange playerSpot, enemySpot;

    BuildingSign? _sign;

    protected override void OnFirstRun() => _sign = Object.Scene!.Find<BuildingSign>(includeInactive: true);

    protected override void OnEnabled()
    {
        playerSpot.OnEnter += Tell;
        playerSpot.OnExit += Stop;
        enemySpot.OnEnter += Stop;
    }

    protected override void OnDisabled()
    {
        playerSpot.OnEnter -= Tell;
        playerSpot.OnExit -= Stop;
        enemySpot.OnEnter -= Stop;
        // Unsubscribed, the component would miss the player's exit, so it gives up the panel here.
        Stop();
    }

    void Tell()
    {
        if (_sign is not { purposePanel: { } panel } || enemySpot.CollidedWithObstacle) return;
        _sign.purpose.Phrase = purpose;
        panel.Want(this, true);
    }

    void Stop() => _sign?.purposePanel?.Want(this, false);
}
