namespace Fenholt.Services;

/// <summary>Asks the player for a rating, once on each device.</summary>
public sealed class ReviewCreator : Component
{
    const string ViewCount = "ViewReviewCount";

    public Template _reviewProcessingTemplate = null!;

    /// <summary>The most times that the question is shown.</summary>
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
