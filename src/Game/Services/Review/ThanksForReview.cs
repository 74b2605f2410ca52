namespace Fenholt.Services;

/// <summary>Thanks the player for his review. The game is in no store, so the review stays on this computer.</summary>
public sealed class ThanksForReview : Component, IReviewManager
{
    const int MillisecondsToRead = 2500;

    public required Label question;

    public Task RequestReviewFlow() => World.Tasks.NextFrame();

    public Task LaunchReviewFlow()
    {
        question.Phrase = Phrase.Of("review.thanks");
        return World.Tasks.Delay(MillisecondsToRead, this);
    }
}
