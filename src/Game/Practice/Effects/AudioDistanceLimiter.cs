namespace Fenholt.Practice;

/// <summary>Disables its audio source while the player is too far away to hear it.</summary>
public sealed class AudioDistanceLimiter : Component
{
    AudioSource _audioSource = null!;

    protected override void OnCreated() => _audioSource = Require<AudioSource>();

    protected override void OnFrame()
    {
        if (World.Audio.Listener is { } listener)
            _audioSource.Enabled = Vector3.Distance(Position, listener.Position) <= _audioSource.MaxDistance;
    }
}
