using System.Globalization;

namespace Fenholt.Data;

/// <summary>
/// Keeps the user document and its copy in the cloud in step. Each upload leaves its stamp in both, and <see cref="CloudStamps"/>
/// tell which copy may be replaced; for any other the player decides. Clocks decide nothing, for those of two computers never agree.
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

    /// <summary>Start-up waits in here for as long as the player thinks about the choice.</summary>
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
            // The local document is whole; the next upload will carry it.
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
            // The next start of the later game asks which of the two counts.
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
    /// Gives the document a new stamp. Save it before it is sent: a program that is killed between the two would not know
    /// its own upload again, and ask.
    /// </summary>
    public Upload PrepareUpload()
    {
        var upload = new Upload(Document.sync_timestamp);
        UpdateSyncTime();
        return upload;
    }

    /// <summary>Sends the document and watches that it does not take too long; a slow upload still goes on.</summary>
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
        Log.Warning("Another computer has sent a save meanwhile, or a later game has. The next start will ask which one counts.");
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

    /// <summary>It may hold what this game does not know, and would lose.</summary>
    bool IsFromLaterGame(FieldMap? copy) => BundleInstruments.IsLater(copy?.GetValueOrDefault("app_version") as string, _service.Host.Version);

    DataSyncStatus Compare(double cloudStamp)
    {
        var localStamp = Document.sync_timestamp;
        if (localStamp.Equals(cloudStamp))
        {
            Stamps.ForgetAllBut(cloudStamp);
            return DataSyncStatus.UpToDate;
        }
        // A save from before the list was kept has nothing but its clock.
        if (Document.data.known_cloud_stamps is null && localStamp > cloudStamp) Stamps.Add(cloudStamp);
        return Stamps.Knows(cloudStamp) ? DataSyncStatus.OlderThenDatabaseSave : DataSyncStatus.YoungerThanDatabaseSave;
    }

    /// <returns>False when the cloud's copy is of no use to anybody.</returns>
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

    /// <param name="StampBefore">The document takes it back when nothing arrives.</param>
    public sealed record Upload(double StampBefore);
}
