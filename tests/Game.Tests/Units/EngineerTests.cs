/*
 * Tests the engineer at a crypt and at a building site. Take creates him beside the hero and calls
 * him into the squad, so that a press of S can then send him to work.
 */
namespace Fenholt.Tests;

public class EngineerTests
{
    [Fact]
    public void Opens_a_crypt_with_three_blows()
    {
        using var field = Village.InPeace();
        var crypt = Put(field, Templates.Crypt, -56).Require<Crypt>();
        var engineer = Take(field, -60);
        field.Press(Key.S);
        Assert.True(field.RunUntil(() => !engineer.HasWorkZone, limit: 8));
        // The opened crypt no longer blocks the way and offers no zone for further work.
        Assert.False(crypt.Get<Collider>()!.IsPresent);
        Assert.Null(crypt.Object.GetBelow<CryptInteractionZone>());
    }

    [Fact]
    public void Moves_around_the_site_while_it_builds()
    {
        using var field = Village.InPeace();
        var tower = field.Town["tower-right-1"];
        tower.StartUpgrade();
        var engineer = Take(field, 17);
        field.Press(Key.S);
        field.Run(3);
        var site = tower.upgradesModule.buildZone!;
        var (place, power) = (engineer.Position.X, site.buildPower);
        Assert.Equal(1.5f, power);
        Assert.True(field.RunUntil(() => MathF.Abs(engineer.Position.X - place) > 0.9f, limit: 12));
        // Changing his place on the site must not add his building power a second time or drop it.
        Assert.Equal(power, site.buildPower);
        field.Press(Key.W);
        field.Press(Key.W);
        // Calling him away has to take back his whole contribution of 1.5.
        Assert.Equal((0, 0), (site.buildPower, site.RecruitsOnSpot));
    }

    static SceneObject Put(Village field, Template template, float x) =>
        field.World.Scenes.Active.Container.Create(template, new Vector3(x, -4, 0));

    static UnitObject Take(Village field, float x)
    {
        field.GoTo(x);
        var engineer = Put(field, Trades.Of(DataStrings.Units.Engineer).Pig, x).Require<UnitObject>();
        field.Press(Key.W);
        field.Run(1);
        Assert.True(engineer.Occupied);
        return engineer;
    }
}
