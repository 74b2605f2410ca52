/*
 * Checks the scenery in two ways: the built landscape alone in a bare world, and the camera's view
 * in a whole opened page. The first compares the bounds of neighbouring sprites, the second
 * converts between screen and world points after the screen size has changed.
 */
namespace Fenholt.Tests;

public class LandscapeTests
{
    /// <summary>The code places the pieces by a fixed width, but the pictures define their real size.</summary>
    [Fact]
    public void Pieces_of_each_layer_meet_without_a_gap()
    {
        var art = TestRun.OpenArt();
        var definition = new SceneDefinition("Land", scene => scene.Add(Landscape.Build(-100, 100)));
        using var world = new World(new WorldOptions { Art = art, Scenes = [definition] });
        world.Scenes.Load("Land");
        world.Step(0);

        var layers = world.Scenes.Active!.Roots[0].Transform.Children;
        Assert.NotEmpty(layers);
        foreach (var layer in layers)
        {
            var pieces = layer.Object.GetAllBelow<SpriteRenderer>().Select(piece => piece.Bounds).OrderBy(piece => piece.MinX).ToArray();
            // Pairs each piece with its right neighbour, which works because the pieces are sorted
            // by left edge. Three pieces give two pairs.
            foreach (var (piece, next) in pieces.Zip(pieces.Skip(1)))
                Assert.Equal(piece.MaxX, next.MinX, 0.01);
        }
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 718)]
    [InlineData(1300, 760)]
    [InlineData(1280, 800)]
    [InlineData(1024, 768)]
    public void Every_screen_size_shows_the_same_length_of_road_and_nothing_above_the_sky(int width, int height)
    {
        using var page = new OpenPage("town-1");
        // The player makes the window larger or smaller during play.
        foreach (var size in (Vector2[])[new(1024, 768), new(width, height)])
        {
            page.World.Drawing.ScreenSize = size;
            // The short run lets the camera adapt to the new size before it is measured.
            page.Run(0.1f);
        }
        var camera = page.World.Drawing.Camera!;
        Assert.Equal(33.4f, camera.ScreenToWorld(new(width, 0)).X - camera.ScreenToWorld(default).X, 0.5f);
        // Screen Y grows upwards here, so the top of a sky must lie at or above the upper edge.
        Assert.All(page.World.Scenes.Active.FindAll<SkyAspect>(), sky =>
            Assert.True(camera.WorldToScreen(sky.Require<SpriteRenderer>().Bounds.Max).Y >= height));
    }
}
