namespace Fenholt.Effects;

/// <summary>Replaces a living figure by a dying one, for one kind of death.</summary>
public sealed class DeathBeahaviour : Component
{
    public readonly SceneEvent onDeath = [];
    public readonly SceneEvent onRise = [];

    public SceneObject? deathObject;
    public PictureRenderer[] spritesToHide = [];
    public ParticleSystem[] particlesToPlay = [];
    public AudioManager? audioManager;
    public AudioPool? audioPool;

    /// <summary>Null: the dying figure starts its animation by itself.</summary>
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

    /// <summary>Shows the living figure again, for a character that is revived.</summary>
    public void TakeBack()
    {
        deathObject?.SetActive(false);
        foreach (var sprite in spritesToHide) sprite.Enabled = true;
        onRise.Invoke();
    }
}
