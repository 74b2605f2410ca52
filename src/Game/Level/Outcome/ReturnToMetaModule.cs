namespace Fenholt.Level;

/// <summary>The way out of a level: whoever must save hears of it first.</summary>
public sealed class ReturnToMetaModule : Component
{
    public string metaSceneID = "MetaScene";

    SceneLoaderService _sceneLoader = null!;
    GameEventBus _gameEventBus = null!;
    UserDataAccessService _data = null!;

    [Inject]
    public void Construct(SceneLoaderService sceneLoader, GameEventBus gameEventBus, UserDataAccessService data) =>
        (_sceneLoader, _gameEventBus, _data) = (sceneLoader, gameEventBus, data);

    public void ReturnToMeta() => Leave(byUserIntent: false);

    /// <summary>For a button that leaves a day before its end.</summary>
    public void ReturnToMetaByUserIntent() => Leave(byUserIntent: true);

    /// <summary>Out of the day to somewhere else than the map.</summary>
    public void LeaveFor(string sceneID) => Leave(byUserIntent: true, sceneID);

    /// <summary>The rest of the day begins again, in the same village.</summary>
    public void PlayAgain()
    {
        SaveAndStop(byUserIntent: true);
        _data.PrepareSetTry(_data.progress.current_active_map, _data.progress.current_active_set);
        LevelingManager.RestartLevel(World);
    }

    /// <summary>For whoever leads on from here by himself.</summary>
    public void SaveAndStop(bool byUserIntent)
    {
        World.Time.ReleaseSceneHolds();
        try { _gameEventBus.PostEvent(new GoToMetaEvent(byUserIntent, World.Clock.GetLocalNow().DateTime)); }
        catch (Exception error)
        {
            Log.Error($"Error occured when posting GoToMetaEvent {(byUserIntent ? "by user intent " : "")}. " +
                $"Go to meta performed but something may not saved.\n{error.Message}\n{error.StackTrace}");
        }
        // While the next scene is on its way, nobody may fall whose record has just been saved.
        World.Time.Hold(this);
    }

    void Leave(bool byUserIntent, string? sceneID = null)
    {
        SaveAndStop(byUserIntent);
        Log.Info(byUserIntent ? "Returning to meta(user intent)" : "Returning to meta");
        _sceneLoader.LoadScene(sceneID ?? metaSceneID, withtransition: true, withDelay: false, seconds: 0);
    }
}
