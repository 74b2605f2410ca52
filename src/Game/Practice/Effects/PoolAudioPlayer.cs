namespace Fenholt.Practice;

/// <summary>Lets a scene event play a sound without passing an argument.</summary>
public class PoolAudioPlayer : Component
{
    public AudioPool? _pool;
    public required AudioManager _manager;

    public void PlayRandomAudioFromPool() => _manager.PlayAudio(_pool);
}
