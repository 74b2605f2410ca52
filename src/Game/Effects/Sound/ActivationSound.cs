namespace Fenholt.Effects;

/// <summary>Plays a random variant of a sound whenever its object is activated.</summary>
public sealed class ActivationSound : Component
{
    public required AudioPool sound;

    protected override void OnEnabled() => Require<AudioSource>().PlayOneShot(sound.RandomClip);
}
