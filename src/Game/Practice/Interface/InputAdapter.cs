namespace Fenholt.Practice;

/// <summary>Follows the device that the player uses. Where nobody watches that, all stays as it was laid out.</summary>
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
