namespace Fenholt.Services;

/// <summary>Where players' opinions of the game are collected. A failure says why.</summary>
public interface IReviewManager
{
    Task RequestReviewFlow();
    Task LaunchReviewFlow();
}
