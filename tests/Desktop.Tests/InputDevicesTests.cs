/*
 * Feeds hand-made SDL events to InputDevices and checks what the world's input then reports,
 * without a real keyboard or gamepad. The order is the same in each test: pass events to Handle,
 * call Step, then read the input, because the assertions look at the state as of the last step.
 * KeyEvent and AxisEvent build the events, and xUnit creates a new World for each test case.
 */
using System.Numerics;
using Fenholt.Engine;
using SDL;

namespace Fenholt.Desktop.Tests;

public class InputDevicesTests
{
    readonly World _world = new(new WorldOptions());

    [Theory]
    [InlineData(SDL_Scancode.SDL_SCANCODE_A, Key.A)]
    [InlineData(SDL_Scancode.SDL_SCANCODE_Z, Key.Z)]
    [InlineData(SDL_Scancode.SDL_SCANCODE_0, Key.Digit0)]
    [InlineData(SDL_Scancode.SDL_SCANCODE_9, Key.Digit9)]
    [InlineData(SDL_Scancode.SDL_SCANCODE_F12, Key.F12)]
    [InlineData(SDL_Scancode.SDL_SCANCODE_KP_9, Key.Pad9)]
    public void Keys_are_identified_by_their_position_on_the_keyboard(SDL_Scancode code, Key key)
    {
        using var devices = new InputDevices(_world.Input);
        // A step lies between press and release, so that the key is seen held in one step and
        // released in the next.
        devices.Handle(KeyEvent(code, down: true));
        _world.Step(0.1f);
        Assert.Equal(key, _world.Input.FirstPressedKey);

        devices.Handle(KeyEvent(code, down: false));
        _world.Step(0.1f);
        Assert.True(_world.Input.IsReleased(key));
    }

    [Fact]
    public void A_gamepad_stick_pushed_up_reads_as_up_and_a_trigger_as_a_button()
    {
        using var devices = new InputDevices(_world.Input);
        var stick = _world.Input.Add(new VirtualStick { Gamepad = GamepadStick.Left });
        // SDL counts the vertical axis downwards, so the smallest value, -32768, is the stick
        // pushed fully up and must arrive as +1.
        devices.Handle(AxisEvent(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY, short.MinValue));
        devices.Handle(AxisEvent(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER, short.MaxValue));
        _world.Step(0.1f);

        Assert.Equal(new Vector2(0, 1), new Vector2(stick.Horizontal, stick.Vertical));
        Assert.True(_world.Input.IsHeld(Key.GamepadRightTrigger));
        Assert.Equal("Gamepad", _world.Input.LastDevice);
    }

    [Fact]
    public void A_new_gamepad_does_not_inherit_the_stick_position_of_the_last_one()
    {
        using var devices = new InputDevices(_world.Input);
        var stick = _world.Input.Add(new VirtualStick { Gamepad = GamepadStick.Left });
        devices.Handle(AxisEvent(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY, short.MinValue));
        // Removal has to clear the remembered axes. If the -32768 of LEFTY survived it, the next
        // motion on LEFTX would give a diagonal instead of (1, 0).
        devices.Handle(new SDL_Event { gdevice = { type = SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED } });
        devices.Handle(AxisEvent(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX, short.MaxValue));
        _world.Step(0.1f);
        Assert.Equal(new Vector2(1, 0), new Vector2(stick.Horizontal, stick.Vertical));
    }

    static SDL_Event KeyEvent(SDL_Scancode code, bool down) => new()
    {
        key = { type = down ? SDL_EventType.SDL_EVENT_KEY_DOWN : SDL_EventType.SDL_EVENT_KEY_UP, scancode = code, down = down },
    };

    static SDL_Event AxisEvent(SDL_GamepadAxis axis, short value) => new()
    {
        gaxis = { type = SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION, axis = (byte)axis, value = value },
    };
}
