namespace Fenholt.Data;

/// <summary>Hands the user's settings to everything on the boot scene that obeys them.</summary>
public sealed class GlobalSettingsService : Component, IInitializable
{
    public readonly SceneEvent<SettingsDataAccessor> onSettingsDataInitialized = [];
    public bool _criticalService;

    UserDataAccessService _dataAcessService = null!;

    public bool criticalService => _criticalService;
    public SettingsDataAccessor? settingsData { get; private set; }

    [Inject]
    public void Construct(UserDataAccessService dataAcessService) => _dataAcessService = dataAcessService;

    public Task<OperationEndStatus> Initialize()
    {
        settingsData = _dataAcessService.getUserSettings();
        onSettingsDataInitialized.Invoke(settingsData);
        return Task.FromResult(OperationEndStatus.Success);
    }
}
