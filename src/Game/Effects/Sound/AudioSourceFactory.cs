namespace Fenholt.Effects;

/// <summary>Creates audio sources with the settings of a given one, on its own object.</summary>
public sealed class AudioSourceFactory : Component
{
    public required AudioSource _donor;

    public AudioSource Create() => Object.Add(new AudioSource
    {
        Group = _donor.Group,
        PlayWhenEnabled = _donor.PlayWhenEnabled,
        Volume = _donor.Volume,
        Mute = _donor.Mute,
        Loop = _donor.Loop,
        Priority = _donor.Priority,
        Everywhere = _donor.Everywhere,
    });
}
