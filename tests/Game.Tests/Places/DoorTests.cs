using Fenholt.Data;
using Fenholt.Engine;
using Fenholt.Level;
using Fenholt.Places;
using Fenholt.Scenes;
using Fenholt.Tests.Level;
using Fenholt.Units;

namespace Fenholt.Tests.Places;

/// <summary>At the hole beyond the right wall.</summary>
public class DoorTests
{
    [Fact]
    public void The_hero_goes_down_with_his_squad_and_both_come_up_again()
    {
        using var level = new PlayedLevel();
        level.GoToHour(10);
        var pig = level.World.Scenes.Active.Find<WoodCutterObject>()!;
        level.Hero.recruitSystem.TryAddToBack(pig);
        var outside = level.World.Scenes.Active.Find<Exit>()!;
        var room = outside.Door.leadRoom!;

        level.UseDoor(outside.Door);
        Assert.True(level.Hero.InDungeon && pig.InDungeon && level.Hero.Object.GetBelow<Torch>()!.staticTorch);
        Assert.False(level.Hero.Transitioning);
        level.Run(1);
        Assert.Equal((DepthsValues.Floor, DepthsValues.Floor), (level.Hero.Position.Y, pig.Position.Y));
        level.World.Input.Press(Key.A);
        level.Run(5);
        level.World.Input.Release(Key.A);
        Assert.Equal(room.MinX, level.Hero.Position.X, 0.1f);

        level.UseDoor(room.Door);
        level.Run(1);
        Assert.Equal((-4, -4), (level.Hero.Position.Y, pig.Position.Y));
        Assert.False(level.Hero.InDungeon || pig.InDungeon || level.Hero.Object.GetBelow<Torch>()!.staticTorch);
        level.World.Input.Press(Key.A);
        level.Run(2);
        level.World.Input.Release(Key.A);
        Assert.True(level.Hero.Position.X < outside.Door.Position.X - 10);
    }

    [Fact]
    public void Two_trapped_pigs_join_whoever_finds_them_and_the_hole_is_quiet_when_the_dead_are_dead()
    {
        using var level = new PlayedLevel();
        level.GoToHour(10);
        var hole = level.World.Scenes.Active.Find<HoleDungeonController>()!;
        var units = level.Data.GetMapData("map-1")!.units;
        var before = units.unitsCount;
        level.UseDoor(level.World.Scenes.Active.Find<Exit>()!.Door);
        level.Hero.IsImmortal = true;
        level.Hero.movement.Position = level.Hero.Position with { X = hole.playerSpot.Position.X + 2 };
        level.Run(1.3f);
        Assert.Equal((2, before + 2), (level.Hero.recruitSystem.BackRecruits.Count, units.unitsCount));
        level.Run(4);
        var dead = level.Enemies.Where(static enemy => enemy.Position.Y < -50).ToArray();
        Assert.Equal(DepthsValues.ZombiesInHole + 2, dead.Length);
        Assert.All(dead, enemy => Assert.InRange(enemy.Position.X, hole._room.MinX, hole._room.MaxX));

        foreach (var enemy in dead) enemy.ReceiveDamage(100000, IDamageable.DamageType.Default);
        Assert.True(hole.IsActive);
        Assert.True(level.RunUntil(() => !hole.IsActive, 8));
        Assert.True(hole.exitDoor.Object.Active);
    }
}
