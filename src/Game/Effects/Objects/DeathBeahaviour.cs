namespace Fenholt.Effects;

/// <summary>One way to die: another figure takes the place of the living one.</summary>
public sealed class DeathBeahaviour : Component
{
    public readonly SceneEvent onDeath = [];
    public readonly SceneEvent onRise = [];

    public SceneObject? deathObject;
    public PictureRenderer[] spritesToHide = [];
    public ParticleSystem[] particlesToPlay = [];
    public AudioManager? audioManager;
    public AudioPool? audioPool;

    /// <summary>None: the other figure dies by itself when it appears.</summary>
    public Animator? animator;
    public string dieTrigger = "Die";

    public void StartAction()
    {
        deathObject?.SetActive(true);
        foreach (var sprite in spritesToHide) sprite.Enabled = false;
        foreach (var particles in particlesToPlay) particles.Play();
        onDeath.Invoke();
        audioManager?.PlayAudio(audioPool);
        animator?.SetTrigger(dieTrigger);
    }

    /// <summary>For one who gets a second life.</summary>
    public void TakeBack()
    {
        deathObject?.SetActive(false);
        foreach (var sprite in spritesToHide) sprite.Enabled = true;
        onRise.Invoke();
    }
}
