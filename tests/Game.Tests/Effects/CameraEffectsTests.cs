/*
 * Checks that camera effects which change shared state give it back. A CutScene borrows the live
 * camera, the game's time and the black borders; a ChangeLens alters the camera's offset.
 * World.Run also advances the cut scene while the game time is paused, otherwise it could not end
 * its own pause.
 */
namespace Fenholt.Tests;

public sealed class CameraEffectsTests
{
    [Fact]
    public void A_look_at_a_place_pauses_the_game_and_then_restores_everything()
    {
        var (usual, zoom) = (new VirtualCamera { Priority = 10 }, new VirtualCamera());
        var bar = new Image();
        var borders = new ScreenBorders();
        var look = new CutScene { blackBorders = borders, zoomCamera = zoom };
        var brain = new CameraBrain { DefaultBlendTime = 0.5f };
        using var world = TestLevel.With(
            new SceneObject("Main") { Components = { new Camera(), brain } },
            new SceneObject("Usual") { Components = { usual } },
            new SceneObject("Zoom") { Components = { zoom } },
            new SceneObject("Canvas") { Components = { new Canvas(), borders }, Children = { new SceneObject("Bar") { Components = { bar } } } },
            new SceneObject("Look") { Components = { look } });

        look.ZoomTo(new Vector3(7, 0, -20), waitTime: 1);
        // A second look during the first is ignored, so the camera stands at 7 and not at 99.
        look.ZoomTo(new Vector3(99, 0, -20), waitTime: 1);
        world.Run(1.2f);
        Assert.Equal((zoom, true, 7, 3), (brain.Live, world.Time.IsPaused, (int)brain.Position.X, (int)MathF.Round(bar.Transform.LocalScale.Y)));
        world.Run(2);
        Assert.Equal((usual, false, 1, 1), (brain.Live, world.Time.IsPaused, world.Time.Scale, MathF.Round(bar.Transform.LocalScale.Y, 3)));
    }

    /// <summary>This happens when the player runs in and out of a fog zone.</summary>
    [Fact]
    public void A_zoom_and_its_inverse_cancel_out_however_quickly_they_follow()
    {
        var (camera, lens) = (new VirtualCamera { TrackedOffset = new(0, 0, 26) }, new ChangeLens());
        using var world = TestLevel.With(new SceneObject("Camera") { Components = { camera, lens } });
        lens.ChangeLensSize(1.3f, 1, Ease.OutQuad);
        world.Run(0.3f);
        // The second zoom starts while the first still runs. Both must reach their full factor, as
        // 26 * 1.3 / 1.3 = 26. If the second replaced the first at an offset of about 30, it would
        // end near 23.
        lens.ChangeLensSize(1 / 1.3f, 1, Ease.OutQuad);
        world.Run(1.5f);
        Assert.Equal(26, camera.TrackedOffset.Z, 0.001);
    }
}
