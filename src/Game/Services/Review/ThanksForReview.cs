namespace Fenholt.Services;

/// <summary>This game belongs to no store, so an opinion stays on this computer; the player is thanked for it.</summary>
public sealed class ThanksForReview : Component, IReviewManager
{
    const int MillisecondsToRead = 2500;

    public Label question = null!;

    public Task RequestReviewFlow() => World.Tasks.NextFrame();

    public Task LaunchReviewFlow()
    {
        question.Text = "Thank you! The village will hear of it. Nobody else will: your stars stay on this computer.";
        return World.Tasks.Delay(MillisecondsToRead, this);
    }
}
