namespace Fenholt.Enemies;

/// <summary>The parts of a vampire that the scripts of its dungeon work with.</summary>
public sealed class VampireExposedComponents : Component
{
    public StateManager _stateManager = null!;
    public Collider _collider = null!;
    public VampireAnimationController _animationController = null!;
    public SortingGroup? _sortingGroup;
    public EnemyAIBehaviourModifier _aiModifier = null!;

    /// <summary>Only those of the crypt talk.</summary>
    public DialoguePlayer? _dialoguePlayer;
    public DialogueAppearer? _dialogueApearer;

    public StateManager StateManager => _stateManager;
    public Collider Collider => _collider;
    public VampireAnimationController AnimationController => _animationController;
    public SortingGroup? SortingGroup => _sortingGroup;
    public EnemyAIBehaviourModifier AiModifier => _aiModifier;
    public DialoguePlayer? DialoguePlayer => _dialoguePlayer;
    public DialogueAppearer? DialogueApearer => _dialogueApearer;
}
