namespace Fenholt.Data;

public sealed partial class UserDataAccessService
{
    /// <summary>Writes the document to the device and uploads it to the cloud. Failures are logged, not thrown.</summary>
    public sealed class Savings
    {
        public bool _makeSaves = true;
        public bool _syncWithDatabase = true;
        public DataDatabaseSyncronization _databaseSyncModule = new();

        UserDataAccessService _service = null!;
        bool _prohibited, _isDue;

        public bool dataWillSaveOnExit => !_prohibited;

        bool CanSave => !_prohibited && _makeSaves && _service is { initialized: true };

        /// <summary>Called in a level, which saves only at its start, at nightfall, and when it ends or the player leaves.</summary>
        public void ProhibitDataSaving() => _prohibited = true;
        public void AllowDataSaving() => _prohibited = false;

        /// <summary>
        /// Saves at the end of this frame, so that changes that belong together are saved together, such as a price and the bought item.
        /// Does nothing in a level.
        /// </summary>
        public void SaveSoon() => _isDue = true;

        public void SaveData(bool sendSaveToServer)
        {
            _isDue = false;
            if (!CanSave) return;
            Log.Info("Saving started");
            var upload = sendSaveToServer && MaySend() ? _databaseSyncModule.PrepareUpload() : null;
            _service.SaveLocally();
            if (upload is not null) _service.World.Tasks.Forget(_databaseSyncModule.trySendSaveToRemote(upload));
            Log.Info("Saving finished");
        }

        /// <summary>Compares the document with the cloud first. If they differ, the player may have to choose one.</summary>
        public async Task SaveDataAsync(bool syncWithServer)
        {
            if (!CanSave) return;
            Log.Info("Saving started");
            try { if (syncWithServer) await _databaseSyncModule.trySyncDataAsync(); }
            catch (Exception error) { Log.Error($"Save send to database failed with exception {error.Message}"); }
            _service.SaveLocally();
            Log.Info("Saving finished");
        }

        public void AutomaticSave() => SaveData(_syncWithDatabase);

        internal void SaveWhatIsDue()
        {
            if (_isDue) SaveData(sendSaveToServer: false);
        }

        internal Task Init(UserDataAccessService service)
        {
            _service = service;
            return _databaseSyncModule.Initialize(service, _syncWithDatabase);
        }

        bool MaySend()
        {
            var isActual = _service.dataVerCheck.isConfigVersionActual();
            if (isActual) Log.Info("Sending save to server started");
            else EngineHelper.ColorLog("Data sync cancelled. Local config version is not actual");
            return isActual;
        }
    }
}
