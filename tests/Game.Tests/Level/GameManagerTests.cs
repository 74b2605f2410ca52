/*
 * Checks how the game manager orders defence lines around a town hall at X zero. The constructor
 * places three default lines at -3, 0 and 3, and Stand adds walls during a test. The tests then
 * ask for the ends of the town, for a place to retreat to, or for a line by its ID.
 */
namespace Fenholt.Tests;

public sealed class GameManagerTests : IDisposable
{
    readonly World _world;
    readonly GameManager _game = new() { TownHallDefLine = new(), leftTownHallDefLine = new(), rightTownHallDefLine = new() };

    public GameManagerTests() => _world = TestLevel.With(
        bindings => bindings.Bind(_game),
        At(0, new TownHallModule()), At(0, _game), At(0, _game.TownHallDefLine), At(-3, _game.leftTownHallDefLine!), At(3, _game.rightTownHallDefLine!));

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Each_side_ends_at_its_outermost_wall_or_at_the_town_hall()
    {
        Assert.Equal(-3, _game.LastLeftBase.Position.X);
        Assert.Equal(3, _game.LastRightBase.Position.X);
        Assert.Null(_game.GetLeftFurthestDefenceLine());

        // The walls come unsorted: LeftDefenceLines keeps the order of registration, while the
        // outermost one is found by position.
        foreach (var x in (float[])[-36, -50, -20, 0, 46]) Stand(x);
        Assert.Equal(-50, _game.LastLeftBase.Position.X);
        Assert.Equal(46, _game.LastRightBase.Position.X);
        // The middle of the town belongs to the right side.
        Assert.Equal([-36, -50, -20], _game.LeftDefenceLines.Select(line => line.Position.X));
    }

    [Theory]
    [InlineData(-50, -36f)]
    [InlineData(-36, -36f)]
    [InlineData(60, 46f)]
    [InlineData(40, null)]
    [InlineData(0, null)]
    public void Defenders_retreat_to_the_next_intact_wall(float from, float? to)
    {
        foreach (var x in (float[])[-36, 46]) Stand(x);
        // The walls at -45 and 55 are inactive and must be skipped: from -50 the way leads to -36.
        // From 40 there is no wall further in, so the result is null.
        Stand(-45).isActive = false;
        Stand(55).isActive = false;
        Assert.Equal(to, _game.getRetreatDefenceLineFromPos(new Vector3(from, -4, 0))?.Position.X);
    }

    [Fact]
    public void A_defence_line_is_registered_once_and_can_be_removed()
    {
        var line = Stand(-36);
        Assert.Throws<InvalidOperationException>(() => _game.AddDefenceLine(line));
        Assert.Same(line, _game.fineDefenceLineByID("line-36"));
        _game.RemoveDefenceLine(line);
        // Removing a line that is already gone does nothing, whereas adding one twice throws.
        _game.RemoveDefenceLine(line);
        Assert.Equal(-3, _game.LastLeftBase.Position.X);
    }

    DefenceLine Stand(float x)
    {
        var line = new DefenceLine { defenceLineID = $"line{x}" };
        _world.Scenes.Active.Add(At(x, line));
        _game.AddDefenceLine(line);
        line.isActive = true;
        return line;
    }

    static SceneObject At(float x, Component component) => new(component.GetType().Name) { Position = new(x, -4, 0), Components = { component } };
}
