namespace Fenholt.Level;

/// <summary>Leaves a level. Its state is saved before the next scene loads.</summary>
public sealed class ReturnToMetaModule : Component
{
    public string metaSceneID = "MetaScene";

    SceneLoaderService _sceneLoader = null!;
    GameEventBus _gameEventBus = null!;

    [Inject]
    public void Construct(SceneLoaderService sceneLoader, GameEventBus gameEventBus) => (_sceneLoader, _gameEventBus) = (sceneLoader, gameEventBus);

    public void ReturnToMeta() => Leave(metaSceneID, byUserIntent: false);

    /// <summary>For buttons that leave a day before its end.</summary>
    public void ReturnToMetaByUserIntent() => Leave(metaSceneID);

    /// <summary>The player can continue the day later.</summary>
    /// <param name="byUserIntent">Whether the state of the level is saved.</param>
    public void Leave(string scene, bool byUserIntent = true)
    {
        World.Time.ReleaseSceneHolds();
        // The level must not change any more once its state is saved.
        World.Time.Hold(this);
        World.AfterFrame(() =>
        {
            Close(byUserIntent);
            Log.Info(byUserIntent ? "Returning to meta(user intent)" : "Returning to meta");
            _sceneLoader.LoadScene(scene, withtransition: true, withDelay: false, seconds: 0);
        });
    }

    void Close(bool byUserIntent)
    {
        try { _gameEventBus.PostEvent(new GoToMetaEvent(byUserIntent, World.Clock.GetLocalNow().DateTime)); }
        catch (Exception error)
        {
            Log.Error($"Error occurred when posting GoToMetaEvent {(byUserIntent ? "by user intent " : "")}. " +
                $"Go to meta performed but something may not be saved.\n{error.Message}\n{error.StackTrace}");
        }
    }
}
