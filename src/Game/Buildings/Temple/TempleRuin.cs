namespace Fenholt.Buildings;

/// <summary>The ruin of the temple. Once it has been rebuilt, it stands until the village is started anew.</summary>
public sealed class TempleRuin : Component
{
    public required BuyFunc purchase;
    public required SceneObject ruin;
    public required SceneObject temple;

    StoryProgress _progress = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _progress = new(data);

    protected override void OnFirstRun()
    {
        ruin.SetActive(!_progress.IsTempleRebuilt);
        temple.SetActive(_progress.IsTempleRebuilt);
        purchase.onBought.AddListener(() => _progress.IsTempleRebuilt = true);
    }
}
