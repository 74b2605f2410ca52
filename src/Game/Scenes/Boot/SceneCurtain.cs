/*
 * Puts a plum image one order above the loading screen and fades it out when a scene has loaded.
 * Construct subscribes Rise to the loader, and OnCreated fetches the transition that Rise uses, so
 * OnCreated has to run before the second load is reported.
 */
namespace Fenholt.Scenes;

/// <summary>Fades every scene in, except for the first: it continues the picture of the start.</summary>
sealed class SceneCurtain : Component
{
    const float Seconds = 0.35f;

    ScreenTransition _darkness = null!;
    /// <summary>
    /// Cleared by the first call of Rise, which skips the fade; the second call is the first that
    /// plays it.
    /// </summary>
    bool _isFirst = true;

    public static SceneObject Build() => new("Curtain")
    {
        Components =
        {
            new Canvas { Layer = SortingLayer.Top, Order = ScreenOrder.Loading + 1 }, new UIRect(),
            new Image { Color = Look.Plum, TakesPointer = false },
            new ScreenTransition { Entries = [new() { FadeOutTime = Seconds }] }, new SceneCurtain(),
        },
    };

    [Inject]
    void Construct(SceneLoaderService loader) => loader.OnSceneLoaded += Rise;

    protected override void OnCreated() => _darkness = Require<ScreenTransition>();

    void Rise()
    {
        if (!_isFirst)
        {
            _darkness.Play();
            _darkness.FadeOut();
        }
        _isFirst = false;
    }
}
