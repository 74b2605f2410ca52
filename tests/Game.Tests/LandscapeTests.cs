namespace Fenholt.Tests;

public class LandscapeTests
{
    /// <summary>The scene places the pieces by their width, which the pictures decide.</summary>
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
            foreach (var (piece, next) in pieces.Zip(pieces.Skip(1)))
                Assert.Equal(piece.MaxX, next.MinX, 0.01);
        }
    }
}
