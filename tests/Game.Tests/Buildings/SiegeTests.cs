/*
 * Lets zombies attack the town and checks what falls, where the defence line moves and when the
 * day is lost. Each test sends enemies to chosen positions and runs until a state or a health is
 * reached, with a limit that makes a stalled fight fail.
 */
using static Fenholt.Buildings.Building.State;

namespace Fenholt.Tests;

public class SiegeTests
{
    /// <summary>The zombies come from the left, and are too strong for the archers of the town hall.</summary>
    [Fact]
    public void Walls_fall_one_by_one_the_line_falls_back_and_the_day_is_lost_with_the_town_hall()
    {
        using var field = Village.WithoutHero(town =>
        {
            town.Save("barricade-left-2", 1, 600, "Idle");
            town.Save("tower-left-1", 1, 250, "Idle");
        });
        var (hall, line) = (field.Town.MainHall, field.Town.LeftLine);
        // They start at -40, -42 and so on to -50.
        for (var i = 0; i < 6; i++) field.Send("zombie", -40 - 2 * i, health: 1e6f);
        // The order runs from the outside in. Each building must still have full health when its
        // turn comes, so the enemies may not pass one that stands.
        foreach (var id in (string[])["barricade-left-2", "barricade-left-1", "tower-left-1"])
        {
            var outermost = field.Town[id];
            Assert.Equal((line, 1), (field.Game.LastLeftBase, outermost.integrity.hpPercent));
            // The line lies 2 to the right of the outermost building, which is behind it as seen
            // from the left.
            Assert.Equal(outermost.Position.X + 2, line.Position.X);
            // Repair begins under attack before the building falls, so the two states are awaited
            // in this order.
            Assert.True(field.RunUntil(() => outermost.state == Repearing, limit: 20), id);
            Assert.True(field.RunUntil(() => outermost.state == Destroyed, limit: 60), id);
        }
        Assert.Equal((false, field.Town.LeftHallLine), (line.isActive, field.Game.LastLeftBase));
        // Losing the whole left side is not yet a defeat; the loss is reported when the town hall
        // falls.
        Assert.Null(field.Shown.Loss);

        Assert.True(field.RunUntil(() => hall.state == Destroyed, limit: 120));
        Assert.Equal(LooseType.TownHallDestroyed, field.Shown.Loss);
        Assert.All(hall.Require<TownHallModule>().turrets, turret => Assert.False(turret.Object.Active));
        Assert.Equal(Idle, field.Town["barricade-right-1"].state);
    }

    [Fact]
    public void A_town_hall_can_be_damaged_during_an_upgrade()
    {
        using var field = Village.WithoutHero();
        var hall = field.Town.MainHall;
        hall.StartUpgrade();
        field.Send("zombie", -18, health: 1e6f);
        Assert.True(field.RunUntil(() => hall.integrity.hpPercent < 0.9f, limit: 30), $"{hall.state}");
    }

    [Fact]
    public void Archers_on_the_town_hall_shoot_enemies_inside_the_walls()
    {
        using var field = Village.WithoutHero();
        var shot = 0;
        // Health is not given, so these zombies keep their usual strength and can be shot. Each
        // death raises the counter.
        foreach (var x in (float[])[20, -18]) field.Send("zombie", x).onDie.AddListener(() => shot++);
        Assert.True(field.RunUntil(() => shot == 2, limit: 40), $"{shot} of 2");
        Assert.True(field.Town.MainHall.integrity.hpPercent > 0.8f);
    }
}
