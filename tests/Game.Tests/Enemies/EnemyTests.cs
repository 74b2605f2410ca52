using Fenholt.Enemies;
using Fenholt.Engine;
using Fenholt.Level;
using static Fenholt.Level.IDamageable;

namespace Fenholt.Tests.Enemies;

public class EnemyTests
{
    [Theory]
    [InlineData("zombie", -20)]
    [InlineData("zombie", 20)]
    [InlineData("zombie_fast", 20)]
    [InlineData("juggernaut", -20)]
    public void Walks_in_strikes_what_stands_in_its_way_and_goes_on(string id, float x)
    {
        using var field = new Battlefield();
        var wall = field.Put(CollisionLayers.Structure, x / 2, health: 3 * Battlefield.Numbers(id).combat_params.damage);
        var enemy = field.Send(id, x);

        Assert.True(field.RunUntil(() => !wall.Alive(), limit: 30), $"stands at {enemy.Position} with {wall.Blows.Count} blows");
        Assert.InRange(wall.Blows.Count, 2, 3);
        Assert.True(field.RunUntil(() => MathF.Abs(enemy.Position.X) < 0.2f, limit: 20), $"stands at {enemy.Position}");
    }
}
