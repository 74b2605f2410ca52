using System.Globalization;

namespace Fenholt.Data;

/// <summary>
/// Keeps the user document and its copy in the cloud in step. Each upload leaves its stamp in both. The document
/// remembers the stamps that it grew from: a copy that bears one of them may be replaced, any other is somebody's
/// progress, and the player decides. Clocks decide nothing, for those of two computers never agree.
/// </summary>
public sealed class DataDatabaseSyncronization
{
    const string fieldName = "sync_timestamp";
    const int LongestUploadMilliseconds = 5000;

    /// <summary>The stamp of the document that every newcomer gets: nobody's progress.</summary>
    public const double NeverSent = 0;


    public SyncChooseSaveWindow syncChooseSaveWindow = null!;
    public SceneEvent onDatabaseHaveFresherData = new();

    readonly TaskCompletionSource _chosen = new();
    UserDataAccessService _service = null!;
    OrderedDictionary<string, object?>? _cloudCopy;
    UserFullData? _offered;

    UserFullDataAccessor Document => _service.dataAccessor;
    IDocumentDatabase Database => _service.Cloud?.Database ?? throw new CloudException("There is no cloud app.");

    List<double> KnownStamps => Document.data.known_cloud_stamps ??= [NeverSent, Document.sync_timestamp];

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
            return Compare(databaseSyncTime);
        }
        catch (Exception error)
        {
            Log.Error($"Failed to recieve sync timestamp from database. CheckDataVersion failed with exception: {error.Message}");
            return DataSyncStatus.UpToDate;
        }
    }

    /// <summary>
    /// Gives the document a new stamp. Save it before it is sent: a program that is killed between the two would not know
    /// its own upload again, and ask.
    /// </summary>
    public Upload PrepareUpload()
    {
        var (upload, known) = (new Upload(Document.sync_timestamp), KnownStamps);
        UpdateSyncTime();
        known.Add(Document.sync_timestamp);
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
        var known = KnownStamps.ToArray();
        if (await Database.ReplaceAsync(DataAccessor.dataCollectionName, Document.uid, fields,
            copy => copy?.GetValueOrDefault(fieldName) is not double stamp || known.Contains(stamp))) return true;
        Log.Warning("Another computer has sent a save meanwhile. The next start will ask which one counts.");
        return false;
    }

    public void UpdateSyncTime() => Document.sync_timestamp = SyncStamp.Of(_service.World.Clock.GetUtcNow());

    DataSyncStatus Compare(double cloudStamp)
    {
        var localStamp = Document.sync_timestamp;
        if (localStamp.Equals(cloudStamp))
        {
            Document.data.known_cloud_stamps = [NeverSent, cloudStamp];
            return DataSyncStatus.UpToDate;
        }
        // A save from before the list was kept has nothing but its clock.
        if (Document.data.known_cloud_stamps is null && localStamp > cloudStamp) KnownStamps.Add(cloudStamp);
        return KnownStamps.Contains(cloudStamp) ? DataSyncStatus.OlderThenDatabaseSave : DataSyncStatus.YoungerThanDatabaseSave;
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
            KnownStamps.Add(_offered!.sync_timestamp);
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
