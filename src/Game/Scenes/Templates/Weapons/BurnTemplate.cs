namespace Fenholt.Scenes;

/// <summary>The fire on a burning object. The visible flames belong to the object itself.</summary>
public static class BurnTemplate
{
    public static SceneObject Build() => Build(damage: 3);

    /// <summary>Fires from several flamethrowers do not add up, so a single one does high damage.</summary>
    public static SceneObject OfOil() => Build(damage: 12);

    static SceneObject Build(float damage)
    {
        var burn = new Burn { burnTime = 4, afterBurnTime = 0.5f, damageInMinutes = 0.5f, damage = damage };
        var (burning, after) = (new BurnState { stateID = "idle", burn = burn }, new AfterBurnState { stateID = "after", burn = burn });
        (burning.afterBurnState, after.burnState) = (after, burning);
        burn.fireLight = new PointLight { OuterRadius = 4, Intensity = 0.7f };
        return new SceneObject("Burn")
        {
            Components =
            {
                burn, burn.fireLight, burning, after, new SharedGlow { light = burn.fireLight, intensity = 0.7f }, new BurningSoundController { fire = burn },
                Pieces.Mind(burning, after),
            },
        };
    }
}
