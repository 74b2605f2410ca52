namespace Fenholt.Units;

/// <summary>Something that the use key does while the hero stands at it.</summary>
public sealed class KeyboardInteractable : Component
{
    /// <summary>Shows the key meanwhile.</summary>
    public SceneObject? hint;

    LightWeightSpotRange _spot = null!;
    Action? _onInteract;
    bool _isNear;

    /// <summary>The key would do it now.</summary>
    public bool IsOffered => _isNear && _onInteract is not null;

    protected override void OnCreated() => _spot = Require<LightWeightSpotRange>();

    protected override void OnEnabled()
    {
        _spot.OnEnter += SubscribeToKey;
        _spot.OnExit += UnsubscribeFromKey;
        if (_spot.CollidedWithObstacle) SubscribeToKey();
    }

    protected override void OnDisabled()
    {
        _spot.OnEnter -= SubscribeToKey;
        _spot.OnExit -= UnsubscribeFromKey;
        UnsubscribeFromKey();
    }

    public void AddCallBack(Action action)
    {
        _onInteract += action;
        Offer();
    }

    public void RemoveCallBack(Action action)
    {
        _onInteract -= action;
        Offer();
    }

    public void SubscribeToKey() => Offer(isNear: true);
    public void UnsubscribeFromKey() => Offer(isNear: false);

    public void Interact() => _onInteract?.Invoke();

    void Offer(bool isNear)
    {
        _isNear = isNear;
        Offer();
    }

    /// <summary>What nobody listens to must not keep the key from others.</summary>
    void Offer()
    {
        if (IsOffered) UseKey.Offer(this, Interact);
        else UseKey.Withdraw(Interact);
        hint?.SetActive(IsOffered);
    }
}
