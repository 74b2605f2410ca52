/*
 * Covers two demands that large crowds make on the engine: walking enemies must not allocate
 * memory, and a range sensor must drop an enemy the moment it vanishes. Both tests use pooled
 * enemies on a Battlefield.
 */
namespace Fenholt.Tests;

public class CrowdTests
{
    static readonly string[] s_kinds = ["zombie", "zombie_fast", "zombie_spider", "juggernaut"];

    [Fact]
    public void A_hundred_walking_enemies_allocate_no_memory()
    {
        using var field = new Battlefield();
        // Even indices go left and odd ones right, one unit further out each time: the first
        // stands at -200, the second at 201, the last at 299.
        for (var i = 0; i < 100; i++) field.Send(s_kinds[i % 4], (i % 2 == 0 ? -1 : 1) * (200 + i));
        // Lets one-time allocations happen before the measurement.
        field.Run(3);
        Assert.Equal(0, Garbage.Of(() => field.Run(3)));
    }

    [Theory]
    [InlineData("dies")]
    [InlineData("is switched off")]
    [InlineData("loses its collider")]
    [InlineData("is destroyed")]
    public void A_range_immediately_forgets_an_enemy_that(string vanishes)
    {
        using var field = new Battlefield();
        var range = new LightWeightSpotRange { layers = [CollisionLayers.Enemy] };
        field.World.Scenes.Active.Add(new SceneObject
        {
            Position = new(50, -4, 0),
            Layer = CollisionLayers.Sense,
            Components = { new BoxCollider { IsTrigger = true, Size = new(10, 4, 1) }, range },
        });
        var zombie = field.Send("zombie", 50);
        field.Run(0.1f);
        Assert.True(range.CollidedWithObstacle && range.Contains<Enemy>());

        if (vanishes == "dies") zombie.ReceiveDamage(10000, IDamageable.DamageType.Default);
        else if (vanishes == "is switched off") zombie.Object.SetActive(false);
        else if (vanishes == "loses its collider") zombie.Get<Collider>()!.Enabled = false;
        else zombie.Object.Destroy();
        // No frame runs after the enemy vanishes, so the range must have been updated within the
        // call itself.
        Assert.Equal((0, false), (range.spottedCount, range.CollidedWithObstacle));
    }
}
