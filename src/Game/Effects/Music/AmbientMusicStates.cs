namespace Fenholt.Effects;

/// <summary>Keeps one piece after the other playing.</summary>
public sealed class EnvironmentMusicState : State
{
    public BloodMoonMusicState? _bloodMoonMusicState;
    public required AudioController _environmentMusicController;

    public override State RunCurrentState()
    {
        if (_environmentMusicController.AudioSource.IsPlaying) return this;
        _environmentMusicController.SetRandomSound();
        _environmentMusicController.Restart();
        return this;
    }
}

/// <summary>Leaves the music to the blood moon itself.</summary>
public sealed class BloodMoonMusicState : State
{
    public EnvironmentMusicState? _environmentMusicState;
    public AudioController? _bloodMoonAudioController;

    public override State RunCurrentState() => this;
}
