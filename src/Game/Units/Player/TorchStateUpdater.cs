namespace Fenholt.Units;

/// <summary>A hero who was switched off for a while comes back with his torch as the hour wants it.</summary>
public sealed class TorchStateUpdater : Component
{
    bool _wasEnabled;

    protected override void OnEnabled()
    {
        // At first the level sets it up.
        if (_wasEnabled) Require<Torch>().FollowHour();
        _wasEnabled = true;
    }
}
