using System.Globalization;

namespace Fenholt.Data;

/// <summary>
/// Keeps the user document and its copy in the cloud in step. Both carry the time of the last upload;
/// a newer local document is sent without a question, a newer cloud copy is the player's choice.
/// </summary>
public sealed class DataDatabaseSyncronization
{
    const string fieldName = "sync_timestamp";
    const int LongestUploadMilliseconds = 5000;

    public SyncChooseSaveWindow syncChooseSaveWindow = null!;
    public SceneEvent onDatabaseHaveFresherData = new();

    readonly TaskCompletionSource _chosen = new();
    UserDataAccessService _service = null!;

    UserFullDataAccessor Document => _service.dataAccessor;
    IDocumentDatabase Database => _service.Cloud?.Database ?? throw new CloudException("There is no cloud app.");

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
            // The local document is whole and newer; the next upload will carry it.
            Log.Error($"Synchronization save with cloud failed. {error.Message}");
        }
    }

    public async Task<DataSyncStatus> trySyncDataAsync()
    {
        Log.Info("Cloud save synchronization with database started");
        var status = await GetDatabaseSyncTimeAndCheckDataVersionAsync();
        Log.Info($"Sync data status: {status}");
        if (status == DataSyncStatus.OlderThenDatabaseSave)
        {
            await UpdateRemoteSaveAsync();
            return status;
        }
        if (status == DataSyncStatus.YoungerThanDatabaseSave)
        {
            onDatabaseHaveFresherData.InvokeEach();
            syncChooseSaveWindow.Show();
        }
        Log.Info("Cloud save synchronization finished");
        return status;
    }

    public async Task<DataSyncStatus> GetDatabaseSyncTimeAndCheckDataVersionAsync()
    {
        try
        {
            var databaseSyncTime = await GetDatabaseSyncTime();
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Database sync time {databaseSyncTime}"));
            return Document.sync_timestamp.CompareTo(databaseSyncTime) switch
            {
                0 => DataSyncStatus.UpToDate,
                > 0 => DataSyncStatus.OlderThenDatabaseSave,
                < 0 => DataSyncStatus.YoungerThanDatabaseSave,
            };
        }
        catch (Exception error)
        {
            Log.Error($"Failed to recieve sync timestamp from database. CheckDataVersion failed with exception: {error.Message}");
            return DataSyncStatus.UpToDate;
        }
    }

    /// <summary>Sends the document and watches that it does not take too long; a slow upload still goes on.</summary>
    /// <param name="saveLocally">Comes first: a program that is killed between the two would find its own upload newer than its save, and ask.</param>
    public async Task trySendSaveToRemote(Action saveLocally)
    {
        var tasks = _service.World.Tasks;
        var upload = UpdateRemoteSaveAsync(saveLocally);
        var limit = tasks.Delay(LongestUploadMilliseconds);
        if (await Task.WhenAny(upload, limit) == limit) Log.Error("Sync data cancelled. Execution is too long");
        await upload;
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
        await Database.SetAsync(DataAccessor.dataCollectionName, Document.uid!, fields, SetOptions.Overwrite);
        return true;
    }

    /// <summary>Later times never give smaller stamps, though a double cannot hold every digit.</summary>
    public void UpdateSyncTime() => Document.sync_timestamp = double.Parse(
        _service.World.Clock.GetUtcNow().ToString("yyyyMMddHHmmssffff", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    /// <param name="saveLocally">Finds the new stamp in the document.</param>
    async Task UpdateRemoteSaveAsync(Action? saveLocally = null)
    {
        var before = Document.sync_timestamp;
        UpdateSyncTime();
        saveLocally?.Invoke();
        if (await trySendDataToServer())
        {
            Log.Info("Synchronization save with cloud finished. Save loaded to cloud");
            return;
        }
        Log.Error("Synchronization save with cloud failed. Data not sent to database");
        Document.sync_timestamp = before;
    }

    async Task<double> GetDatabaseSyncTime()
    {
        var snapshot = await Database.GetAsync(DataAccessor.dataCollectionName, Document.uid!)
            ?? throw new CloudException($"Document {Document.uid} not found in collection {DataAccessor.dataCollectionName}.");
        return snapshot.GetValueOrDefault(fieldName) is double time
            ? time
            : throw new CloudException($"Field {fieldName} not found in document.");
    }

    async void KeepLocalSave()
    {
        try { await UpdateRemoteSaveAsync(); }
        catch (Exception error) { Log.Error($"Synchronization save with cloud failed. {error.Message}"); }
        _chosen.TrySetResult();
    }

    async void LoadRemoteSaveAndReloadApp()
    {
        if (await _service.LoadUserData() == OperationEndStatus.Success) _service.Host.Restart();
        else syncChooseSaveWindow.ShowLoadFailed();
    }
}
