namespace Fenholt.Enemies;

/// <summary>Base class of a grave's states. When the grave is destroyed, each of them switches to the destruction state.</summary>
public abstract class GraveState : State
{
    public GraveAnimationController graveAnimationController = null!;
    public DamageableObject damageableObject = null!;
    public DestructionGraveState destructionGraveState = null!;

    bool _isDead;

    protected override void OnEnabled() => damageableObject.Dead.AddListener(NoticeEnd);
    protected override void OnDisabled() => damageableObject.Dead.RemoveListener(NoticeEnd);

    public sealed override State? RunCurrentState() => _isDead ? destructionGraveState : GetNextState();

    protected abstract State? GetNextState();

    void NoticeEnd(DamageableObject dead) => _isDead = true;
}
