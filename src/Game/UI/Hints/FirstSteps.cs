using Fenholt.InputAdaptation;
using Fenholt.Level;

namespace Fenholt.UI;

/// <summary>Tells newcomers what they need on their first days, once a day has begun that was never won before.</summary>
public sealed class FirstSteps : Component, IOrderedInitializable
{
    public AlertsQueueHolder alerts = null!;
    public FirstStep[] steps = [];

    readonly InitOrderByType _initOrder = new(InitOrder.Other);

    public int initOrder => _initOrder.order;

    [Inject]
    void Construct(GlobalInitSystems initSys) => initSys.order.AddToInitOrder(this);

    public void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs)
    {
        if (initializeArgs.GetValueOrDefault(nameof(LevelConfigArgs.Day)) is not DayArgs { dayDataProgress: { Passed: false } } day) return;
        var device = World.Scenes.Find<AdapterContext>()?.CurrentInputDevice ?? InputDevice.Keyboard_QWERTY;
        foreach (var step in steps)
            if (step.Day == day.dayId)
                alerts.QueueAlert([new(step.TextFor(device))]);
    }
}

/// <param name="Day">Counted from 0.</param>
/// <param name="Azerty">None: the same as on other keyboards; so for a gamepad.</param>
public sealed record FirstStep(int Day, string Keyboard, string? Azerty = null, string? Gamepad = null)
{
    public string TextFor(InputDevice device) => device switch
    {
        InputDevice.Joystick => Gamepad ?? Keyboard,
        InputDevice.Keyboard_AZERTY => Azerty ?? Keyboard,
        _ => Keyboard,
    };
}
