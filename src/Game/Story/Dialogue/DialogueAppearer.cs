namespace Fenholt.Story;

/// <summary>Opens and closes a dialogue box.</summary>
public sealed class DialogueAppearer : Component
{
    /// <summary>The height of the folded box, so that it does not look like a line.</summary>
    const float Folded = 0.35f;
    const float Seconds = 0.25f;

    public SceneObject _dialogueBox = null!;
    public AudioManager? _appearAudioManager;
    public AudioPool? _appearAudioPool;

    Tween? _reopening;

    public bool panelOpened { get; private set; }

    public void TextBoxApear()
    {
        if (panelOpened) return;
        panelOpened = true;
        ActivateDialogueBox();
        _appearAudioManager?.PlayAudio(_appearAudioPool);
        Unfold();
    }

    public void TextBoxDisapear()
    {
        if (!panelOpened) return;
        panelOpened = false;
        Fold().OnComplete(DeactivateDialogueBox);
    }

    /// <summary>Closes an open box, and opens it again in its new place.</summary>
    public void Reopen(Action move)
    {
        if (!panelOpened || _reopening is { IsOver: false }) return;
        _reopening = Fold().OnComplete(() =>
        {
            move();
            Unfold();
        });
    }

    public void ActivateDialogueBox() => _dialogueBox.SetActive(true);
    public void DeactivateDialogueBox() => _dialogueBox.SetActive(false);

    void Unfold()
    {
        _dialogueBox.Transform.KillTweens();
        _dialogueBox.Transform.ScaleTo(1, Seconds).From(new Vector3(1, Folded, 1)).Eased(Ease.OutBack).Unscaled();
    }

    Tween Fold()
    {
        _dialogueBox.Transform.KillTweens();
        return _dialogueBox.Transform.ScaleTo(new Vector3(1, Folded, 1), Seconds / 2).Unscaled();
    }
}
