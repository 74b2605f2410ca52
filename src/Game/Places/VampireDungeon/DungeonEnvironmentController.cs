namespace Fenholt.Places;

/// <summary>The moving parts of the crypt: gate, coffins, lights and a caged zombie.</summary>
public sealed class DungeonEnvironmentController : Component
{
    static readonly int s_forceDoor = Animator.HashOf("ForceDoor");
    static readonly int s_openCoffin = Animator.HashOf("OpenCoffin");

    /// <summary>Animates the gate.</summary>
    public required Animator _dungeonAnimator;
    public Animator[] _coffins = [];
    public ParticleSystem[] _lightsVFX = [];

    /// <summary>Flies off when the coffins open.</summary>
    public required SceneObject _leftCoffingTop;
    public required ParticleSystem _openCoffinVFX;

    /// <summary>Pushes against the gate until it opens.</summary>
    public required SceneObject _cagedZombie;

    public void OpenDoor(bool open) => _dungeonAnimator.SetBool(s_forceDoor, open);

    public void OpenCoffin(bool open)
    {
        foreach (var coffin in _coffins) coffin.SetBool(s_openCoffin, open);
    }

    public void EnableLightVFX(bool shown)
    {
        foreach (var light in _lightsVFX) light.Object.SetActive(shown);
    }

    public void EnableCoffinTop(bool shown) => _leftCoffingTop.SetActive(shown);
    public void ActivateCagedZombie(bool active) => _cagedZombie.SetActive(active);
    public void PlayCoffinVFX() => _openCoffinVFX.Play();

    public void ResetDungeon() => SetShut(true);

    /// <summary>Closes the crypt, as before the first visit, or opens it, as after the vampires have been woken.</summary>
    public void SetShut(bool isShut)
    {
        OpenDoor(!isShut);
        OpenCoffin(!isShut);
        EnableLightVFX(isShut);
        EnableCoffinTop(isShut);
        ActivateCagedZombie(isShut);
    }
}
