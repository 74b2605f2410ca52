using System.Globalization;

namespace Fenholt.Data;

/// <summary>
/// Synchronises the user document with its copy in the cloud. Each upload writes the same stamp into both. If <see cref="CloudStamps"/>
/// knows the stamp of the copy, the copy may be replaced; otherwise the player is asked. Times are not compared, because clocks differ.
/// </summary>
public sealed class DataDatabaseSyncronization
{
    const string fieldName = "sync_timestamp";
    const int LongestUploadMilliseconds = 5000;

    public SyncChooseSaveWindow syncChooseSaveWindow = null!;
    public SceneEvent onDatabaseHaveFresherData = new();

    readonly TaskCompletionSource _chosen = new();
    UserDataAccessService _service = null!;
    OrderedDictionary<string, object?>? _cloudCopy;
    UserFullData? _offered;

    UserFullDataAccessor Document => _service.dataAccessor;
    IDocumentDatabase Database => _service.Cloud?.Database ?? throw new CloudException("There is no cloud app.");

    CloudStamps Stamps => new(Document.data);

    /// <summary>Returns after the player has made his choice, if he has to choose a save.</summary>
    public async Task Initialize(UserDataAccessService dataAccessService, bool performSync)
    {
        _service = dataAccessService;
        syncChooseSaveWindow.SetActions(KeepLocalSave, LoadRemoteSaveAndReloadApp);
        if (!performSync) return;
        try
        {
            if (await trySyncDataAsync() == DataSyncStatus.YoungerThanDatabaseSave) await _chosen.Task;
        }
        catch (Exception error)
        {
            // The local document is complete and will be uploaded next time.
            Log.Error($"Synchronization save with cloud failed. {error.Message}");
        }
    }

    public async Task<DataSyncStatus> trySyncDataAsync()
    {
        Log.Info("Cloud save synchronization with database started");
        var status = await GetDatabaseSyncTimeAndCheckDataVersionAsync();
        Log.Info($"Sync data status: {status}");
        if (status == DataSyncStatus.YoungerThanDatabaseSave && !TryOfferCloudCopy())
        {
            await _service.SetCloudSaveAside();
            status = DataSyncStatus.OlderThenDatabaseSave;
        }
        if (status == DataSyncStatus.OlderThenDatabaseSave) await SaveAndSend();
        else Log.Info("Cloud save synchronization finished");
        return status;
    }

    public async Task<DataSyncStatus> GetDatabaseSyncTimeAndCheckDataVersionAsync()
    {
        try
        {
            var databaseSyncTime = await GetDatabaseSyncTime();
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Database sync time {databaseSyncTime}"));
            if (!IsFromLaterGame(_cloudCopy)) return Compare(databaseSyncTime);
            // Forget the stamp, so that the later version of the game asks the player which save to keep.
            Stamps.Forget(databaseSyncTime);
            _service.TellPlayer(Phrase.Of("save.later-game"));
            return DataSyncStatus.UpToDate;
        }
        catch (Exception error)
        {
            Log.Error($"Failed to receive sync timestamp from database. CheckDataVersion failed with exception: {error.Message}");
            return DataSyncStatus.UpToDate;
        }
    }

    /// <summary>
    /// Gives the document a new stamp. Save it before the upload: if the program is killed in between, the next start would not
    /// recognise its own upload, and would ask the player.
    /// </summary>
    public Upload PrepareUpload()
    {
        var upload = new Upload(Document.sync_timestamp);
        UpdateSyncTime();
        return upload;
    }

    /// <summary>Uploads the document. A slow upload is logged and continues.</summary>
    public async Task trySendSaveToRemote(Upload upload)
    {
        var sending = UpdateRemoteSaveAsync(upload);
        var limit = _service.World.Tasks.Delay(LongestUploadMilliseconds);
        if (await Task.WhenAny(sending, limit) == limit) Log.Error("Sync data cancelled. Execution is too long");
        await sending;
    }

    public async Task<bool> trySendDataToServer()
    {
        OrderedDictionary<string, object?> fields;
        try { fields = DataObjectsConvertor.CreateFirestoreDataFromObject(Document.data, true, FieldVisibility.WriteToFirestoreData, false)!; }
        catch (Exception error)
        {
            Log.Error($"Save creation failed with exception {error.Message}");
            return false;
        }
        var stamps = Stamps;
        if (await Database.ReplaceAsync(DataAccessor.dataCollectionName, Document.uid, fields,
            copy => !IsFromLaterGame(copy) && (copy?.GetValueOrDefault(fieldName) is not double stamp || stamps.Knows(stamp)))) return true;
        Log.Warning("The save was not sent, because another computer or a later version of the game has saved to the cloud. The next start compares both.");
        return false;
    }

    public void UpdateSyncTime()
    {
        var time = _service.World.Clock.GetUtcNow();
        while (Stamps.Knows(SyncStamp.Of(time))) time += SyncStamp.Step;
        var stamp = SyncStamp.Of(time);
        Stamps.Add(stamp);
        Document.sync_timestamp = stamp;
    }

    /// <summary>A later version of the game may have stored fields that this version would drop.</summary>
    bool IsFromLaterGame(FieldMap? copy) => BundleInstruments.IsLater(copy?.GetValueOrDefault("app_version") as string, _service.Host.Version);

    DataSyncStatus Compare(double cloudStamp)
    {
        var localStamp = Document.sync_timestamp;
        if (localStamp.Equals(cloudStamp))
        {
            Stamps.ForgetAllBut(cloudStamp);
            return DataSyncStatus.UpToDate;
        }
        // Old saves have no list of stamps. For them, the times have to be compared.
        if (Document.data.known_cloud_stamps is null && localStamp > cloudStamp) Stamps.Add(cloudStamp);
        return Stamps.Knows(cloudStamp) ? DataSyncStatus.OlderThenDatabaseSave : DataSyncStatus.YoungerThanDatabaseSave;
    }

    /// <returns>False if the copy in the cloud is unusable.</returns>
    bool TryOfferCloudCopy()
    {
        _offered = _service.ReadCloudSave(_cloudCopy, Log.Error);
        if (_offered is null) return false;
        onDatabaseHaveFresherData.InvokeEach();
        syncChooseSaveWindow.Show(
            SaveSummary.Of(Document.data, _service.LastSaveTime), SaveSummary.Of(_offered, SyncStamp.ToTime(_offered.sync_timestamp)?.LocalDateTime));
        return true;
    }

    Task SaveAndSend()
    {
        var upload = PrepareUpload();
        _service.SaveLocally();
        return UpdateRemoteSaveAsync(upload);
    }

    async Task UpdateRemoteSaveAsync(Upload upload)
    {
        if (await trySendDataToServer())
        {
            Log.Info("Synchronization save with cloud finished. Save loaded to cloud");
            return;
        }
        Log.Error("Synchronization save with cloud failed. Data not sent to database");
        Document.sync_timestamp = upload.StampBefore;
    }

    async Task<double> GetDatabaseSyncTime()
    {
        _cloudCopy = await Database.GetAsync(DataAccessor.dataCollectionName, Document.uid)
            ?? throw new CloudException($"Document {Document.uid} not found in collection {DataAccessor.dataCollectionName}.");
        return _cloudCopy.GetValueOrDefault(fieldName) is double time
            ? time
            : throw new CloudException($"Field {fieldName} not found in document.");
    }

    async void KeepLocalSave()
    {
        try
        {
            _service.KeepBesideSave(_offered!);
            Stamps.Add(_offered!.sync_timestamp);
            await SaveAndSend();
        }
        catch (Exception error) { Log.Error($"Synchronization save with cloud failed. {error.Message}"); }
        _chosen.TrySetResult();
    }

    async void LoadRemoteSaveAndReloadApp()
    {
        if (await _service.LoadUserData() == OperationEndStatus.Success) _service.Host.Restart();
        else syncChooseSaveWindow.ShowLoadFailed();
    }

    /// <param name="StampBefore">Restored if the upload fails.</param>
    public sealed record Upload(double StampBefore);
}
