namespace Fenholt.Places;

/// <summary>Where vampires spend the day, behind a door that only an engineer gets open.</summary>
public sealed class Crypt : Component
{
    /// <summary>Blows that the door takes.</summary>
    public const int Durability = 3;

    /// <summary>Shown when the door is gone.</summary>
    public Room? door;
    public ParticleSystem? doorbreakfx;

    Animator _anim = null!;
    DayMemory? _memory;
    bool _isBroken;

    [Inject(Optional = true)]
    void Remember(DayMemory? memory) => _memory = memory;

    protected override void OnCreated() => _anim = Require<Animator>();

    protected override void OnFirstRun()
    {
        if (_memory.IsTaken(Object, () => _isBroken)) Break();
    }

    public void Shake() => _anim.SetTrigger("Shake");

    public void Break()
    {
        _isBroken = true;
        doorbreakfx?.Play();
        _anim.SetBool("Broken", true);
        Require<BoxCollider>().Enabled = false;
        Object.GetBelow<CryptInteractionZone>()?.Destroy();
        door?.Object.SetActive(true);
    }
}
