namespace Fenholt.Effects;

/// <summary>Plays one random piece after another.</summary>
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

/// <summary>Does nothing, because the blood moon controls its own music.</summary>
public sealed class BloodMoonMusicState : State
{
    public EnvironmentMusicState? _environmentMusicState;
    public AudioController? _bloodMoonAudioController;

    public override State RunCurrentState() => this;
}
