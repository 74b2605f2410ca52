namespace Fenholt.Practice;

/// <summary>Lets its source play only for a player who can hear it; it goes on where it stood.</summary>
public sealed class CheckIsAudible : Component
{
    AudioSource _audioSource = null!;

    public float distanceFromPlayer { get; private set; }

    protected override void OnFirstRun() => _audioSource = Require<AudioSource>();

    protected override void OnFrame()
    {
        if (World.Audio.Listener is not { } listener) return;
        distanceFromPlayer = Vector3.Distance(Position, listener.Position);
        var isAudible = distanceFromPlayer <= _audioSource.MaxDistance;
        if (isAudible == _audioSource.IsPlaying) return;
        if (isAudible) _audioSource.Play();
        else _audioSource.Pause();
    }
}
