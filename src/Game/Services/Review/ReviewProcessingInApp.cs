namespace Fenholt.Services;

/// <summary>The window with the stars. A player who likes the game is asked for a review.</summary>
public sealed class ReviewProcessingInApp : Component
{
    public required SelectRating selectRating;
    public required ScrollModal scrollModal;
    public required IReviewManager reviewManager;

    public void Initialize()
    {
        selectRating.OnOpenReview += OpenReview;
        selectRating.OnCloseModal += CloseModal;
    }

    public void OpenReview() => World.Tasks.Forget(Review());

    public void CloseModal()
    {
        Cleanup();
        scrollModal.CloseScroll(destroy: true);
    }

    public void Cleanup()
    {
        selectRating.OnOpenReview -= OpenReview;
        selectRating.OnCloseModal -= CloseModal;
    }

    async Task Review()
    {
        try
        {
            await reviewManager.RequestReviewFlow();
            await reviewManager.LaunchReviewFlow();
            Log.Info("Launch In-App Review is Successful");
        }
        catch (Exception error)
        {
            // Keep the window open, so that the player can try again.
            Log.Error(error.Message);
            return;
        }
        if (!IsDestroyed) CloseModal();
    }
}
