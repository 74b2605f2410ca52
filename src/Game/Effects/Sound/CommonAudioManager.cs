namespace Fenholt.Effects;

/// <summary>One burning sound for everything that burns: it goes on as long as anybody takes damage from fire.</summary>
public sealed class CommonAudioManager : Component
{
    public AudioPool _commonAudioPool = null!;
    public AudioManager _audioManager = null!;
    public float _clipFadingTime = 2;

    /// <summary>How long it outlives the last damage.</summary>
    public float _stopBurningDelay = 2;

    /// <summary>Single fires that would only be heard twice.</summary>
    public List<SceneObject> _disabledWhenPlaying = [];

    bool _isPlaying;
    float _timer;

    protected override void OnFrame()
    {
        if (_timer >= _stopBurningDelay) Stop();
        else _timer += World.Time.Delta;
    }

    public void ContinueSoundPlaying()
    {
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
