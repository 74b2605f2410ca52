/*
 * Checks that a dying crossbowman hides the weapon on his body and drops a separate one, which
 * must come to rest at the road's height of -4.
 */
namespace Fenholt.Tests;

public class CrossbowmanTests
{
    [Fact]
    public void His_crossbow_falls_to_the_road_when_he_dies()
    {
        using var field = Village.InPeace();
        var shooter = field.Spawn(DataStrings.Units.CrossbowMan, -15);
        field.Run(0.5f);
        shooter.ReceiveDamage(10_000, DamageType.Crushing);
        var weapon = ((CrossBowMan)shooter).deathVariants[0].deathObject!.Transform;
        Assert.False(shooter.body!["tool-back"].Visible);
        field.Run(2);
        Assert.Equal((true, -4), (weapon.Object.Active, MathF.Round(weapon.Position.Y, 2)));
    }
}
