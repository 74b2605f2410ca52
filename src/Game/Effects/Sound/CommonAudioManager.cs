namespace Fenholt.Effects;

/// <summary>Plays one burning sound for all fires that the player can hear, at the position of the nearest one.</summary>
public sealed class CommonAudioManager : Component
{
    /// <summary>A fire that has not reported for this many seconds may be out.</summary>
    const float Stale = 1;

    public required AudioPool _commonAudioPool;
    public required AudioManager _audioManager;
    public float _clipFadingTime = 2;

    /// <summary>How long the sound continues after the last damage.</summary>
    public float _stopBurningDelay = 2;

    /// <summary>Single fires, whose own sounds would be redundant.</summary>
    public List<SceneObject> _disabledWhenPlaying = [];

    bool _isPlaying;
    float _timer;
    float _sincePlaced = Stale;

    protected override void OnFrame()
    {
        _sincePlaced += World.Time.Delta;
        if (_timer >= _stopBurningDelay) Stop();
        else _timer += World.Time.Delta;
    }

    public void ContinueSoundPlaying(Vector3 fire)
    {
        if (World.Audio.Listener is not { } listener) return;
        var distance = Vector3.Distance(fire, listener.Position);
        if (distance > _audioManager.Require<AudioSource>().MaxDistance) return;
        if (_sincePlaced >= Stale || distance <= Vector3.Distance(Position, listener.Position)) (Position, _sincePlaced) = (fire, 0);
        _timer = 0;
        if (_isPlaying) return;
        _isPlaying = true;
        _audioManager.PlayAudio(_commonAudioPool.RandomClip, pitch: null, isLooped: true, playedCallback: null);
        foreach (var single in _disabledWhenPlaying) single.SetActive(false);
    }

    void Stop()
    {
        if (!_isPlaying) return;
        _isPlaying = false;
        _audioManager.StopCurrentSmoothly(_clipFadingTime);
        foreach (var single in _disabledWhenPlaying) single.SetActive(true);
    }
}
