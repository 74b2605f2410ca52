namespace Fenholt.Places;

/// <summary>Where vampires spend the day, behind a door that only an engineer gets open.</summary>
public sealed class Crypt : Component
{
    /// <summary>Blows that the door takes.</summary>
    public const int Durability = 3;

    /// <summary>Shown when the door is gone.</summary>
    public Room? door;
    public ParticleSystem? doorbreakfx;

    /// <summary>Tell who opens it.</summary>
    public readonly List<SceneObject> signs = [];

    Animator _anim = null!;
    StoryProgress _progress = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _progress = new(data);

    protected override void OnCreated() => _anim = Require<Animator>();

    protected override void OnFirstRun()
    {
        if (_progress.IsCryptOpen) Break();
    }

    public void Shake() => _anim.SetTrigger("Shake");

    public void Break()
    {
        _progress.IsCryptOpen = true;
        doorbreakfx?.Play();
        _anim.SetBool("Broken", true);
        Require<BoxCollider>().Enabled = false;
        Object.GetBelow<CryptInteractionZone>()?.Destroy();
        foreach (var sign in signs) sign.SetActive(false);
        door?.Object.SetActive(true);
    }
}
