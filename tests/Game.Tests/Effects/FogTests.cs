/*
 * Moves a player along the x axis and checks where CycledFog puts its tiles. One set of numbers
 * serves both sides, as positions are multiplied by outwards on the way in and on the way out. The
 * scale of the fog's object mirrors the right side, so that tiles at local 0, -20 and -40 run away
 * from the town on both.
 */
namespace Fenholt.Tests;

/// <summary>Three tiles of 20 units beyond a wall 30 units from the middle.</summary>
public sealed class FogTests
{
    readonly GameManager _game = new()
    {
        Player = new Player(), TownHallDefLine = new(), leftTownHallDefLine = Wall(-30), rightTownHallDefLine = Wall(30),
    };

    [Theory]
    [InlineData(FogSide.Left, -1)]
    [InlineData(FogSide.Right, 1)]
    public void A_strip_of_fog_follows_the_player_but_never_into_the_town(FogSide side, int outwards)
    {
        var fog = new CycledFog { fogSide = side };
        for (var i = 0; i < 3; i++) fog.fogs.Add(new SceneObject("Tile") { Position = new(-20 * i, 0, 0) }.Transform);
        using var world = TestLevel.With(
            bindings => bindings.Bind(_game),
            new SceneObject("Game") { Components = { _game }, Children = { _game.leftTownHallDefLine!.Object, _game.rightTownHallDefLine!.Object } },
            new SceneObject("Hero") { Components = { _game.Player } },
            new SceneObject("Fog")
            {
                Position = new(40 * outwards, 0, 0),
                Scale = new(-outwards, 1, 1),
                Components = { fog },
                Children = { fog.fogs.Select(tile => tile.Object).ToArray() },
            });

        Assert.Equal([40, 60, 80], TilesWithPlayerAt(0));
        Assert.Equal([40, 60, 80], TilesWithPlayerAt(69));
        // The middle tile at 60 reaches to 70. At 69 the player is still on it; at 71 the strip
        // moves on by 20, so that the middle tile, now at 80, is under the player again.
        Assert.Equal([60, 80, 100], TilesWithPlayerAt(71));
        Assert.Equal([120, 140, 160], TilesWithPlayerAt(141));
        // Centred on the player the strip would begin at 20, but a tile at 40 already touches the
        // wall at 30, so it stops there.
        Assert.Equal([40, 60, 80], TilesWithPlayerAt(45));
        Assert.Equal([40, 60, 80], TilesWithPlayerAt(41));

        int[] TilesWithPlayerAt(float x)
        {
            _game.Player.Position = new Vector3(x * outwards, 0, 0);
            world.Run(0.2f);
            return [.. fog.fogs.Select(tile => (int)MathF.Round(tile.Position.X * outwards))];
        }
    }

    static DefenceLine Wall(float x) => new SceneObject("Wall") { Position = new(x, 0, 0), Components = { new DefenceLine() } }.Require<DefenceLine>();
}
