namespace Fenholt.Scenes;

/// <summary>Asks for confirmation if the player starts the night while a wall is in ruins or under construction without builders.</summary>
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
