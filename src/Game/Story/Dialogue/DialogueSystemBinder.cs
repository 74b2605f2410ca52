namespace Fenholt.Story;

/// <summary>Opens the speech box on its object for as long as somebody stands in range.</summary>
public sealed class DialogueSystemBinder : Component
{
    public required LightWeightSpotRange _spotRange;

    DialogueBox _dialogueBox = null!;

    protected override void OnCreated() => _dialogueBox = Require<DialogueBox>();

    protected override void OnEnabled()
    {
        _spotRange.OnEnter += Open;
        _spotRange.OnExit += Close;
    }

    protected override void OnDisabled()
    {
        _spotRange.OnEnter -= Open;
        _spotRange.OnExit -= Close;
    }

    void Open() => _dialogueBox.OpenDialogueBox(true);
    void Close() => _dialogueBox.OpenDialogueBox(false);
}
