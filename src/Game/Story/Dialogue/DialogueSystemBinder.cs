namespace Fenholt.Story;

/// <summary>Opens the speech box on its object while the hero is in range, unless a conversation is shown.</summary>
public sealed class DialogueSystemBinder : Component
{
    public required LightWeightSpotRange _spotRange;

    /// <summary>Raised when the box opens or closes.</summary>
    public readonly SceneEvent<bool> onTurn = [];

    DialogueBox _dialogueBox = null!;
    [Inject(Optional = true)] StoryTeller? _story = null;
    bool _isOpen;

    protected override void OnCreated() => _dialogueBox = Require<DialogueBox>();
    protected override void OnFrame() => Turn(_spotRange.CollidedWithObstacle && _story is not { HasFloor: true });
    protected override void OnDisabled() => Turn(false);

    void Turn(bool isOpen)
    {
        if (isOpen == _isOpen) return;
        _isOpen = isOpen;
        _dialogueBox.OpenDialogueBox(isOpen);
        onTurn.Invoke(isOpen);
    }
}
