namespace Fenholt.Level;

/// <summary>The one way out of a level, also for whoever ends the program: all that must be saved is saved first.</summary>
public sealed class ReturnToMetaModule : Component
{
    public string metaSceneID = "MetaScene";

    SceneLoaderService _sceneLoader = null!;
    GameEventBus _gameEventBus = null!;
    AppHost _host = null!;

    [Inject]
    public void Construct(SceneLoaderService sceneLoader, GameEventBus gameEventBus, AppHost host) =>
        (_sceneLoader, _gameEventBus, _host) = (sceneLoader, gameEventBus, host);

    public void ReturnToMeta() => Leave(metaSceneID, byUserIntent: false);

    /// <summary>For a button that leaves a day before its end.</summary>
    public void ReturnToMetaByUserIntent() => Leave(metaSceneID);

    /// <summary>The day can be gone on with later.</summary>
    public void Leave(string scene) => Leave(scene, byUserIntent: true);

    protected override void OnQuitting()
    {
        // Whoever starts the program anew has just put another save in the place of this one.
        if (!_host.WantsToRestart) Close(byUserIntent: true);
    }

    void Leave(string scene, bool byUserIntent)
    {
        World.Time.ReleaseSceneHolds();
        // While the next scene is on its way, nobody may fall whose record has just been saved.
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
