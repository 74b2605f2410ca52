namespace Fenholt.Units;

/// <summary>Something that the use key does while the hero stands at it.</summary>
public sealed class KeyboardInteractable : Component
{
    LightWeightSpotRange _spot = null!;
    Action? _onInteract;

    protected override void OnCreated() => _spot = Require<LightWeightSpotRange>();

    protected override void OnEnabled()
    {
        _spot.OnEnter += SubscribeToKey;
        _spot.OnExit += UnsubscribeFromKey;
    }

    protected override void OnDisabled()
    {
        _spot.OnEnter -= SubscribeToKey;
        _spot.OnExit -= UnsubscribeFromKey;
        UnsubscribeFromKey();
    }

    public void AddCallBack(Action action) => _onInteract += action;
    public void RemoveCallBack(Action action) => _onInteract -= action;

    public void SubscribeToKey()
    {
        UnsubscribeFromKey();
        InputEvents.OnUse += Interact;
    }

    public void UnsubscribeFromKey() => InputEvents.OnUse -= Interact;
    public void Interact() => _onInteract?.Invoke();
}
