namespace Fenholt.Level;

/// <summary>Gives up the running set and begins it anew, if the player really means it.</summary>
public sealed class SetResetButton : Component
{
    public required SetResetWindow window;

    /// <summary>For a button within a level, which then starts again.</summary>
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
            Log.Error($"Set \"{setId}\" of map \"{mapId}\" not found. It was not reset");
            return;
        }
        _dataAcessSrvc.RestartSet(map, mapConfig, set);
        if (!resetLevelUponProgressReset) return;
        _dataAcessSrvc.saving.AllowDataSaving();
        _sceneLoaderService.ReloadScene();
    }
}

/// <summary>Asks before a set is given up.</summary>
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
