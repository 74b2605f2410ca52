namespace Fenholt.Practice;

/// <summary>Adapts to the player's input device. Without an <see cref="AdapterContext"/> in the scene nothing changes.</summary>
public abstract class InputAdapter : Component
{
    protected AdapterContext? _adapterContext;

    protected override void OnCreated() => _adapterContext = World.Scenes.Find<AdapterContext>(includeInactive: true);

    protected override void OnEnabled()
    {
        if (_adapterContext is not null) _adapterContext.OnDeviceChanged += Adapt;
    }

    protected override void OnDisabled()
    {
        if (_adapterContext is not null) _adapterContext.OnDeviceChanged -= Adapt;
    }

    protected abstract void Adapt(InputDevice device);
}
