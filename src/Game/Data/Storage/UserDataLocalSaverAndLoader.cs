using System.Text.Json;

namespace Fenholt.Data;

/// <summary>
/// Keeps the user document as one file on the device. A file that is of no use is set aside, never
/// deleted: it may hold somebody's only progress.
/// </summary>
public sealed class UserDataLocalSaverAndLoader
{
    /// <param name="dataFolder">The program's own folder on this device.</param>
    /// <param name="localSavePath">Follows the folder as it stands, such as <c>/UserData.txt</c>.</param>
    public UserDataLocalSaverAndLoader(string dataFolder, string localSavePath)
    {
        fullSavePath = dataFolder + localSavePath;
        Log.Info($"FirestoreUserLocalData is created and connected to path {fullSavePath}");
    }

    public string fullSavePath { get; }
    public UserFullData? userData { get; private set; }

    public void setUserData(UserFullData userData) => this.userData = userData;

    public bool CheckIfSavedFileExists() => File.Exists(fullSavePath);

    public async Task<UserFullData?> LoadLocalData()
    {
        userData = null;
        SafeFile.RemoveLeftovers(fullSavePath);
        if (!CheckIfSavedFileExists())
        {
            Log.Info("No local saves of UserData. UserData load failed");
            return null;
        }
        if (await ReadFile() is { } content) userData = Parse(content);
        return userData;
    }

    public void SaveDataLocally()
    {
        userData!._dataVersion = userData.dataVersionCode;
        Write(fullSavePath, userData);
    }

    /// <summary>Clears the way for a new document; the old file stays beside it under another name.</summary>
    /// <returns>That name, or null when there was no file.</returns>
    public string? DeleteData()
    {
        if (!CheckIfSavedFileExists()) return null;
        userData = null;
        var aside = SafeFile.SetAside(fullSavePath);
        Log.Warning($"The save is no longer used and was set aside as {aside}");
        return Path.GetFileName(aside);
    }

    public void SaveNonParsedData(object nonParsedData) => Write($"{fullSavePath}.nonParsed", nonParsedData);

    async Task<byte[]?> ReadFile()
    {
        try { return await File.ReadAllBytesAsync(fullSavePath); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Data StreamReader got an exception data loadFailed{error.Message}");
            return null;
        }
    }

    static UserFullData? Parse(byte[] content)
    {
        try
        {
            var document = RecordJson.Read<UserFullData>(content);
            if (document._dataVersion != document.dataVersionCode)
            {
                Log.Warning("Local save file data version is older than current data structure version. Crrent save file will be overwritten to prevent incorrect app work");
                return null;
            }
            if (!HasWhatEverybodyHas(document)) throw new JsonException("A part of the progress is missing.");
            Log.Info("UserData loaded from local storage succesfully");
            return document;
        }
        catch (JsonException error)
        {
            Log.Error($"Failed: UserData load from local storage. Exception: {error.Message}");
            return null;
        }
    }

    /// <summary>A single letter gone wrong can leave a file that reads well, but for the hero or all the money.</summary>
    static bool HasWhatEverybodyHas(UserFullData document) =>
        document is { resources: { } money, user_progress: { user_inventory: not null, user_heroes: { } heroes, maps: { } maps } }
        && money.ContainsKey(DataStrings.Resources.coins) && money.ContainsKey(DataStrings.Resources.gems)
        && heroes.GetValueOrDefault($"{document.uid}-1") is { talents_stats_sum.Count: > 0 }
        && maps.GetValueOrDefault(DataStrings.Levels.genMapIdByNum(1))?.sets?.GetValueOrDefault(DataStrings.Levels.genSetIdByNum(1)) is { days: { Count: > 0 } days }
        && Enumerable.Range(1, days.Count).All(day => days.ContainsKey($"{DataStrings.Levels.dayNameBase}{day}"));

    static void Write(string path, object content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, RecordJson.Write(content));
    }
}
