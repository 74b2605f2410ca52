/*
 * Covers the spider enemies: one that explodes, one that spits, a mother that bears small ones,
 * and a cocoon that tears open. The tests place targets or the hero at chosen distances, wait for
 * the attack or birth, and read the noted blows or count the small spiders in the scene.
 */
namespace Fenholt.Tests;

public class SpiderTests
{
    [Fact]
    public void An_exploding_spider_hurts_everything_near_it_also_when_it_is_reused()
    {
        using var field = new Battlefield();
        var wall = field.Put(CollisionLayers.Structure, 0);
        var far = field.Put(CollisionLayers.Unit, -8);
        var blow = Battlefield.Numbers("explode_spider").combat_params.damage;
        Enemy? spider = null;
        // The second life uses the same instance, so anything left over from the first explosion
        // would show here.
        for (var life = 1; life <= 2; life++)
        {
            var zombie = field.Send("zombie", 1);
            var whole = zombie.Health;
            var again = field.Send("explode_spider", 12);
            Assert.True(spider is null || spider == again);
            spider = again;
            // The zombie can hit the wall too, so the wait is for a blow of exactly the spider's
            // damage.
            Assert.True(field.RunUntil(() => wall.Blows.Contains(blow), limit: 10), $"stands at {spider.Position}");
            // The explosion must reach the zombie as well, although it is an enemy itself. Half
            // the damage leaves room for a reduced effect.
            Assert.True(zombie.Health < whole - blow / 2);
            wall.Blows.Clear();
            Assert.True(field.RunUntil(() => !spider.Object.Active, limit: 5));
            // Clears the field, so that the next round starts with a new zombie at full health.
            zombie.ReceiveDamage(1000, DamageType.Default);
            field.Run(3);
        }
        Assert.Empty(far.Blows);
    }

    [Fact]
    public void A_wounded_spitter_shakes_its_head()
    {
        using var field = new Battlefield();
        var spider = field.Send("zombie_spider", 5);
        spider.ReceiveDamage(spider.Health / 2, DamageType.Natural);
        var animator = spider.Object.GetBelow<Animator>()!;
        // The shaking grows with the wounds: at half health the layer is partly blended in,
        // neither off nor at full weight.
        Assert.InRange(animator.GetLayerWeight(animator.LayerIndex("HeadShake")), 0.2f, 0.8f);
    }

    [Theory]
    [InlineData("dies")]
    [InlineData("loses its target")]
    public void An_exploding_spider_does_not_jump_if_it(string happens)
    {
        using var field = new Battlefield();
        var wall = field.Put(CollisionLayers.Structure, 10);
        var other = field.Put(CollisionLayers.Unit, 7);
        var spider = field.Send("explode_spider", 15);
        // One second brings the spider close enough to begin its attack, which is then
        // interrupted.
        field.Run(1);
        if (happens == "dies") spider.ReceiveDamage(1000, DamageType.Default);
        else wall.Object.Destroy();
        field.Run(0.5f);
        Assert.Empty(other.Blows);
        // A dead spider leaves the field within this time, while one that lost its target must
        // stay active.
        Assert.Equal(happens == "dies", field.RunUntil(() => !spider.Object.Active, limit: 1.5f));
    }

    [Fact]
    public void A_spider_mother_bites_and_gives_birth_to_spiders_that_bite()
    {
        using var field = new Battlefield();
        // Enough health to outlast the mother and her young, since the prey is needed to the end.
        var prey = field.Put(CollisionLayers.Unit, 0, health: 10000);
        var mother = field.Send("spider_mother", 12);
        Assert.Empty(Young());
        Assert.True(field.RunUntil(() => Young().Count > 0, limit: 16));
        Assert.Contains(Battlefield.Numbers("spider_mother").combat_params.damage, prey.Blows);
        Assert.Equal(3, Young().Count);

        mother.ReceiveDamage(1000, DamageType.Default);
        field.Run(1);
        // The mother has been dead for a second, so blows noted from here come from the three
        // small spiders. Five to seven in two seconds means about one per second for each.
        prey.Blows.Clear();
        field.Run(2);
        Assert.InRange(prey.Blows.Count, 5, 7);
        // Damage equal to their full health must be accepted by each of them.
        foreach (var spider in Young()) Assert.True(spider.ReceiveDamage(Battlefield.Numbers("mini_spider").max_hp, DamageType.Default));

        List<MiniSpiderObject> Young() => field.World.Scenes.Active.FindAll<MiniSpiderObject>().ToList();
    }

    [Fact]
    public void A_cocoon_releases_its_spiders_once_when_the_hero_comes_near()
    {
        using var field = new Battlefield(heroX: 30);
        var cocoon = field.World.Scenes.Active.Create(Templates.Cocoon, new Vector3(0, -4, 0)).GetBelow<SpiderCocoon>()!;
        field.Run(5);
        // With the hero 30 units away, the cocoon stays closed.
        Assert.Equal((false, 0), (cocoon.IsTorn, Young()));

        field.Hero.Position = new Vector3(4, -4, 0);
        field.Run(1);
        // The spiders come out between 1 and 1.5 seconds after the hero's arrival at 4 units, not
        // at once.
        Assert.Equal(0, Young());
        field.Run(0.5f);
        Assert.Equal((true, 5), (cocoon.IsTorn, Young()));
        // The young must also attack the hero who woke them.
        Assert.True(field.RunUntil(() => field.Hero.Health < field.Hero.MaxHealth, limit: 5));

        int Young() => field.World.Scenes.Active.FindAll<MiniSpiderObject>().Count;
    }
}
