/*
 * Runs the flame between Open and Close, while Burn is called in each frame with a target. Burn
 * spends fuel and attacks at fixed intervals, and changes to the splutter once the fuel is down to
 * the least amount. The flag _flows tells whether the full flame is on.
 */
namespace Fenholt.Units;

/// <summary>
/// The flame, with its look, its sound, and the bursts that set targets on fire. With little oil it only splutters and burns nothing.
/// </summary>
public sealed class FlameJet : Component
{
    public required Flamethrower_FuelContainer _fuelContainer;
    public required FlamethrowerAnimationController animator;
    public required MeleeAttack attack;
    public required ParticleSystem fireParticles;
    public required ParticleSystem lowFuelParticles;

    public required SceneObject fireLight;
    public required AudioManagerPyro pyroAudio;
    public required AudioSource flamethrowerLoopSource;
    public required AudioPool flameThrowerStartSound;
    public required AudioPool flameThrowerStopSound;
    public required AudioPool lowFuelSound;

    /// <summary>Seconds between two bursts.</summary>
    public float attackTime = 0.5f;
    public float _lowFuelPercentage = 0.35f;

    double _nextBurst;
    bool _flows;

    /// <summary>
    /// With a capacity of 100 and a share of 0.35 this is 35 units.
    /// </summary>
    float LeastFuel => _lowFuelPercentage * _fuelContainer.Capacity;

    protected override void OnDisabled() => Close();

    public void Open()
    {
        // The first burst comes only after a full interval, so reopening the jet in every frame
        // would put it off for ever.
        _nextBurst = World.Time.Now + attackTime;
        animator.Attacking(true);
        if (_fuelContainer.CurrentFuel > LeastFuel) Flow();
    }

    /// <summary>Called in every frame with an enemy in reach.</summary>
    public void Burn()
    {
        if (_fuelContainer.CurrentFuel <= LeastFuel) Cough();
        if (World.Time.Now < _nextBurst) return;
        _nextBurst = World.Time.Now + attackTime;
        _fuelContainer.ConsumeFuel();
        // Checked after the fuel is spent: from 40, a burst of 5 leaves 35 and still attacks,
        // while the next leaves 30 and only makes the sound.
        if (_fuelContainer.CurrentFuel >= LeastFuel) attack.FireAttackWithBoxCast();
        else pyroAudio.PlayAudio(lowFuelSound);
    }

    public void Close()
    {
        animator.Attacking(false);
        animator.LowFuel(false);
        lowFuelParticles.Stop();
        // A flame that already died down for lack of oil, or was closed before, gives no stop
        // sound.
        if (_flows) pyroAudio.PlayAudio(flameThrowerStopSound);
        Ebb();
    }

    void Flow()
    {
        _flows = true;
        fireParticles.Play();
        fireLight.SetActive(true);
        pyroAudio.PlayAudio(flameThrowerStartSound);
        flamethrowerLoopSource.Play();
    }

    void Cough()
    {
        // Burn calls this in every frame, so running particles mean that the change is already
        // made.
        if (lowFuelParticles.IsEmitting) return;
        Log.Info("Stopping fire particles");
        Ebb();
        animator.LowFuel(true);
        lowFuelParticles.Play();
    }

    void Ebb()
    {
        _flows = false;
        fireParticles.Stop();
        fireLight.SetActive(false);
        flamethrowerLoopSource.Stop();
    }
}
