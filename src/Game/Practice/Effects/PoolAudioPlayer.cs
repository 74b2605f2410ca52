namespace Fenholt.Practice;

/// <summary>Lets the scene's wiring play a sound without an argument.</summary>
public class PoolAudioPlayer : Component
{
    public AudioPool? _pool;
    public required AudioManager _manager;

    public void PlayRandomAudioFromPool() => _manager.PlayAudio(_pool);
}
