/*
 * Checks what happens when the hero and his pigs pass between the surface and the room under the
 * hole. Each test starts at ten in the morning on day 1, goes down through _down and, where
 * needed, back through the hole's exit door. Positions, movement limits and the InDungeon flags
 * have to change together for hero and pigs, because a pig with the limits of the wrong room could
 * not follow. Follow supplies squads of chosen trades.
 */
namespace Fenholt.Tests;

/// <summary>Uses the hole beyond the right wall.</summary>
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
        // The exit door leads to the room above, and that room's own door is the way down.
        _down = _hole.exitDoor.leadRoom!.Door;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_squad_follows_the_hero_underground_and_back()
    {
        var pig = _game.Scene.Find<WoodCutterObject>()!;
        _hero.recruitSystem.TryAddToBack(pig);
        var torch = _hero.Object.GetBelow<Torch>()!;
        _game.UseAt(_down);
        Assert.Equal((true, true, true, false), (_hero.InDungeon, pig.InDungeon, torch.staticTorch, _hero.Transitioning));
        _game.Run(1);
        Assert.Equal((DepthsValues.Floor, DepthsValues.Floor), (_hero.Position.Y, pig.Position.Y));
        // Three seconds are enough to reach the left wall, where the hero must stop exactly at the
        // room's limit.
        _game.Hold(Key.A, 3);
        Assert.Equal(_hole._room.MinX, _hero.Position.X, 0.1f);
        // The camera stops near the wall of the room.
        Assert.InRange(_game.World.Drawing.Camera!.AreaAt(0).Left, _hole._room.MinX - 6, _hole._room.MinX - 3);

        _game.UseAt(_hole.exitDoor, 2);
        // The ground above lies at -4.
        Assert.Equal((-4, -4), (_hero.Position.Y, pig.Position.Y));
        Assert.Equal((false, false, false), (_hero.InDungeon, pig.InDungeon, torch.staticTorch));
        // Walking more than 10 units past the door shows that the limits of the small room no
        // longer hold.
        _game.Hold(Key.D, 2);
        Assert.True(_hero.Position.X > _down.Position.X + 10);
    }

    [Fact]
    public void Fighting_pigs_follow_the_hero_through_a_door()
    {
        _hero.IsImmortal = true;
        // Without target layers the hero hits nothing, so the fight is left to the pigs.
        _hero.attack.targetLayers = [];
        var pigs = Follow("woodcutter", "fermer", "monk", "shield_bearer", "flamethrower");
        _game.Run(2);
        // The zombie stands still 5 units away with a million health, so it stays a target until
        // the test kills it.
        var zombie = _game.Scene.Find<ObjectPool>()!.GetPooledObject("zombie")!;
        (zombie.Position, zombie.Health, zombie.Movement.Enabled) = (_hero.Position + new Vector3(5, 0, 0), 1e6f, false);
        // Pigs that fight are not Occupied. The door has to call them back, so the test waits
        // until all have left the hero.
        Assert.True(_game.RunUntil(() => !pigs.Any(static pig => pig.Occupied), limit: 10));
        // The first pass goes down to the dungeon floor and the second back up to -4. Each pass
        // expects the limits of the room just entered.
        foreach (var (door, room, floor) in ((Door, Room, float)[])[(_down, _hole._room, DepthsValues.Floor), (_hole.exitDoor, _hole.exitDoor.leadRoom!, -4)])
        {
            _game.UseAt(door);
            _game.Run(3);
            Assert.All(pigs, pig => Assert.Equal(
                (true, _hero.InDungeon, floor, room.MinX, room.MaxX),
                (pig.Occupied, pig.InDungeon, pig.Position.Y, pig.Movement.minX, pig.Movement.maxX)));
            Assert.All(pigs, pig => Assert.InRange(pig.Position.X, _hero.Position.X - 14, _hero.Position.X + 14));
            // Otherwise the pigs would continue this fight after their return.
            zombie.ReceiveDamage(1e7f, DamageType.Default);
        }
    }

    [Fact]
    public void The_player_is_told_of_the_sunset_while_he_is_underground()
    {
        _game.UseAt(_down, 2);
        var cycle = _game.Scene.Find<DayNightCycle>()!;
        Assert.True(_game.RunUntil(() => cycle.CurrentPhase == DayPhase.Sunset, limit: 300));
        Assert.Equal(Phrase.Of("hero.dusk-above"), _game.Scene.Find<Aside>()!.words.Phrase);
    }

    [Fact]
    public void The_player_is_told_of_pigs_that_are_still_underground()
    {
        var pig = Follow("archer")[0];
        _game.UseAt(_down, 2);
        // A released pig no longer goes through doors with the hero, so it stays below.
        _hero.recruitSystem.Release(pig);
        _game.UseAt(_hole.exitDoor, 1);
        var words = _game.Scene.Find<Aside>()!.words;
        // The hero does not speak at once but within the next three seconds.
        Assert.NotEqual(Phrase.Of("hero.left-below"), words.Phrase);
        _game.Run(3);
        Assert.Equal((true, Phrase.Of("hero.left-below")), (pig.InDungeon, words.Phrase));
    }

    [Fact]
    public void A_squad_stands_still_in_a_room_that_is_too_small_for_its_rows()
    {
        var pigs = Follow("woodcutter", "woodcutter", "woodcutter", "woodcutter", "woodcutter", "woodcutter");
        _game.UseAt(_down);
        _game.Run(5);
        Assert.All(pigs, static pig => Assert.Equal(MovementDirection.Stand, pig.Movement.Direction));
        // The places of the drawn models are sorted, so that the gaps between neighbours show
        // whether pigs stand on top of each other.
        var places = pigs.Select(static pig => pig._modelTransform!.Position.X).Order().ToArray();
        Assert.All(places.Zip(places.Skip(1), static (one, next) => next - one), static space => Assert.InRange(space, 0.3f, 10));
    }

    UnitObject[] Follow(params string[] trades)
    {
        // Puts the hero above the hole first, so that the pigs appear beside the door. Only X
        // changes, so he has to be on the surface when this is called.
        _hero.movement.Position = _hero.Position with { X = _down.Position.X };
        var units = _game.Scene.Find<UnitsGlobalManager>()!;
        var pigs = trades.Select(trade => units.spawner.CreateAndSpawnUnit(trade, _hero.Position.X)!).ToArray();
        foreach (var pig in pigs) _hero.recruitSystem.TryAdd(pig);
        return pigs;
    }

    [Fact]
    public void Trapped_pigs_join_the_hero_and_the_fight_in_the_hole_ends_with_the_last_enemy()
    {
        var units = _game.User.GetMapData("map-1")!.units;
        var before = units.unitsCount;
        _game.UseAt(_down);
        _hero.IsImmortal = true;
        _hero.movement.Position = _hero.Position with { X = _hole.playerSpot.Position.X + 2 };
        _game.Run(1.3f);
        Assert.Equal((2, before + 2), (_hero.recruitSystem.BackRecruits.Count, units.unitsCount));
        _game.Run(4);
        // The depth limit leaves out enemies on the surface. The array keeps the same enemies for
        // the kills below.
        var dead = _game.Scene.FindAll<Enemy>().Where(static enemy => enemy.Health > 0 && enemy.Position.Y < -50).ToArray();
        // Four zombies and a juggernaut come. The hero may have killed one of them already.
        Assert.InRange(dead.Length, 4, 5);
        Assert.All(dead, enemy => Assert.InRange(enemy.Position.X, _hole._room.MinX, _hole.zombieAppearPoint.Position.X));

        foreach (var enemy in dead) enemy.ReceiveDamage(100000, DamageType.Default);
        // The fight does not end in the moment of the last kill. The exit opens some seconds
        // later.
        Assert.True(_hole.IsActive);
        _game.Run(8);
        Assert.True(!_hole.IsActive && _hole.exitDoor.Object.Active);
    }
}
