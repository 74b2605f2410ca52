/*
 * Offers buttons that drive the injected save service, and restarts the game to load. The switches
 * of that service decide whether data may be written, so each method sets them before it acts.
 */
namespace Fenholt.Developer;

/// <summary>Saves during a day, and loads the last save.</summary>
public sealed class ManualSaveLoad : Component
{
    UserDataAccessService _data = null!;
    AppHost _host = null!;

    [Inject]
    void Construct(UserDataAccessService data, AppHost host) => (_data, _host) = (data, host);

    [ButtonMethod("Save now")]
    public void Save()
    {
        // The scene's state goes into the data first, as the save below would otherwise miss it.
        Object.Scene!.Find<LevelProgressStateHandler>()?.SaveSceneStates(saveCurrentDayNightState: true);
        // Saving may be prohibited at this moment, so it is allowed for this one call and
        // prohibited again afterwards if it was so before.
        var wasAllowed = _data.saving.dataWillSaveOnExit;
        _data.saving.AllowDataSaving();
        _data.saving.SaveData(sendSaveToServer: false);
        if (!wasAllowed) _data.saving.ProhibitDataSaving();
    }

    [ButtonMethod("Compare with the cloud, then save")]
    public void Synchronize() => World.Tasks.Forget(_data.saving.SaveDataAsync(syncWithServer: true));

    /// <summary>
    /// Needs user data and configs that are already loaded.
    /// </summary>
    [ButtonMethod("Write the balance tables beside the save")]
    public void WriteConfigs() =>
        new UserDataLocalSaverAndLoader(_host.DataFolder, _data.localSaveDestination).SaveNonParsedData(_data.userData!.configs!);

    [ButtonMethod("Load the last save")]
    public void Load()
    {
        // Otherwise the save would be overwritten when the program ends.
        _data.saving._makeSaves = false;
        _host.Restart();
    }

    [ButtonMethod("Set the save aside")]
    public void Clear() => World.Tasks.Forget(_data.SetSavesAside());
}
