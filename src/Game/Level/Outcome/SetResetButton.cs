/*
 * Restarts the active set once the player has confirmed it. OpenResetSetModal gives ResetProgress
 * to the window as a callback, and Yes runs it and hides the window, while No only hides it.
 * ResetProgress looks up the active map and set, lets RestartSet rewrite their progress and, for a
 * button within a level, reloads the scene.
 */
namespace Fenholt.Level;

/// <summary>Resets the current set after a confirmation.</summary>
public sealed class SetResetButton : Component
{
    public required SetResetWindow window;

    /// <summary>True for a button within a level, which then restarts.</summary>
    public bool resetLevelUponProgressReset;

    UserDataAccessService _dataAcessSrvc = null!;
    SceneLoaderService _sceneLoaderService = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAcessSrvc, SceneLoaderService sceneLoaderService) =>
        (_dataAcessSrvc, _sceneLoaderService) = (dataAcessSrvc, sceneLoaderService);

    public void OpenResetSetModal() => window.Open(ResetProgress);

    public void ResetProgress()
    {
        var (mapId, setId) = (_dataAcessSrvc.progress.current_active_map, _dataAcessSrvc.progress.current_active_set);
        if (_dataAcessSrvc.GetMapData(mapId) is not { } map
            || _dataAcessSrvc.configs.getMapConfigData(mapId) is not { } mapConfig
            || _dataAcessSrvc.tryGetSetData(mapId, setId) is not { } set)
        {
            // All three lookups must succeed before anything is changed, so a missing record
            // leaves the progress as it was.
            Log.Error($"Set \"{setId}\" of map \"{mapId}\" not found. It was not reset");
            return;
        }
        _dataAcessSrvc.RestartSet(map, mapConfig, set);
        if (!resetLevelUponProgressReset) return;
        _dataAcessSrvc.saving.AllowDataSaving();
        // Comes after the reset, because scene objects may still hold records of the old
        // settlement.
        _sceneLoaderService.ReloadScene();
    }
}

/// <summary>Asks the player before a set is reset.</summary>
public sealed class SetResetWindow : Component
{
    Action? _resetSetAction;

    public void Open(Action resetSetAction)
    {
        _resetSetAction = resetSetAction;
        Object.SetActive(true);
    }

    public void Yes()
    {
        _resetSetAction?.Invoke();
        Close();
    }

    public void No() => Close();
    public void Close() => Object.SetActive(false);
}
