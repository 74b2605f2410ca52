namespace Fenholt.Services;

/// <summary>This game belongs to no store, so an opinion stays on this computer; the player is thanked for it.</summary>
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
