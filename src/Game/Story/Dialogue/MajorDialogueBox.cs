namespace Fenholt.Story;

/// <summary>The box for the story's conversations.</summary>
public sealed class MajorDialogueBox : Component
{
    public required DialogueAppearer DialogueAppearer { get; init; }
    public required DialogueController DialogueController { get; init; }

    /// <summary>A picture for each <see cref="Speaker"/>.</summary>
    public SceneObject[] Speakers { get; init; } = [];

    /// <summary>The one that turns a page, as long as it does.</summary>
    public SceneObject? Key { get; init; }

    public enum Speaker { Elder, VampireLord, Monk, Hero }

    public void LetSpeak(Speaker speaker)
    {
        for (var i = 0; i < Speakers.Length; i++) Speakers[i].SetActive(i == (int)speaker);
    }
}
