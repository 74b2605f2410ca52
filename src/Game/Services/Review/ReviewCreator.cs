namespace Fenholt.Services;

/// <summary>Asks the player what he thinks of the game, once on each device.</summary>
public sealed class ReviewCreator : Component
{
    const string ViewCount = "ViewReviewCount";

    public Template _reviewProcessingTemplate = null!;

    /// <summary>How often he is asked at most.</summary>
    public int reviewCount = 1;

    Preferences _preferences = null!;

    [Inject]
    void Construct(Preferences preferences) => _preferences = preferences;

    public void CreateReview(Container container)
    {
        var count = _preferences.GetInt(ViewCount);
        if (count >= reviewCount) return;
        container.Create(_reviewProcessingTemplate).Require<ReviewProcessingInApp>().Initialize();
        _preferences.SetInt(ViewCount, count + 1);
    }

    [ButtonMethod("Let the player be asked for a review again")]
    public void ClearPrefs() => _preferences.Delete(ViewCount);
}
