namespace Fenholt.Story;

/// <summary>What all lessons of a scene speak through: a frame with a text, and a dimming behind it.</summary>
public sealed class TutorialUIElements
{
    /// <summary>Stands on the frame, and stops the game while that shows.</summary>
    public required TutorialFrame Frame { get; init; }
    public required Button NextButton { get; init; }
    public required Label mainText { get; init; }
    public required UIRect mainFrame { get; init; }

    /// <summary>Keeps the pointer from everything but the lesson.</summary>
    public required SceneObject blockedRaycastObject { get; init; }
    public required SceneObject Background { get; init; }
    public required Canvas Canvas { get; init; }

    public void SetActiveTutorialFrame(bool value, bool needNextButton, bool blockedObject)
    {
        // Whoever presses once too often meant these words, and not the button that is offered after them.
        if (!value && mainFrame.Object.Active) Frame.World.Interface.Selection.Rest(UseKey.Rest);
        NextButton.Object.SetActive(needNextButton);
        blockedRaycastObject.SetActive(blockedObject);
        mainFrame.Object.SetActive(value);
    }

    public void SetText(ConversationConfiguration text) => mainText.Phrase = text.LocalizedText;
    public void EnableBackground(bool value) => Background.SetActive(value);
    public void SetFrameAnchorPosition(Vector2 place) => mainFrame.AnchoredPosition = place;
}
