namespace Fenholt.Enemies;

/// <summary>The parts of a vampire that the scripts of its dungeon work with.</summary>
public sealed class VampireExposedComponents : Component
{
    public StateManager StateManager { get; set; } = null!;
    public Collider Collider { get; set; } = null!;
    public VampireAnimationController AnimationController { get; set; } = null!;
    public EnemyAIBehaviourModifier AiModifier { get; set; } = null!;

    /// <summary>Only those of the crypt talk.</summary>
    public DialoguePlayer? DialoguePlayer { get; set; }
    public DialogueAppearer? DialogueApearer { get; set; }

    public SortingGroup? SortingGroup { get; set; }
}
