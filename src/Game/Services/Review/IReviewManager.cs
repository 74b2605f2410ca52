namespace Fenholt.Services;

/// <summary>Collects the reviews of players.</summary>
public interface IReviewManager
{
    Task RequestReviewFlow();
    Task LaunchReviewFlow();
}
