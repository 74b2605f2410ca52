namespace Fenholt.Practice;

/// <summary>Removes its object when the sound has ended.</summary>
public sealed class ClearSound : Component
{
    public AudioSource? audioSource;

    public void SetAudioSource(AudioSource source) => audioSource = source;

    protected override void OnFrame()
    {
        if (audioSource is { IsPlaying: false }) Object.Destroy();
    }
}
