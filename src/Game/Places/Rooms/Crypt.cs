namespace Fenholt.Places;

/// <summary>The entrance of a crypt. Only an engineer can break its door.</summary>
public sealed class Crypt : Component
{
    /// <summary>Hits until the door breaks.</summary>
    public const int Durability = 3;

    /// <summary>The way inside, shown when the door is broken.</summary>
    public Room? door;
    public ParticleSystem? doorbreakfx;

    /// <summary>Signs that say who can open the door. Hidden once it is open.</summary>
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
