/*
 * Builds the fire object, which starts in its burning state: both states share one Burn, and the
 * Burn shares its light with the glow component.
 */
namespace Fenholt.Scenes;

/// <summary>The fire that comes to sit on whatever burns; the flames are the burning thing's own.</summary>
public static class BurnTemplate
{
    public static SceneObject Build()
    {
        var burn = new Burn { burnTime = 4, afterBurnTime = 0.5f, damageInMinutes = 0.5f, damage = 3 };
        // Both states must exist before they are linked, because each holds a reference to the
        // other.
        var (burning, after) = (new BurnState { stateID = "idle", burn = burn }, new AfterBurnState { stateID = "after", burn = burn });
        (burning.afterBurnState, after.burnState) = (after, burning);
        burn.fireLight = new PointLight { OuterRadius = 4, Intensity = 0.7f };
        return new SceneObject("Burn")
        {
            Components =
            {
                burn, burn.fireLight, burning, after, new SharedGlow { light = burn.fireLight, intensity = 0.7f }, new BurningSoundController { fire = burn },
                new StateManager { currentState = burning, allPossibleStates = [burning, after], skipFrames = { skipFramesCount = -1 } },
            },
        };
    }
}
