namespace Fenholt.Scenes;

/// <summary>Asked before the night is let in through a wall that lies in ruins, or on which nobody builds.</summary>
static class NightQuestion
{
    public static SceneObject Build(SkipNightModule night, StoryTeller story)
    {
        var question = night.question = QuestionWindow.Build(Phrase.Of("open-wall.title"), Phrase.Of("open-wall.wait"), Phrase.Of("open-wall.night"));
        question.DisplayText(Phrase.Of("open-wall.site"));
        story.Interruptions.Add(() => question.Object.Active);
        return question.Object;
    }
}
