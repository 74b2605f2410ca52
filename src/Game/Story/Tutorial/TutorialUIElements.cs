namespace Fenholt.Story;

/// <summary>The interface that all lessons of a scene share: a frame with a text, and a dimmed background.</summary>
public sealed class TutorialUIElements
{
    /// <summary>On the same object as the frame. It pauses the game while the frame is shown.</summary>
    public required TutorialFrame Frame { get; init; }
    public required Button NextButton { get; init; }
    public required Label mainText { get; init; }
    public required UIRect mainFrame { get; init; }

    /// <summary>Blocks the pointer everywhere except in the lesson.</summary>
    public required SceneObject blockedRaycastObject { get; init; }
    public required SceneObject Background { get; init; }
    public required Canvas Canvas { get; init; }

    public void SetActiveTutorialFrame(bool value, bool needNextButton, bool blockedObject)
    {
        // A second press was meant for this text, and not for the button that is selected next.
        if (!value && mainFrame.Object.Active) Frame.World.Interface.Selection.Rest(UseKey.Rest);
        NextButton.Object.SetActive(needNextButton);
        // Without "Next" a click beside the text does nothing, and must not take the keys from the button that is wanted instead.
        blockedRaycastObject.Require<Button>().Interactable = needNextButton;
        blockedRaycastObject.SetActive(blockedObject);
        mainFrame.Object.SetActive(value);
    }

    public void SetText(ConversationConfiguration text) => mainText.Phrase = text.LocalizedText;
    public void EnableBackground(bool value) => Background.SetActive(value);
    public void SetFrameAnchorPosition(Vector2 place) => mainFrame.AnchoredPosition = place;
}
