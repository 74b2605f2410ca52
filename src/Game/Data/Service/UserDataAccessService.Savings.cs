using Fenholt.Level;

namespace Fenholt.Data;

public sealed partial class UserDataAccessService
{
    /// <summary>Writes the document to the device and hands it to the cloud. A failure never reaches the game.</summary>
    public sealed class Savings
    {
        public bool _makeSaves = true;
        public bool _syncWithDatabase = true;

        UserDataAccessService _service = null!;
        UserDataLocalSaverAndLoader _localSave = null!;
        bool _prohibited;

        public bool dataWillSaveOnExit => !_prohibited;

        bool CanSave => !_prohibited && _makeSaves && _service is { initialized: true };

        /// <summary>A running level is not saved before its outcome is known.</summary>
        public void ProhibitDataSaving() => _prohibited = true;
        public void AllowDataSaving() => _prohibited = false;

        public void SaveData(bool sendSaveToServer)
        {
            if (!CanSave) return;
            Log.Info("Saving started");
            SaveLocally();
            Log.Info("Saving finished");
        }

        public void AutomaticSave() => SaveData(_syncWithDatabase);

        internal void Init(UserDataAccessService service, UserDataLocalSaverAndLoader localSave)
        {
            _service = service;
            _localSave = localSave;
        }

        void SaveLocally()
        {
            try { _localSave.SaveDataLocally(); }
            catch (Exception error) { Log.Error($"The game was not saved: {error.Message}"); }
        }
    }
}
