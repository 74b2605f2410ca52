namespace Fenholt.Story;

/// <summary>The box for the story's conversations.</summary>
public sealed class MajorDialogueBox : Component
{
    public required DialogueAppearer DialogueAppearer { get; init; }
    public required DialogueController DialogueController { get; init; }

    /// <summary>A picture for each <see cref="Speaker"/>.</summary>
    public SceneObject[] Speakers { get; init; } = [];

    /// <summary>The pictures of the keys that turn a page: for conversations that the player has started, and for all others.</summary>
    public SceneObject? UseKey { get; init; }
    public SceneObject? OtherKey { get; init; }

    public enum Speaker { Elder, VampireLord, Monk, Hero }

    public void LetSpeak(Speaker speaker)
    {
        for (var i = 0; i < Speakers.Length; i++) Speakers[i].SetActive(i == (int)speaker);
    }

    public void ShowKey(bool isUseKey)
    {
        UseKey?.SetActive(isUseKey);
        OtherKey?.SetActive(!isUseKey);
    }
}
