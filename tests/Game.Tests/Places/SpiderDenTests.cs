/*
 * Checks the bridges and the ambush in the spiders' den. The constructor makes the hero immortal,
 * puts the active woodcutters behind him and takes them all down through the den's door, so each
 * test starts with a squad below. Both tests then move the hero by his position and limits and
 * watch what the den does to him and his pigs.
 */
namespace Fenholt.Tests;

/// <summary>Uses the den between the cocoons.</summary>
public sealed class SpiderDenTests : IDisposable
{
    readonly PlayedGame _game = new(day: 1);
    readonly Player _hero;
    readonly SpiderDungeon _den;

    public SpiderDenTests()
    {
        _game.GoToHour(10);
        (_hero, _den) = (_game.Scene.Find<Player>()!, _game.Scene.Find<SpiderDungeon>()!);
        _hero.IsImmortal = true;
        foreach (var pig in _game.Scene.FindAll<WoodCutterObject>().Where(static pig => pig.IsActiveAndEnabled).ToArray())
            _hero.recruitSystem.TryAddToBack(pig);
        _game.UseAt(_den._enterRoom.Door.leadRoom!.Door, 2);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_repaired_bridge_opens_one_more_section_to_the_hero_and_his_squad()
    {
        var room = _den._enterRoom;
        var ends = new List<float>();
        foreach (var (broken, repaired) in _den.bridges)
        {
            _hero.movement.Position = _hero.Position with { X = room.MaxX - 1 };
            // He pushes against the broken bridge and has to stop exactly at the end of the open
            // section.
            _game.Hold(Key.D, 1);
            Assert.Equal((room.MaxX, true, false), (_hero.Position.X, broken.Object.Active, repaired.Object.Active));
            ends.Add(room.MaxX);
            Assert.Single(_game.Scene.FindAll<UseKeyHint>(), static key => key.canvas.Enabled);
            Assert.Contains("Mend the bridge", _game.WordsAround(room.MaxX));
            _game.Hold(Key.F, 0.05f);
            _game.Run(0.1f);
            // The repair moves room.MaxX itself, so the limits of hero and pigs are compared with
            // the new end.
            Assert.Equal((false, true, room.MaxX), (broken.Object.Active, repaired.Object.Active, _hero.movement.maxX));
            Assert.All(
                _game.Scene.FindAll<UnitObject>().Where(static unit => unit.InDungeon && unit.Occupied),
                unit => Assert.Equal(room.MaxX, unit.Movement.maxX));
        }
        // Each repair must open more than 10 units, and the last one makes the room whole.
        Assert.True(ends[0] + 10 < ends[1] && ends[1] + 10 < room.MaxX && room.IsWhole);
        // A further call with nothing left to repair must not throw.
        _den.RestoreBridge();
    }

    [Fact]
    public void Only_the_first_pig_behind_the_hero_is_seized()
    {
        var ambush = _game.Scene.Find<AbductEvent>()!;
        var squad = _hero.recruitSystem.BackRecruits.ToArray();
        Assert.True(squad.Length > 1);
        // Moves the right limit to the ambush, so that the hero can get there without repairing
        // bridges.
        _hero.movement.SetBounds(_den._enterRoom.MinX, ambush.Position.X);
        _hero.movement.Position = _hero.Position with { X = ambush.Position.X };
        _game.Run(2);
        // Calling the pig back does not help.
        _hero.recruitSystem.TryAddToBack(squad[0]!);
        _game.Run(6);
        Assert.False(squad[0]!.Object.Active || squad[0]!.Occupied);

        _hero.recruitSystem.TryAddToBack(squad[1]!);
        // He steps back 10 units and returns, so that he enters the ambush a second time. The next
        // pig must be spared.
        _hero.movement.Position = _hero.Position with { X = ambush.Position.X - 10 };
        _game.Run(1);
        _hero.movement.Position = _hero.Position with { X = ambush.Position.X };
        _game.Run(8);
        Assert.True(squad[1]!.Object.Active);
    }
}
