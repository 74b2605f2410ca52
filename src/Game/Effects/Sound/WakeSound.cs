namespace Fenholt.Effects;

/// <summary>Heard each time its object wakes, now in this take and now in that.</summary>
public sealed class WakeSound : Component
{
    public required AudioPool sound;

    protected override void OnEnabled() => Require<AudioSource>().PlayOneShot(sound.RandomClip);
}
