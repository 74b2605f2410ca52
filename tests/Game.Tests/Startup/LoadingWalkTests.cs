/*
 * Checks the pace of the hero's walk between map points by stepping a small world in fixed time
 * slices and comparing his position.
 */
namespace Fenholt.Tests;

public class LoadingWalkTests
{
    [Fact]
    public void The_first_part_of_the_way_takes_twice_as_long_as_the_others()
    {
        SceneObject[] points = [.. Enumerable.Range(0, 3).Select(x => new SceneObject { Position = new Vector3(x, 0, 0) })];
        var hero = new SceneObject { Position = new Vector3(-5, 0, 0) };
        var walk = new LoadScreenMCMovement
        {
            _mcObject = hero, _timeSpentOnMovement = 3,
            _levelsteps = [new([.. points.Select(point => point.Transform)]), new(points[2].Transform)],
        };
        using var world = new World(new WorldOptions
        {
            Scenes =
            [
                new("road", scene =>
                {
                    foreach (var root in points) scene.Add(root);
                    scene.Add(hero);
                    scene.Add(new SceneObject { Components = { walk } });
                }),
            ],
        });
        world.Scenes.Load("road");
        world.Step(0);
        var way = walk.StartRoutine(walk.BeginMapMovement(0, 1));

        // The walk lasts 3 seconds over two stretches: 0 to 1 takes two seconds, 1 to 2 takes one.
        // So after 1 s he is at 0.5, after 2.5 s at 1.5.
        Run(1);
        Assert.Equal(0.5f, hero.Transform.Position.X, 0.05f);
        Run(1.5f);
        Assert.Equal(1.5f, hero.Transform.Position.X, 0.05f);
        Assert.False(way.IsOver);
        Run(0.6f);
        Assert.Equal((2, true), (hero.Transform.Position.X, way.IsOver));

        void Run(float seconds)
        {
            // The margin of 0.001 keeps a rounding remainder from adding another step.
            for (var left = seconds; left > 0.001f; left -= 0.02f) world.Step(0.02f);
        }
    }
}
