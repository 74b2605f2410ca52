namespace Fenholt.Units;

/// <summary>Drums for the hero and never leaves its place.</summary>
public sealed class DrummerObject : UnitObject
{
    const float LowestPitch = 0.6f;

    public required DrummerAnimationController animController;
    public required AudioSource drumHitSound;
    public required AudioPool drumHits;

    /// <summary>Effects of each beat: a wave that spreads from the drum, and particles that jump off it.</summary>
    public required ParticleSystem drumSoundWave;
    public required ParticleSystem drumHitVFX;

    /// <summary>The drummer never joins the squad.</summary>
    public override bool Occupied => true;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetDestination(Position);
    }

    public override void Die()
    {
        base.Die();
        animController.Drumming(false);
    }

    public void DrumHit()
    {
        PlayDrumSound();
        drumSoundWave.Emit(1);
        drumHitVFX.Emit(2);
    }

    public void PlayDrumSound()
    {
        drumHitSound.Clip = drumHits.RandomClip;
        drumHitSound.Pitch = World.Random.Range(LowestPitch, 1);
        drumHitSound.Play();
    }
}
