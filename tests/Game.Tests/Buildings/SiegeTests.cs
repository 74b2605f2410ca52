using static Fenholt.Buildings.Building.State;

namespace Fenholt.Tests;

public class SiegeTests
{
    /// <summary>Zombies too tough for the archers of the town hall come from the left.</summary>
    [Fact]
    public void Walls_fall_one_after_the_other_the_line_falls_back_and_with_the_hall_the_day_is_lost()
    {
        using var field = Village.WithoutHero(town => town.Save("tower-left-1", 1, 250, "Idle"));
        var (outer, inner, hall) = (field.Town["barricade-left-1"], field.Town["tower-left-1"], field.Town.MainHall);
        var line = field.Town.LeftLine;
        Assert.Equal(outer.Position.X + 2, line.Position.X);
        Assert.Equal(line, field.Game.LastLeftBase);

        for (var i = 0; i < 6; i++) field.Send("zombie", outer.Position.X - 10 - 2 * i, health: 1e6f);
        Assert.True(field.RunUntil(() => outer.state == Repearing, limit: 20));
        Assert.True(field.RunUntil(() => outer.state == Destroyed, limit: 60));
        Assert.Equal((1, Idle), (inner.integrity.hpPercent, inner.state));
        Assert.Equal(inner.Position.X + 2, line.Position.X);

        Assert.True(field.RunUntil(() => inner.state == Destroyed, limit: 60));
        Assert.Equal((false, field.Town.LeftHallLine), (line.isActive, field.Game.LastLeftBase));
        Assert.Null(field.Shown.Loss);

        Assert.True(field.RunUntil(() => hall.state == Destroyed, limit: 120));
        Assert.Equal(LooseType.TownHallDestroyed, field.Shown.Loss);
        Assert.All(hall.Require<TownHallModule>().turrets, turret => Assert.False(turret.Object.Active));
        Assert.Equal(Idle, field.Town["barricade-right-1"].state);
    }

    [Theory]
    [InlineData(0, "NotConstructed", 0)]
    [InlineData(1, "Idle", 3)]
    [InlineData(3, "Idle", 5.5f)]
    [InlineData(3, "Destroyed", 0)]
    public void Enemies_climb_over_an_outer_wall_and_come_late(int level, string state, float late)
    {
        using var field = Village.WithoutHero(town => town.Save("barricade-left-2", level, state == "Idle" ? 100 : 0, state));
        var wall = field.Town["barricade-left-2"];
        var zombie = field.Send("zombie", wall.Position.X - 5);
        var (start, usual) = (field.World.Time.Now, 10 / zombie.Movement.MaxSpeed);
        Assert.True(field.RunUntil(() => zombie.Position.X > wall.Position.X + 5, limit: 30));
        Assert.Equal(late, field.World.Time.Now - start - usual, tolerance: 0.8f);
        Assert.Equal(state == "Idle" ? 1 : 0, wall.integrity.hpPercent);
    }

    [Fact]
    public void Nobody_strikes_at_an_outer_wall_by_mistake()
    {
        using var game = new PlayedGame(day: 1);
        var (wall, hero) = (game.Scene.FindAll<OuterWall>()[0], game.Scene.Find<Player>()!);
        wall.StartUpgrade();
        wall.upgradesModule.FinishBuilding();
        hero.movement.Position = hero.Position with { X = wall.Position.X + 1.5f };
        game.Hold(Key.A, 0.1f);
        game.Run(4);
        Assert.Equal(1, wall.integrity.hpPercent);
    }

    [Fact]
    public void A_town_hall_that_is_being_enlarged_is_no_safer_than_before()
    {
        using var field = Village.WithoutHero();
        var hall = field.Town.MainHall;
        hall.StartUpgrade();
        field.Send("zombie", -18, health: 1e6f);
        Assert.True(field.RunUntil(() => hall.integrity.hpPercent < 0.9f, limit: 30), $"{hall.state}");
    }

    [Fact]
    public void Archers_on_the_town_hall_shoot_whoever_has_come_past_the_walls()
    {
        using var field = Village.WithoutHero();
        var shot = 0;
        foreach (var x in (float[])[20, -18]) field.Send("zombie", x).onDie.AddListener(() => shot++);
        Assert.True(field.RunUntil(() => shot == 2, limit: 40), $"{shot} of 2");
        Assert.True(field.Town.MainHall.integrity.hpPercent > 0.8f);
    }
}
