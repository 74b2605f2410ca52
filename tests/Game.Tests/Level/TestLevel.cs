/*
 * Builds a one-scene world from the given objects, with the collision layers applied before the
 * scene loads, and advances it in whole frames.
 */
namespace Fenholt.Tests;

/// <summary>A small world with the game's collision layers, for tests of single components.</summary>
static class TestLevel
{
    public const float Frame = 1 / 60f;

    public static World With(params SceneObject[] roots) => With(_ => { }, roots);

    public static World With(Action<Bindings> install, params SceneObject[] roots)
    {
        var scene = new SceneDefinition("Test", scene =>
        {
            foreach (var root in roots) scene.Add(root);
        });
        var world = new World(new WorldOptions { Scenes = [scene], Install = install, Seed = 1, Language = English.Language });
        CollisionLayers.Apply(world.Physics.Layers);
        world.Scenes.Load("Test");
        world.Step(0);
        return world;
    }

    public static void Run(this World world, float seconds)
    {
        // Counts frames instead of summing up floats: 0.1 seconds become 6 steps, and less than
        // half a frame becomes none.
        for (var left = (int)MathF.Round(seconds / Frame); left > 0; left--) world.Step(Frame);
    }
}
