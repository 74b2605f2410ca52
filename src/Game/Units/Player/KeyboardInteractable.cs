namespace Fenholt.Units;

/// <summary>Offers an action to the use key while the hero stands here.</summary>
public sealed class KeyboardInteractable : Component
{
    /// <summary>Shows the key while the action is offered.</summary>
    public SceneObject? hint;

    LightWeightSpotRange _spot = null!;
    Action? _onInteract;
    bool _isNear;

    /// <summary>Whether the hero is near and the action has a listener.</summary>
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

    /// <summary>Without a listener, the key stays free for other objects.</summary>
    void Offer()
    {
        if (IsOffered) UseKey.Offer(this, Interact);
        else UseKey.Withdraw(Interact);
        hint?.SetActive(IsOffered);
    }
}
