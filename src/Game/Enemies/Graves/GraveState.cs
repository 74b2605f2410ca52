namespace Fenholt.Enemies;

/// <summary>Whatever a grave does, its end comes first.</summary>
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
