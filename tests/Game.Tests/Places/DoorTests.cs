namespace Fenholt.Tests;

/// <summary>At the hole beyond the right wall.</summary>
public sealed class DoorTests : IDisposable
{
    readonly PlayedGame _game = new(day: 1);
    readonly Player _hero;
    readonly HoleDungeonController _hole;
    readonly Door _down;

    public DoorTests()
    {
        _game.GoToHour(10);
        _hero = _game.Scene.Find<Player>()!;
        _hole = _game.Scene.Find<HoleDungeonController>()!;
        _down = _hole.exitDoor.leadRoom!.Door;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_hero_goes_down_with_his_squad_and_both_come_up_again()
    {
        var pig = _game.Scene.Find<WoodCutterObject>()!;
        _hero.recruitSystem.TryAddToBack(pig);
        var torch = _hero.Object.GetBelow<Torch>()!;
        _game.UseAt(_down);
        Assert.Equal((true, true, true, false), (_hero.InDungeon, pig.InDungeon, torch.staticTorch, _hero.Transitioning));
        _game.Run(1);
        Assert.Equal((DepthsValues.Floor, DepthsValues.Floor), (_hero.Position.Y, pig.Position.Y));
        _game.Hold(Key.A, 3);
        Assert.Equal(_hole._room.MinX, _hero.Position.X, 0.1f);
        // The camera has stayed where there is something to see.
        Assert.InRange(_game.World.Drawing.Camera!.AreaAt(0).Left, _hole._room.MinX - 6, _hole._room.MinX - 3);

        _game.UseAt(_hole.exitDoor, 2);
        Assert.Equal((-4, -4), (_hero.Position.Y, pig.Position.Y));
        Assert.Equal((false, false, false), (_hero.InDungeon, pig.InDungeon, torch.staticTorch));
        _game.Hold(Key.D, 2);
        Assert.True(_hero.Position.X > _down.Position.X + 10);
    }

    [Fact]
    public void Two_trapped_pigs_join_whoever_finds_them_and_the_hole_is_quiet_when_the_dead_are_dead()
    {
        var units = _game.User.GetMapData("map-1")!.units;
        var before = units.unitsCount;
        _game.UseAt(_down);
        _hero.IsImmortal = true;
        _hero.movement.Position = _hero.Position with { X = _hole.playerSpot.Position.X + 2 };
        _game.Run(1.3f);
        Assert.Equal((2, before + 2), (_hero.recruitSystem.BackRecruits.Count, units.unitsCount));
        _game.Run(4);
        var dead = _game.Scene.FindAll<Enemy>().Where(static enemy => enemy.health > 0 && enemy.Position.Y < -50).ToArray();
        // On the first days two zombies and the giant come. The hero may have struck one of them down already.
        Assert.InRange(dead.Length, 2, 3);
        Assert.All(dead, enemy => Assert.InRange(enemy.Position.X, _hole._room.MinX, _hole.zombieAppearPoint.Position.X));

        foreach (var enemy in dead) enemy.ReceiveDamage(100000, DamageType.Default);
        Assert.True(_hole.IsActive);
        _game.Run(8);
        Assert.True(!_hole.IsActive && _hole.exitDoor.Object.Active);
    }
}
