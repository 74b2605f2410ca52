namespace Fenholt.Units;

/// <summary>A woodcutter in chains. When he is freed, this component is removed.</summary>
public abstract class ChainedWoodcutter : Component
{
    public WoodCutterObject mainWoodCutterBehaviour = null!;
    public WoodCutterAnimationController anim = null!;
    public Collider mainCollider = null!;
    public AudioManager audioMag = null!;
    public AudioPool chainDrop = null!;

    UnitsGlobalManager _units = null!;

    public bool Free { get; private set; }
    public Movement Movement => mainWoodCutterBehaviour.Movement;

    [Inject]
    void Construct(UnitsGlobalManager units) => _units = units;

    protected override void OnFirstRun() => anim.EnableChains(true);

    protected void LeaveOwner()
    {
        Free = true;
        Transform.SetParent(null);
        Movement.useTransformValue = false;
        Movement.Enabled = mainWoodCutterBehaviour.Enabled = mainCollider.Enabled = true;
        audioMag.PlayAudio(chainDrop);
        anim.EnableChains(false);
        // Creates his record, so that he is there on the next day.
        _units.spawner.Enlist(mainWoodCutterBehaviour);
        Destroy();
    }
}
