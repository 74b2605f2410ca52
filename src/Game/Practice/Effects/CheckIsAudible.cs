namespace Fenholt.Practice;

/// <summary>Pauses its audio source while the player is too far away to hear it.</summary>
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
