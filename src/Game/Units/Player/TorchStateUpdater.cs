namespace Fenholt.Units;

/// <summary>Updates the torch of a hero who was disabled for a while, because it may have become dark or light since.</summary>
public sealed class TorchStateUpdater : Component
{
    bool _wasEnabled;

    protected override void OnEnabled()
    {
        // The first time, the level sets it up.
        if (_wasEnabled) Require<Torch>().FollowHour();
        _wasEnabled = true;
    }
}
