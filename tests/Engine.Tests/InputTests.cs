/*
 * Feeds keys, sticks and drags into a world and checks what actions and sticks report. Input given
 * between frames takes effect at the next Step, so each check follows a step. Each test has its
 * own world, because xUnit creates the class anew for each one.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class InputTests
{
    readonly World _world = TestWorld.With();

    Input Input => _world.Input;

    [Fact]
    public void An_action_is_pressed_for_one_whole_frame_and_remembers_how_long_it_was_held()
    {
        var use = Input.Add(new InputAction("Use", Key.F, Key.GamepadWest));
        Input.Press(Key.F);
        Assert.False(use.Pressed);

        _world.Step(0.1f);
        Assert.Equal((true, true, false), (use.Pressed, use.Held, use.Released));
        _world.Step(0.1f);
        // The second key goes down and up while F still holds the action, so it causes neither a
        // new press nor a release.
        Input.Tap(Key.GamepadWest);
        _world.Step(0.1f);
        Assert.Equal((false, true, false), (use.Pressed, use.Held, use.Released));

        Input.Release(Key.F);
        _world.Step(0.1f);
        Assert.Equal((false, false, true), (use.Pressed, use.Held, use.Released));
        // The held time can still be read in the frame of the release and is back to zero one
        // frame later.
        Assert.Equal(0.3f, use.HeldFor, 0.001f);
        _world.Step(0.1f);
        Assert.Equal((false, false, false, 0f), (use.Pressed, use.Held, use.Released, use.HeldFor));
    }

    [Fact]
    public void A_press_and_release_between_two_frames_is_not_lost()
    {
        var use = Input.Add(new InputAction("Use", Key.F));
        Input.Tap(Key.F);
        _world.Step(0.1f);
        // Both halves of the tap fall into one frame, so all three states are true together and
        // gone in the next.
        Assert.Equal((true, true, true), (use.Pressed, use.Held, use.Released));
        _world.Step(0.1f);
        Assert.False(use.Pressed || use.Held || use.Released);
    }

    [Fact]
    public void A_stick_rests_at_exactly_zero_and_reports_when_it_is_used_and_released()
    {
        var told = new List<string>();
        var stick = Input.Add(new VirtualStick { LeftKeys = [Key.A], RightKeys = [Key.D], Gamepad = GamepadStick.Left });
        stick.OnJoysticClicked += () => told.Add("clicked");
        stick.OnJoysticUp += () => told.Add("up");

        // A push this small lies in the dead zone: it reads as exactly zero and raises no event.
        Input.Push(GamepadStick.Left, new Vector2(0.19f, -0.05f));
        _world.Step(0.1f);
        Assert.Equal((0f, 0f), (stick.Horizontal, stick.Vertical));
        Assert.Empty(told);

        Input.Push(GamepadStick.Left, new Vector2(1, 0));
        _world.Step(0.1f);
        Assert.Equal(1f, stick.Horizontal);

        // The stick is still pushed fully right, so -1 shows that the key replaces its value
        // rather than being added to it, which would give 0.
        Input.Press(Key.A);
        _world.Step(0.1f);
        Assert.Equal(-1f, stick.Horizontal);

        Input.ReleaseAll();
        _world.Step(0.1f);
        Assert.Equal(0f, stick.Horizontal);

        // A drag of zero already counts as use and null ends it, which yields the second "clicked"
        // and "up" although the stick never leaves its centre.
        stick.Dragged = Vector2.Zero;
        _world.Step(0.1f);
        stick.Dragged = null;
        _world.Step(0.1f);
        Assert.Equal(["clicked", "up", "clicked", "up"], told);
    }

    [Fact]
    public void Actions_report_the_device_that_the_player_used()
    {
        var devices = new List<string>();
        Input.Add(new InputAction("Menu", Key.Escape, Key.GamepadStart));
        Input.ActionPerformed += devices.Add;

        // B belongs to no action, so it adds no device, yet it is still found as the first pressed
        // key.
        foreach (var key in (Key[])[Key.Escape, Key.GamepadStart, Key.B])
        {
            Input.Tap(key);
            _world.Step(0.1f);
        }
        Assert.Equal(["Keyboard", "Gamepad"], devices);
        Assert.Equal(Key.B, Input.FirstPressedKey);
    }
}
