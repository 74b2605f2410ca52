/*
 * Drives a picture speech box with two animators, one for the box and one for the speech. Opening,
 * closing and playing only set triggers, while visibility is switched separately through Show.
 */
namespace Fenholt.Story;

/// <summary>A speech box for characters that speak in pictures.</summary>
public sealed class DialogueBox : Component
{
    static readonly int s_startDialogueHash = Animator.HashOf("StartDialogue");
    static readonly int s_openDialogueBoxHash = Animator.HashOf("OpenDialogueBox");
    static readonly int s_closeDialogueBoxHash = Animator.HashOf("CloseDialogueBox");

    public required PictureRenderer _dialogueBox;

    /// <summary>The pictures that are shown as speech.</summary>
    public required SceneObject _dialogueSpritesHolder;
    public required Animator _dialogueBoxAnimator;
    public required Animator _dialogueAnimator;

    public void OpenDialogueBox(bool open) => _dialogueBoxAnimator.SetTrigger(open ? s_openDialogueBoxHash : s_closeDialogueBoxHash);
    public void PlayDialogue() => _dialogueAnimator.SetTrigger(s_startDialogueHash);
    public void EnableDialogueBox() => Show(true);
    public void DisableDialogueBox() => Show(false);

    /// <summary>
    /// Switches both together, because disabling the renderer component alone does not deactivate
    /// the object that holds the pictures.
    /// </summary>
    void Show(bool isShown)
    {
        _dialogueBox.Enabled = isShown;
        _dialogueSpritesHolder.SetActive(isShown);
    }
}
