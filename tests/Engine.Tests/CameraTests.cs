/*
 * Checks where CameraBrain places the real camera: it blends to the active VirtualCamera with the
 * highest priority and follows a moving body smoothly. Each test builds a world, lets it run and
 * reads the position of the camera.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class CameraTests
{
    [Fact]
    public void The_view_blends_to_the_camera_with_the_highest_priority_even_during_a_pause()
    {
        var (eye, brain) = (new Camera(), new CameraBrain { DefaultBlendTime = 1 });
        var cutIn = new SceneObject { Position = new(20, 0, -10), Active = false, Components = { new VirtualCamera { Priority = 20, FieldOfView = 20 } } };
        using var world = TestWorld.With(
            new SceneObject { Components = { eye, brain } },
            new SceneObject { Position = new(5, 1, -26), Components = { new VirtualCamera { Priority = 10 } } },
            cutIn);
        Assert.Equal(new Vector3(5, 1, -26), eye.Position);

        world.Time.Hold(this);
        cutIn.SetActive(true);
        world.Run(0.5f);
        // Halfway through the blend of one second, X lies around the middle between 5 and 20. The
        // world's time is held, so the blend cannot depend on it.
        Assert.InRange(eye.Position.X, 10, 15);
        world.Run(0.6f);
        Assert.Equal((new Vector3(20, 0, -10), 20), (eye.Position, eye.FieldOfView));
        cutIn.SetActive(false);
        world.Run(1.1f);
        Assert.Equal(new Vector3(5, 1, -26), eye.Position);
    }

    [Fact]
    public void The_camera_follows_the_drawn_position_and_not_the_physics_steps()
    {
        var (eye, runner) = (new Camera(), new Body { UseGravity = false, Velocity = new Vector3(10, 0, 0) });
        using var world = TestWorld.With(new SceneObject { Components = { runner } }, new SceneObject { Components = { eye, new CameraBrain() } });
        world.Scenes.Active.Add(new SceneObject { Components = { new VirtualCamera { Follow = runner.Transform } } });
        // Gives the camera time to catch up with the runner before single frames are measured.
        world.Run(0.5f);
        for (var i = 0; i < 20; i++)
        {
            var before = eye.Position.X;
            world.Step(TestWorld.Frame);
            // At 10 units per second the camera has to move by the same amount in each frame. If
            // it followed the physics steps, it would stand still in some frames and jump in
            // others.
            Assert.Equal(10 * TestWorld.Frame, eye.Position.X - before, 3);
        }
    }
}
