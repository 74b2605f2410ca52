/*
 * Tests four small effects, each in a world of its own with just the objects it needs: the parts
 * of an explosion, the dust of a sprint, a change of look and a side panel. The last two are
 * looked at halfway as well as at the end, since their course matters too.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public sealed class SmallEffectsTests
{
    /// <summary>
    /// The angle runs clockwise from the left, so the velocity is (-5 cos, 5 sin). Gravity is off,
    /// as it would change y.
    /// </summary>
    [Theory]
    [InlineData(0, -5, 0)]
    [InlineData(90, 0, 5)]
    [InlineData(180, 5, 0)]
    public void Parts_fly_in_the_direction_of_the_explosion(float angle, float x, float y)
    {
        var part = new SceneObject("Part");
        using var world = TestLevel.With(part, new SceneObject("Burst")
        {
            Components = { new ExplodeObject { explodeParts = [part.Transform], angle = angle, explodeForce = 5, useGravity = false } },
        });
        var velocity = part.Require<Body>().Velocity;
        Assert.Equal((x, y), (MathF.Round(velocity.X, 3), MathF.Round(velocity.Y, 3)));
    }

    /// <summary>
    /// Dust has settled somewhere between 0.3 and 0.5 seconds after the sprint that raised it.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 1)]
    [InlineData(0.5f, 2)]
    public void A_new_sprint_only_raises_dust_after_the_last_dust_has_settled(float pause, int clouds)
    {
        var raised = 0;
        var template = new Template("Cloud", () =>
        {
            raised++;
            return new SceneObject("Cloud");
        });
        // Both kinds of dust share the template, so raised counts them together.
        var steps = new FootStep { footStepStart = template, footStepParticle = template };
        using var world = TestLevel.With(new SceneObject("Hero") { Components = { steps } });
        world.Run(1);
        Sprint();
        world.Run(pause);
        Sprint();
        Assert.Equal(clouds, raised);

        void Sprint()
        {
            steps.OnSprintStarted();
            steps.OnMoveStarted();
            // A second start of movement within one sprint must not raise more dust.
            steps.OnMoveStarted();
            steps.OnSprintStopped();
        }
    }

    [Fact]
    public void A_change_of_look_fades_to_none_in_between()
    {
        var volume = new PostVolume();
        var look = new PostProcessingController();
        using var world = TestLevel.With(new SceneObject("Look") { Components = { volume, look } });
        look.ChangeProfile(new PostValues { Vignette = 0.9f }, 2);
        // The fade turns at one second of two. Just before that the weight is near zero and the
        // new vignette is not yet there; after 2.1 seconds the new look has full weight.
        world.Run(0.9f);
        Assert.True(volume is { Weight: < 0.2f, Profile.Vignette: < 0.2f });
        world.Run(1.2f);
        Assert.True(volume is { Weight: 1, Profile.Vignette: 0.9f });
    }

    [Fact]
    public void A_side_panel_that_is_closed_while_it_opens_moves_back_and_stays_closed()
    {
        var picture = new Image();
        using var world = TestLevel.With(new SceneObject("Canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                new SceneObject("Panel")
                {
                    Components = { new CripplingSidePanelAppear() },
                    Children = { new SceneObject("Picture") { Components = { picture } } },
                },
            },
        });
        InputEvents.OnInventoryOpen?.Invoke();
        world.Run(0.5f);
        // The panel must still be on its way when it is told to close, or the test would only
        // cover a plain opening and closing.
        Assert.InRange(picture.Material!.SplitOffset, 0.1f, 3.4f);
        InputEvents.OnInventoryClose?.Invoke();
        world.Run(3);
        Assert.Equal(0, picture.Material.SplitOffset);
    }
}
