namespace Fenholt.Places;

/// <summary>Who sleeps in the crypt, and whether the hero is with them.</summary>
public sealed class VampireDungeonContext : Component
{
    public SceneObject[] _vampiresGO = [];
    public VampireWakeUpTriggerZone _triggerZone = null!;
    public MoveZone _moveZone = null!;

    public SceneObject[] VampiresGO => _vampiresGO;
    public VampireWakeUpTriggerZone TriggerZone => _triggerZone;
    public Vampire[] Vampires => field ??= Array.ConvertAll(_vampiresGO, static vampire => vampire.GetBelow<Vampire>(includeInactive: true)!);
    public bool PlayerInside { get; private set; }

    protected override void OnEnabled()
    {
        _moveZone.OnEnterPlayer += Enter;
        _moveZone.OnExitPlayer += Leave;
    }

    protected override void OnDisabled()
    {
        _moveZone.OnEnterPlayer -= Enter;
        _moveZone.OnExitPlayer -= Leave;
    }

    public void SetPlayerInside(bool value) => PlayerInside = value;

    void Enter() => SetPlayerInside(true);
    void Leave() => SetPlayerInside(false);
}
